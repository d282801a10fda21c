import { Item } from '#content/ids';
import { goods } from '#core/text/rewards';
import { EFunctionOpenId } from '#enums';
import { artCost, costOf, treeRow } from '#features/home/mansion/rules';
import { raiseArt } from '#server/features/home/mansion/arts';
import { buildStates, garden, layOutGarden, raiseMansion, raiseTree } from '#server/features/home/mansion/garden';
import { HOUR } from '#server/frame/days';
import type { Player } from '#server/frame/Player';
import { gain } from '#server/owned/things';
import { isOpen } from '#server/rules/opening';
import type { Step } from '../Progress';

const MAIN_LEVEL = 3;
/** By plot, from the first. */
const TREE_LEVELS = [5, 4, 4, 3, 2];
/** Ids and levels of the first art and of its first lesson. */
const ART_LEVELS = [
  [1, 4],
  [2, 2],
];
const HOURS_AWAY = 3;

function growGarden(player: Player): void {
  const { content } = player.server;
  layOutGarden(player);
  while (garden(player).mainLevel < MAIN_LEVEL) {
    gain(player, costOf(content.homeBuild.getMainBuildLevelTpl(garden(player).mainLevel)));
    raiseMansion(player);
  }
  for (const { index, buildId, lv: planted } of buildStates(player).slice(0, TREE_LEVELS.length)) {
    for (let lv = planted; lv < TREE_LEVELS[index - 1]; lv++) {
      gain(player, costOf(treeRow(content, { buildId, lv })));
      raiseTree(player, index);
    }
    garden(player).plots[index].since -= HOURS_AWAY * HOUR;
  }
}

/** Has a young garden with fruit on its trees, and one art, which no line-up carries yet. */
export const mansion: Step = player => {
  if (!isOpen(player, EFunctionOpenId.HOME)) return;
  growGarden(player);
  for (const [skillId, level] of ART_LEVELS) {
    gain(player, artCost(player.server.content, skillId, 0, level));
    raiseArt(player, skillId, level);
  }
  gain(player, [goods(Item.SPIRIT_TIMBER, 3000), goods(Item.SPIRIT_ROCK, 3000), goods(Item.ART_NOTES, 30)]);
};
