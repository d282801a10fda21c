import { dal } from '#core/dal';
import { Configure } from '#core/settings/Configure';
import type { Component, Node } from '#engine';
import { EFightType } from '#enums';
import { guideSpot } from '#ui/guide';
import type { ShownResult } from './ShownResult';

/**
 * An empty place beside the hint, for the guide's hand: it must not cover the buttons, and a tap on any empty place
 * closes the result.
 */
const BESIDE = { maskPos: { x: 205, y: 56 }, maskSize: { width: 90, height: 60 } };

/** Lets the guide point at the way out of a fight on the main road. */
export function offerToGuide(window: Component, result: ShownResult, closeTip: Node): void {
  const { fightType, isWin, resultMsg, battleCreateInfo: setUp } = result;
  const isStage = fightType === EFightType.PVE;
  const isTower = fightType === EFightType.ENDLESS_TOWER && Configure.isEndlessTowerModel;
  const layerId = setUp.battleParam?.id;
  if (setUp.recordIds.length > 0 || !(isStage || isTower)) return;
  const wayOut = { maskNode: closeTip, isTipBelow: true };
  if (isWin) {
    guideSpot(window, 'resultWin', () => ({ ...wayOut, ...BESIDE }));
  } else if (isStage && resultMsg.id === dal.fight.nextStageId) {
    guideSpot(window, 'resultStageDefeat', () => wayOut);
  } else if (isTower && layerId) {
    dal.guide.setFailStepEndlessLayerId(layerId);
    guideSpot(window, 'resultTowerDefeat', () => wayOut);
  }
}
