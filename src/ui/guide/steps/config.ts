import { dal } from '#core/dal';
import { Configure } from '#core/settings/Configure';
import { EMiniGameType } from '#core/settings/EMiniGameType';
import { ENoviceGuideType, ENoviceStepType as Step } from '#enums';
import { customTable, failTable, weakTable } from './hints';
import {
  endlessBattleStepList,
  endlessBattleStepNumList,
  failFinishStepList,
  getGuideType,
  miniGameStepList,
  noviceChain,
  stageStepList,
} from './lists';
import { noviceTable } from './novice';
import type { StepConfig } from './records';
import { tourTable } from './tours';
import { type StepTable, unused } from './write';

export const GuideStepConfigMap: StepTable = {
  ...noviceTable,
  ...failTable,
  ...tourTable,
  ...weakTable,
  ...customTable,
};

export const indexesOf = (step: Step): readonly StepConfig[] => GuideStepConfigMap[step] ?? [unused];

/** An index of a step, with what follows it; -1 is the last. */
export function getGuideUtilsConfig(step: Step, stepIdx = 0): StepConfig {
  const indexes = indexesOf(step);
  const config = indexes.at(stepIdx) ?? unused;
  const isLast = stepIdx === -1 || stepIdx >= indexes.length - 1;
  if (!isLast || (config.isNotStep && stepIdx >= 0))
    return { isNotStep: true, nextStep: step, nextStepIdx: config.isRepeated ? stepIdx : stepIdx + 1, ...config };
  return { nextStep: followerOf(step), ...config };
}

function followerOf(step: Step): Step {
  const kind = getGuideType(step);
  if (kind === ENoviceGuideType.FAIL) return failFinishStepList.includes(step) ? Step.NONE : step + 1;
  if (kind !== ENoviceGuideType.NOVICE) return Step.NONE;
  const chain = noviceChain();
  return (chain.includes(step) && chain.find(other => other > step)) || Step.NONE;
}

/** Stages count from 1, the tower's layers from 0. */
export function getGuideStepTypeByStageId(stageId: number, isMiniGame = false, isEndless = false): Step {
  if (isMiniGame) return miniGameStepList[stageId - 1] ?? Step.NONE;
  if (isEndless) return endlessBattleStepList[stageId + getAddEndlessBattleStepNum()] ?? Step.NONE;
  return stageStepList[stageId - 1] ?? Step.NONE;
}

export const towerLevel = (): number => dal.endlessTower.endlessTowerInfo?.level ?? 0;

/** The place in `endlessBattleStepList` at which the steps of the tower's present grade begin. */
export function getAddEndlessBattleStepNum(): number {
  const passed = endlessBattleStepNumList.filter((_, i) => towerLevel() > i + 1);
  return passed.reduce((sum, count) => sum + count, 0);
}

const textVariants: { readonly [Type in EMiniGameType]?: number } = {
  [EMiniGameType.DOG]: 1,
  [EMiniGameType.PERSON]: 2,
  [EMiniGameType.PERSON_BATTLE]: 2,
};

/** The variant of a text for the running edition. */
export function checkGuideModelTipsText(texts: string | readonly string[]): string {
  if (typeof texts === 'string') return texts;
  const variant = Configure.enableMiniGameGuide ? textVariants[Configure.miniGameModel] : 0;
  return texts[variant ?? 0] ?? texts[0];
}
