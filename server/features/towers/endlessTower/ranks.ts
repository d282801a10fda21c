import { ERankType } from '#enums';
import { LAYERS } from '#features/towers/endlessTower/rules';
import { clearedStage } from '#server/features/stage/progress';
import type { Player } from '#server/frame/Player';
import { effortOf } from '#server/people/computerRun';
import { madeUpScores } from '#server/ranks/madeUpScores';
import { RankList } from '#server/ranks/RankList';

/** Layers for each stage of the road: of the idlest, and what zeal adds. */
const PACE = { least: 1.5, zeal: 2 };

function madeUpLayers(player: Player): number {
  const top = player.server.content.endlessTowerTpl.getEndlessLevelMax() * LAYERS;
  return Math.min(Math.floor(clearedStage(player) * effortOf(player, PACE)), top);
}

/** By layers won in all. */
export const towerList = new RankList(ERankType.ENDLESS_TOWER, {
  madeUpScores: madeUpScores(madeUpLayers),
  // A row names the last layer that was won, as its value counts.
  infoOf: (_, { value }) => ({ endless: { level: Math.ceil(value / LAYERS), layer: (value - 1) % LAYERS } }),
});
