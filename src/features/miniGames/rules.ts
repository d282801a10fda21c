import { numbersOf } from '#config/numbers';
import type { tpl } from '#config/schema';
import type { MiniGameStageTpl } from '#config/tables/miniGame';
import { EFunctionOpenType } from '#enums';

/** The stage of the campaign that a condition waits for, if it is of that kind. */
export function campaignStageOf(condition: string | null): number | undefined {
  const [kind, value] = numbersOf(condition, '_');
  return kind === EFunctionOpenType.STAGE ? value : undefined;
}

export const passedIn = (
  stages: MiniGameStageTpl,
  chapterId: number,
  stageIds: readonly number[],
): tpl.MiniGameStageTpl[] => stages.getTplList(chapterId).filter(stage => stageIds.includes(stage.id()));

export const isSkippable = (stage: tpl.MiniGameStageTpl): boolean => stage.skip() === 1;
