import { expect, test } from 'vitest';
import { Item, stageId } from '#content/ids';
import { dal } from '#core/dal';
import { EHeadResType, ENoviceStepType, EWindowType, guideSteps } from '#enums';
import { finishGuideSteps } from '#server/features/main/guide';
import { clearStage } from '#server/features/stage/clearStage';
import { isVisible, text, turn } from '#testing';
import { held } from '#testing/owned';
import { logInAgain, open, play, press, traveller } from '#testing/play';
import { closeGains } from '#testing/popups';
import { until } from '#testing/until';
import { empower, playStory } from '../testing';

const WINDOW = 'StageRewardWindow';
const tickets = () => held({ type: EHeadResType.GOODS, itemId: Item.RECRUIT_TICKET });
const page = () => [text(WINDOW).match(/\d+\.\S+/)?.[0], text('Goal Bar'), text('drawBtn')];

test("the first chapter's chest pops up until it is claimed, and pays once", async () => {
  await play({ as: { ...traveller, stage: stageId(1, 5) }, keepsPopups: true });
  await until(() => isVisible(WINDOW));
  await turn(1);
  const before = tickets();
  expect(page()).toEqual(['1.青云山脚', '5/5', '领 取']);
  await press('left', 'drawBtn');
  expect(tickets()).toBe(before + 10);

  await logInAgain({ keepsPopups: true });
  expect(isVisible(WINDOW)).toBe(false);
  await logInAgain();
  await open(EWindowType.StageReward, 1);
  expect(page()).toEqual(['1.青云山脚', '5/5', '已领取']);
  await press(`${WINDOW} BtnClose`);
  expect([tickets(), isVisible('GainRewardWindow')]).toEqual([before + 10, false]);
});

test("after a chapter's last fight the chest waits until the battle is left", async () => {
  await play({ as: { ...traveller, stage: stageId(1, 4) }, prepare: empower });
  await playStory();
  await turn(1);
  await press('FormationWindow BtnBattle');
  await until(() => isVisible('CloseTip'));
  await turn(2);
  expect([dal.fight.stageId, isVisible(WINDOW)]).toEqual([stageId(1, 5), false]);
  await press('CloseTip');
  await closeGains();
  await until(() => isVisible(WINDOW));
  expect(page()).toEqual(['1.青云山脚', '5/5', '领 取']);
});

test('it opens where a chest waits, and closing claims only the page that is shown', async () => {
  await play({ as: traveller });
  const waits = () => dal.targetRewards.isCanDraw(stageId(3, 5));
  await open(EWindowType.StageReward, 1);
  expect(page().slice(0, 2)).toEqual(['3.纸人镇', '5/10']);
  await press('left');
  expect(page()).toEqual(['2.柳渡', '10/10', '已领取']);
  await press('right', 'right');
  expect(page().slice(0, 2)).toEqual(['4.万竹海', '0/10']);
  await press('drawBtn', `${WINDOW} BtnClose`);
  expect(waits()).toBe(true);

  await press('Stage5 BtnChest', `${WINDOW} BtnClose`);
  await logInAgain();
  expect([waits(), dal.targetRewards.isAlreadyDraw(stageId(3, 10))]).toEqual([false, false]);
});

test('it keeps up with stages that are passed while it is open', async () => {
  const { server, player } = await play({ as: traveller });
  await open(EWindowType.StageReward, 3);
  server.run(() => clearStage(player, stageId(3, 6)));
  await turn(1);
  expect([dal.fight.stageId, text('Goal Bar')]).toEqual([stageId(3, 6), '6/10']);
});

test('of several chapters with a waiting chest, the one that was asked for stays', async () => {
  await play({
    as: traveller,
    prepare(player) {
      for (let id = stageId(3, 6); id <= stageId(4, 5); id++) clearStage(player, id);
    },
  });
  await open(EWindowType.StageReward, 4);
  expect(page()[0]).toBe('4.万竹海');
  await press('left', 'drawBtn');
  const chests = [stageId(3, 5), stageId(3, 10), stageId(4, 5)];
  expect(chests.map(id => dal.targetRewards.isAlreadyDraw(id))).toEqual([true, true, false]);
});

test('the guide leads to the first chest, and goes on when it is claimed', async () => {
  const step = ENoviceStepType.BATTLE_STAGE_REWARD;
  const earlier = guideSteps.filter(other => other < step);
  await play({
    as: { stage: stageId(1, 5), hasEndedGuide: false },
    prepare: player => finishGuideSteps(player, earlier),
    keepsPopups: true,
  });
  await until(() => dal.guide.hasShowNoviceStepType(step));
  await turn(1);
  await press('drawBtn');
  expect([dal.targetRewards.isAlreadyDraw(stageId(1, 5)), dal.guide.isCompleteGuideByStep(step)]).toEqual([true, true]);
});
