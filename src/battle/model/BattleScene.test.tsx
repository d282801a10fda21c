import { expect, test, vi } from 'vitest';
import { dal } from '#core/dal';
import { UIRoot } from '#core/UIRoot';
import { engine, Fill, prefab } from '#engine';
import { EFightType, EWindowType } from '#enums';
import { turn } from '#testing';
import { open, play, traveller } from '#testing/play';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { WindowKit } from '#ui/kit/WindowKit';
import { fullWindow, windowTable } from '#ui/kit/WindowTable';
import { setBattleConfigPve } from '../fightTypes/pve';

const { FORMATION, BATTLE, BATTLE_RESULT, SETTING } = EWindowType;

class Blank extends UIBaseWindow {}

/** The battle's windows are blank here: only which of them show is of interest. */
async function openLineUp(onSceneUp?: () => void, onLineUpOpen?: () => void): Promise<void> {
  await play({ as: traveller });
  const blank = fullWindow(async () => ({ default: prefab(Blank, () => <Fill />) }));
  WindowKit.instance.addTables([windowTable('blank', { [FORMATION]: blank, [BATTLE]: blank, [BATTLE_RESULT]: blank })]);
  await open(SETTING);
  dal.battle.openBattle(EFightType.PVE, setUp => setBattleConfigPve(setUp, 1), false, false, onSceneUp, onLineUpOpen);
  await turn(0.5);
}

const shown = () => WindowKit.instance.windows.filter(({ node }) => node.active).map(({ windowType }) => windowType);

test('the scene stands alone on the screen, and its closing brings back all but the line-up', async () => {
  const [onSceneUp, onLineUpOpen] = [vi.fn(), vi.fn()];
  await openLineUp(onSceneUp, onLineUpOpen);
  expect([shown(), onLineUpOpen.mock.calls.length, onSceneUp.mock.calls.length]).toEqual([[SETTING, FORMATION], 1, 0]);
  dal.battle.battleCreateInfo?.startBattle();
  await turn(0.5);
  expect([shown(), UIRoot.instance.mapContent.active, UIRoot.instance.isLoading]).toEqual([[BATTLE], false, false]);
  expect(onSceneUp).toHaveBeenCalledOnce();

  engine.paused = true;
  dal.battle.closeBattle(undefined, true);
  await turn(0.5);
  expect([shown(), UIRoot.instance.mapContent.active, engine.paused]).toEqual([[SETTING], true, false]);
});

test('after a refusal the line-up may try again, and a result without a scene stands alone', async () => {
  await openLineUp();
  dal.battle.sendChallengeStagePress(dal.fight.nextStageId + 1, true);
  await turn(0.5);
  dal.battle.sendChallengeStagePress(1, true);
  await turn(0.5);
  expect([shown(), UIRoot.instance.isLoading]).toEqual([[BATTLE_RESULT], false]);
});
