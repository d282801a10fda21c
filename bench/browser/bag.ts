import { world } from '#content/world';
import { goods } from '#core/text/rewards';
import { EItemType } from '#enums';
import type { Player } from '#server/frame/Player';
import { gain } from '#server/owned/things';
import { tap } from '#testing/hands';
import { fling } from './list';

const ICONS = 500;

/** Equipment has the most layers. All of the table comes in turn, so that new pictures keep coming. */
const equipment = Object.values(world)
  .flatMap(feature => feature.item ?? [])
  .filter(({ type }) => type === EItemType.ROLE_EQUIP);
export const pieces = Array.from({ length: ICONS }, (_, index) => goods(equipment[index % equipment.length].id ?? 0));

export const hoard = (player: Player): void => gain(player, pieces);

/** The bag is opened from the main screen, and its tab of equipment is flicked through. */
export const flingBag = (): Promise<number> =>
  fling([() => tap('Side_BAG'), () => tap(`BagWindow TabItem${EItemType.ROLE_EQUIP}`)], { prepare: hoard });
