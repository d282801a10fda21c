import { expect, test } from 'vitest';
import { stageId } from '#content/ids';
import { dal } from '#core/dal';
import { ENoviceStepType as Step } from '#enums';
import { isVisible, search } from '../hands';
import { logInAgain, press } from '../play';
import { closeGains } from '../popups';
import { turn } from '../turn';
import { arrive, LONG } from './arrive';
import { finger } from './eyes';
import { ScriptedPlayer } from './ScriptedPlayer';

const MINUTE = 60;

const popups = [
  'BattleResultWindow',
  'GainRewardWindow',
  'SystemOpenWindow',
  'StageRewardWindow',
  'NewRoleJoinWindow',
  'ChapterTitleWindow',
  'FirstRechargeAIWindow',
];

const shownStep = () => dal.guide.getShowNoviceStepTypeList().map(({ step, stepIdx }) => `${Step[step]} ${stepIdx}`)[0];

/** The popups that show at once, or over the guide's dimmed screen. */
function pile(): string[] {
  const shown = popups.filter(isVisible);
  const tips = search('GuideWindow')?.parent?.children ?? [];
  const isOverGuide = finger()?.isStrong && shown.includes(tips.at(-1)?.name ?? '');
  return shown.length > 1 || isOverGuide ? [`${shown.join(' and ')} at ${shownStep()}`] : [];
}

test('a newcomer who sees only the screen gets through three chapters', LONG, async () => {
  const givenUp = await arrive();
  const piles: string[] = [];
  const player = new ScriptedPlayer(turn, { onMove: () => piles.push(...pile()) });
  await player.playThrough(stageId(3, 10));

  const fights = player.roadFights;
  const defeat = fights.findIndex(({ isWin }) => !isWin);
  expect(fights[0].time).toBeLessThan(MINUTE);
  expect(player.firstTenDraw).toBeLessThan(10 * MINUTE);
  expect(fights[defeat].stage).toBeGreaterThan(stageId(2, 1));
  expect(fights[defeat + 1], 'the advice after the first defeat helps').toMatchObject({ isWin: true });
  expect(player.longestWait).toBeLessThan(6);
  expect({ givenUp, piles }).toEqual({ givenUp: [], piles: [] });
});

test('one who skips the guide wins the first chapter and makes the first ten draw', LONG, async () => {
  const givenUp = await arrive();
  await press('CreateRoleRewardWindow BtnDraw');
  await closeGains();
  await press('BtnSkip');
  const player = new ScriptedPlayer(turn);
  await player.playThrough(stageId(2, 2));
  expect(player.fights.filter(({ stage, isWin }) => stage <= stageId(1, 5) && !isWin)).toEqual([]);
  expect([player.firstTenDraw !== undefined, givenUp]).toEqual([true, []]);
});

test('whoever closes the page at each step of the guide, and in a fight, is led on', LONG, async () => {
  const givenUp = await arrive();
  const closedAt = new Set<string>();
  const closeOnceAt = async (place: string | undefined) => {
    if (!place || closedAt.has(place)) return;
    closedAt.add(place);
    await logInAgain({ keepsPopups: true });
  };
  const player = new ScriptedPlayer(async seconds => {
    await turn(seconds);
    const isFighting = isVisible('BattleWindow') && !isVisible('BattleResultWindow');
    await closeOnceAt(isFighting ? 'a fight' : finger()?.isStrong ? shownStep() : undefined);
  });
  await player.playThrough(stageId(2, 2));

  expect([...closedAt]).toEqual(
    expect.arrayContaining([
      'a fight',
      'RECRUIT 2',
      'BATTLE_STAGE_1_4 2',
      'BATTLE_STAGE_REWARD 0',
      'FUNCTION_RECRUIT 2',
    ]),
  );
  expect([dal.guide.isCompleteGuide(), player.firstTenDraw !== undefined, givenUp]).toEqual([true, true, []]);
});
