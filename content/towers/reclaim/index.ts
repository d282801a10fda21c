import type { Feature } from '#content/compiler/Feature';
import { stageMisson } from './conditions';
import {
  blessingSkills,
  natives,
  reclaimCollect,
  reclaimStageChapter,
  reclaimStageData,
  reclaimStageMap,
} from './stages';
import { rule, texts } from './texts';

/** Three worlds before ours, to be made fit to live in. */
export const reclaiming: Feature = {
  npcInstance: natives,
  roleSkill: blessingSkills,
  stageMisson,
  reclaimStageMap,
  reclaimStageChapter,
  reclaimStageData,
  reclaimCollect,
  rule,
  texts,
};
