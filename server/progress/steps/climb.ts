import { CAMP_MOUNTAINS } from '#config/tables/climb';
import { EClimbType, EFunctionOpenId } from '#enums';
import { reachLayer } from '#server/features/towers/climb/layers';
import { climbs, openTypes } from '#server/features/towers/climb/state';
import { isOpen } from '#server/rules/opening';
import type { Step } from '../Progress';

const LAYERS_PER_STAGE = 0.45;
/** Layers climbed on the first camp's mountain, and how many fewer on each further one. */
const CAMP_LAYERS = { first: 21, less: 5 };

/**
 * Has climbed as the campaign went on. The last box, the achievements and the masteries wait; what the other boxes held
 * is spent.
 */
export const climb: Step = (player, { stage }) => {
  if (!isOpen(player, EFunctionOpenId.CLIMB)) return;
  const layer = Math.floor(stage * LAYERS_PER_STAGE);
  reachLayer(player, EClimbType.BUZHOU, layer);
  const boxes = player.server.content.climbTpl
    .getClearanceTplByType(EClimbType.BUZHOU)
    .filter(row => row.layer() <= layer);
  climbs(player).mountains[EClimbType.BUZHOU].boxes = boxes.slice(0, -1).map(row => row.id());
  for (const type of openTypes(player))
    reachLayer(player, type, CAMP_LAYERS.first - CAMP_LAYERS.less * CAMP_MOUNTAINS.indexOf(type));
};
