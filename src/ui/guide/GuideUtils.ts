import { dal } from '#core/dal';
import { Configure } from '#core/settings/Configure';
import { UIRoot } from '#core/UIRoot';
import { engine, type Node } from '#engine';
import { ENoviceStepType as Step } from '#enums';
import { GuideReports } from './reports';
import { overlayKey } from './ShownSteps';
import { getGuideUtilsConfig, indexesOf } from './steps/config';
import { hintKinds } from './steps/lists';
import type { CloseRecord, NoviceGuideOptions } from './steps/records';
import type { Spot } from './steps/Spot';

export { getGuideStepTypeByStageId } from './steps/config';
export { endlessBattleStepList, endlessLiLianBattleStepList, miniGameStepList, stageStepList } from './steps/lists';

/** Seconds before an overlay opens, in builds that ask for it. */
const PAUSE = 2;

/** The first of the steps that is due, or `NONE`, which is 0. */
export const getGuideStepTypeByList = (steps: readonly Step[], excluded: readonly Step[] = []): Step =>
  steps.find(step => !excluded.includes(step) && dal.guide.isNeedGuide(step)) ?? Step.NONE;

/** The first of the steps that is due and shows, or `NONE`. */
export const hasShowGuideByList = (steps: readonly Step[], excluded: readonly Step[] = []): Step =>
  getGuideStepTypeByList(
    steps.filter(step => dal.guide.hasShowNoviceStepType(step)),
    excluded,
  );

export function closeNoviceGuide(record?: CloseRecord): void {
  if (!record?.step || dal.guide.hasShowNoviceStepType(record.step)) dal.guide.evtNoviceGuideClose.trigger(record);
}

/** Finishes a step, if it is due. */
export function completeNoviceGuide(step: Step, stepIdx = -1): void {
  if (dal.guide.isNeedGuide(step)) dal.guide.sendGuideUpdateRequest(step, stepIdx);
}

/** Call this when the player has done what the guide asks at a spot where a tap is not enough, such as a drag. */
export function spotDone(spot: Spot): void {
  for (const shown of dal.guide.getShowNoviceStepTypeList()) {
    if (indexesOf(shown.step)[shown.stepIdx]?.spot === spot) closeNoviceGuide(shown);
  }
}

/**
 * Opens the overlay for an index of a step, and returns its node. Touches that it blocks meanwhile are free again at
 * the end, even after an error.
 */
export async function noviceConfigGuide(target: NoviceGuideOptions, stepIdx = 0): Promise<Node | undefined> {
  const { guide } = dal;
  const { step } = target;
  const key = overlayKey({ step, stepIdx });
  const mayOpen = () =>
    target.maskNode.activeInHierarchy &&
    guide.isNeedGuide(step) &&
    !guide.hasShowNoviceExcludeGuideType(hintKinds, [key]);
  if (guide.hasShowNoviceStepType(step, stepIdx) || !mayOpen()) return undefined;

  const root = UIRoot.instance;
  const options = { ...getGuideUtilsConfig(step, stepIdx), ...target };
  let overlay: Node | undefined;
  GuideReports.reportStepIdx(step, stepIdx, 'open');
  guide.closeCustomGuide(guide.getShowNoviceStepTypeList().map(hint => hint.step));
  guide.addShowNoviceStepType(step, stepIdx);
  // A block would also end the touch of a player who overlooks a hint.
  if (options.isStrong) root.showNotTouchLayer(true, `guide ${key}`);
  try {
    if (Configure.enableGuideTimeout) await new Promise<void>(resolve => root.after(PAUSE, resolve));
    const { openOverlay } = await engine.pending.track('guide', import('./overlay/GuideWindow'));
    if (mayOpen()) overlay = openOverlay({ ...options, stepIdx });
  } catch (error) {
    console.error(`The guide's overlay ${key} could not be opened:`, error);
  } finally {
    if (!overlay) guide.removeShowNoviceStepType(step, stepIdx);
    if (options.isStrong && root.isValid) root.showNotTouchLayer(false);
  }
  return overlay;
}
