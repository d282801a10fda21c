/*
 * Checks the queue and the ranking in a still scene of a made-up fight, by feeding them grids and
 * damage and reading back the nodes they show.
 */
import { expect, test } from 'vitest';
import { battleSwitches } from '#battle/sim/BattleConfig';
import { EBattleQueueType } from '#battle/sim/wireEnums';
import { dal } from '#core/dal';
import { turn } from '#testing';
import { play } from '#testing/play';
import { showResults } from '../fighters/showResult';
import { GRIDS, hurt, soloFight } from '../testing/madeUp';
import { stillScene } from '../testing/stillScene';
import { BattleRankIcon } from './BattleRankPanel';

test('only the workbench shows the order of a turn: eight at most, without the fallen', async () => {
  await play();
  const scene = await stillScene(soloFight(1001));
  const { battleQueuePanel: panel } = scene;
  const shownOf = (grids: readonly number[]) => {
    panel.updateQueue(grids.map(grid => ({ grid, type: EBattleQueueType.ATTACK })));
    return panel.node.active ? panel.node.children.length : 0;
  };
  expect(shownOf(GRIDS)).toBe(0);
  // Preview mode switches the queue on; before this the same call showed nothing.
  dal.battle.switches = battleSwitches({ isBattlePreviewMode: true });
  showResults(scene, [hurt(9, 9_999_999)]);
  // Grid 9 has just fallen, so three entries leave two icons.
  expect([shownOf(GRIDS), shownOf([1, 9, 10])]).toEqual([8, 2]);
});

test('the ranking shows the five who have dealt the most, the first on the left', async () => {
  await play();
  const scene = await stillScene(soloFight(1001));
  const { battleRankPanel: panel, battleDamagePanel: damage } = scene;
  const deal = async (...amounts: number[]) => {
    // The place in the list is the caster's grid: the sixth amount, 60, belongs to grid 5.
    showResults(
      scene,
      amounts.map((hp, casterPosIndex) => ({ ...hurt(9, hp), casterPosIndex })),
    );
    panel.refresh(damage.damageTotalMap);
    // Longer than the slide of 0.4, so the icons stand in their final order when sorted by x.
    await turn(0.5);
    const icons = panel.node.getComponentsInChildren(BattleRankIcon).sort((a, b) => a.node.x - b.node.x);
    return icons.map(icon => Number(icon.numLabel.text));
  };
  expect(await deal(10, 20, 30, 40, 50, 60)).toEqual([60, 50, 40, 30, 20]);
  // Totals add up: grid 0 had 10 and now leads with 100, which pushes out the 20 of grid 1.
  expect(await deal(90)).toEqual([100, 60, 50, 40, 30]);
});
