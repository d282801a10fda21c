import { expect, test } from 'vitest';
import { climbId } from '#content/towers/climb/layers';
import { dal } from '#core/dal';
import { EClimbType, EWindowType, ENoviceStepType as Step } from '#enums';
import { isVisible, turn } from '#testing';
import { open, press } from '#testing/play';
import { until } from '#testing/until';
import { playWithout } from '#ui/guide/testing';
import { knowRankBoxes } from '../shared/testing/rankBoxes';

const isPointing = (step: Step) => dal.guide.getShowNoviceStepTypeList().some(shown => shown.step === step);

test('after the first words of comfort the guide shows the boxes, and then the way out', async () => {
  await playWithout([Step.FAIL_BZS_BOSS_DIALOG_CLOSE, Step.FAIL_BZS_BOSS_REWARD, Step.FAIL_BZS_BOSS_EXIT]);
  knowRankBoxes();
  await open(EWindowType.BuZhouMountainPanel, EClimbType.BUZHOU);
  dal.climb.evtClimbResultPostwar.trigger(climbId(EClimbType.BUZHOU, 6), false);
  await turn(1);
  while (isVisible('PostwarChatWindow')) await press('PostwarChatWindow BtnChatNext');
  await until(() => isPointing(Step.FAIL_BZS_BOSS_REWARD));
  await press('BtnClearance', 'BuZhouClearanceWindow BtnClose');
  await until(() => isPointing(Step.FAIL_BZS_BOSS_EXIT));
  await press('BuZhouPanelWindow BtnClose');
  expect([isVisible('BuZhouPanelWindow'), dal.guide.isNeedGuide(Step.FAIL_BZS_BOSS_EXIT)]).toEqual([false, false]);
});
