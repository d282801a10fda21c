import { world } from '#content/world';
import { goods } from '#core/text/rewards';
import { EItemType } from '#enums';
import type { Player } from '#server/frame/Player';
import { gain } from '#server/owned/things';
import { tap } from '#testing/hands';
import { fling } from './list';

const ICONS = 500;

/** Equipment has the most layers. All of the table comes in turn, so that new pictures keep coming. */
function hoard(player: Player): void {
  const items = Object.values(world).flatMap(feature => feature.item ?? []);
  const equipment = items.filter(({ type }) => type === EItemType.ROLE_EQUIP);
  const pieces = Array.from({ length: ICONS }, (_, index) => equipment[index % equipment.length]);
  gain(
    player,
    pieces.map(({ id = 0 }) => goods(id)),
  );
}

/** The bag is opened from the main screen, and its tab of equipment is flicked through. */
export const flingBag = (): Promise<number> =>
  fling([() => tap('Side_BAG'), () => tap(`BagWindow TabItem${EItemType.ROLE_EQUIP}`)], { prepare: hoard });
