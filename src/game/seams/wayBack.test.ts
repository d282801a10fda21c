import { expect, test } from 'vitest';
import { stageId } from '#content/ids';
import { dal } from '#core/dal';
import { EMenuFrameTabType, ENoviceStepType as Step } from '#enums';
import { traveller } from '#server/progress/Progress';
import { turn } from '#testing';
import { play, press } from '#testing/play';
import { Sitting } from '#testing/player/Sitting';
import { gainTwins, playWithout } from '#ui/guide/testing';
import { WindowKit } from '#ui/kit/WindowKit';

/** Seconds of the game. */
const LONGEST_WAY = 60;

/** Follows the finger until it shows nothing more, and answers where the player stands then. */
async function followFinger(isOver = () => false): Promise<string> {
  const player = new Sitting(turn, () => {});
  let idleFor = 0;
  while (!isOver() && idleFor < 5 && player.time < LONGEST_WAY) {
    idleFor = (await player.followFinger()) || (await player.dismiss()) ? 0 : idleFor + 1;
    if (idleFor > 0) await player.wait(1);
  }
  const { menuFrameSelectTabType: tab } = dal.user;
  return WindowKit.instance.hasOpenWindow ? 'in a window' : EMenuFrameTabType[tab];
}

test.each([
  {
    what: 'rises',
    // Later on somebody has risen, and needs no tour.
    stage: stageId(2, 2),
    steps: [Step.FUNCTION_ROLE_UP_QUALITY_START, Step.FUNCTION_ROLE_UP_QUALITY],
    // The role that the finger has put on the altar comes down again.
    finish: ['RoleUpQualityWindow Roles 0'],
  },
  {
    what: 'the preaching platform',
    stage: stageId(5, 2),
    steps: [Step.FUNCTION_CHUAN_DAO_PING_START, Step.FUNCTION_CHUAN_DAO_PING],
    finish: ['Candidates 0', 'ChuanDaoPingXuanZeWindow BtnOK'],
  },
])('from $what the finger leads back to the road, once all is done there', async ({ stage, steps, finish }) => {
  gainTwins(await playWithout(steps, { ...traveller, stage }));
  expect(await followFinger(() => dal.guide.isNeedGuide(Step.WEAK_QUIT))).toBe('in a window');
  expect(await followFinger()).toBe('in a window');
  await press(...finish);
  expect(await followFinger()).toBe('LI_LIAN');
});

test.each([
  {
    edition: undefined,
    hint: Step.WEAK_QUIT,
    place: ['Tab_LUN_JIAN', 'Unit_LUN_JIAN_FENG', 'Card_LunJianFeng'],
    end: 'LI_LIAN',
  },
  { edition: 'tower' as const, hint: Step.WEAK_QUIT3, place: ['Tab_ROLE', 'RolePanel 0'], end: 'ENDLESS_TOWER' },
])('the way out of $place leads to $end', async ({ edition, hint, place, end }) => {
  await play({ edition });
  await press(...place);
  dal.guide.showNextGuide({ nextStep: hint, nextStepWeak: true });
  expect(await followFinger()).toBe(end);
});
