import { expect, test, vi } from 'vitest';
import { destinyGridId, stageId } from '#content/ids';
import { dal } from '#core/dal';
import { goods, resource } from '#core/text/rewards';
import { EHeadResType, EQualityType } from '#enums';
import { clearStage } from '#server/features/stage/clearStage';
import { traveller } from '#server/progress/Progress';
import { turn } from '#testing';
import { give } from '#testing/owned';
import { play } from '#testing/play';
import { firstRole } from './detail/testing';
import { hasFreeGrid, isLeftBehind } from './upgrades';

test('a grid in the bag lights no dot before grids can be worn', async () => {
  const { player, server } = await play({ as: { ...traveller, stage: stageId(3, 10) } });
  await give(player, goods(destinyGridId(1, 1, EQualityType.ZHUHUN)));
  const wearer = () => dal.role.getRoleList().find(({ quality }) => quality >= EQualityType.ZHUHUN)!;
  expect(hasFreeGrid(wearer(), 1)).toBe(false);
  server.run(() => clearStage(player, stageId(4, 1)));
  await turn(0.5);
  expect(hasFreeGrid(wearer(), 1)).toBe(true);
});

test('the higher a team stands, the more levels a role may lack before it counts as left behind', async () => {
  const { player } = await play();
  await give(player, resource(EHeadResType.ROLEEXP, 1e6), resource(EHeadResType.COIN, 1e6));
  const isBehind = (best: number, other: number) => {
    const team = [best, other].map(level => firstRole().copy({ level }));
    vi.spyOn(dal.role.lineUps, 'rolesIn').mockReturnValue(team);
    return isLeftBehind(team[1]);
  };
  expect([isBehind(12, 3), isBehind(120, 100)]).toEqual([false, false]);
  expect([isBehind(24, 14), isBehind(120, 90)]).toEqual([true, true]);
});
