import { elements } from '#config/elements';
import { EEndlessTowerLayerType, EFunctionOpenId } from '#enums';
import { LAYERS } from '#features/towers/endlessTower/rules';
import { passLayer, reportLayers } from '#server/features/towers/endlessTower/layers';
import { climbs, layersWon } from '#server/features/towers/endlessTower/state';
import type { Player } from '#server/frame/Player';
import { isOpen } from '#server/rules/opening';
import { LATE_STAGE, type Step } from '../Progress';

/** The entry of grade 21, which has a find, a supporter and a prize. */
const VETERAN_LAYERS = 20 * LAYERS + 1;

/**
 * Wins layer after layer until there are `layers` of them, with the first supporter of each offer and without the
 * prizes.
 */
export function haveClimbedTower(player: Player, layers: number): void {
  const climb = climbs(player);
  while (layersWon(player) < layers) {
    const row = player.server.content.endlessTowerTpl.getEndlessTowerTpl(climb.level, climb.layerIds.length + 1)!;
    if (row.layerType() === EEndlessTowerLayerType.RECRUIT) climb.supporters.push(elements(row, 'monster')[0]);
    passLayer(player, row);
  }
  reportLayers(player);
}

/** Has climbed the tower. The draws that it has earned wait. */
export const endlessTower: Step = (player, { stage }) => {
  if (stage >= LATE_STAGE && isOpen(player, EFunctionOpenId.ENDLESS_TOWER)) haveClimbedTower(player, VETERAN_LAYERS);
};
