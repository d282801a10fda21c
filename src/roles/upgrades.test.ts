import { expect, test } from 'vitest';
import { destinyGridId, stageId } from '#content/ids';
import { dal } from '#core/dal';
import { goods } from '#core/text/rewards';
import { EQualityType } from '#enums';
import { clearStage } from '#server/features/stage/clearStage';
import { traveller } from '#server/progress/Progress';
import { turn } from '#testing';
import { give } from '#testing/owned';
import { play } from '#testing/play';
import { hasFreeGrid } from './upgrades';

test('a grid in the bag lights no dot before grids can be worn', async () => {
  const { player, server } = await play({ as: { ...traveller, stage: stageId(3, 10) } });
  await give(player, goods(destinyGridId(1, 1, EQualityType.ZHUHUN)));
  const wearer = () => dal.role.getRoleList().find(({ quality }) => quality >= EQualityType.ZHUHUN)!;
  expect(hasFreeGrid(wearer(), 1)).toBe(false);
  server.run(() => clearStage(player, stageId(4, 1)));
  await turn(0.5);
  expect(hasFreeGrid(wearer(), 1)).toBe(true);
});
