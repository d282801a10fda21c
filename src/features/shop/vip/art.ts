import { all } from '#art/ink/marks';
import { pictures } from '#art/lazy';
import { immortalsGate, registrySky, sealMill } from '#art/places/greatSeal';
import { glimpse, place } from '#art/places/Place';
import { glow, line, solid, thing, tint, wisp } from '#art/scenes/parts';
import { onBothSides, rounded } from '#art/shapes';
import { document } from '#art/svg';

/** An open scroll between two clouds, on which the level's plate lies. */
function register(): string {
  const columns = [84, 106, 128].map(x => `M${x} 50V160`).join('');
  const rod =
    solid(rounded(40, 16, 22, 178, 8), tint.red) +
    solid(rounded(44, 4, 14, 14, 4), tint.gold) +
    solid(rounded(44, 192, 14, 14, 4), tint.gold);
  return (
    solid('M58 28Q180 38 302 28V182Q180 192 58 182z', tint.paper) +
    line('M70 39Q180 48 290 39V171Q180 180 70 171z', tint.gold, 2) +
    onBothSides(line(columns, tint.stone, 3, 'stroke-dasharray="9 7"') + rod + wisp(66, 196, 1.2), 360) +
    thing('crown', 'gold', 180, 44, 70)
  );
}

export const art = pictures('ui/vip', {
  registry: () => place(all(registrySky('forenoon'), immortalsGate)),
  mill: () => glimpse(sealMill, { left: -66, top: 366, width: 852, height: 160 }),
  register: () => document(360, 216, register()),
  fullBox: () => document(110, 110, glow(55, 55, 55, tint.gold) + thing('chest', 'gold', 55, 55, 80)),
  emptyBox: () => document(110, 110, thing('openChest', 'wood', 55, 55, 80)),
});
