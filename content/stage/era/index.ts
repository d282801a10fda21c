import type { Feature } from '#content/compiler/Feature';
import { mapEvent, mapResources, scriptFunc } from './spots';
import { earCharacter, earReward, earStage, eraFightMap, remembered } from './stages';
import { rule, texts } from './texts';

/** The journey of the first keeper, to be walked once more. */
export const era: Feature = {
  npcInstance: remembered,
  earCharacter,
  earStage,
  earReward,
  eraFightMap,
  scriptFunc,
  mapEvent,
  mapResources,
  rule,
  texts,
  descriptions: { 500007: '侠客入队' },
  constants: { 'trilife.season.days': 14 },
};
