import { pictures } from '#art/lazy';
import { backdrop } from '#art/scenes/backdrop';
import { hall } from '#art/scenes/halls';
import { isle } from '#art/scenes/isle';
import { lanternLine } from '#art/scenes/lanterns';
import { pine } from '#art/scenes/life';
import { moods } from '#art/scenes/moods';
import { at, onBothSides } from '#art/shapes';
import { document } from '#art/svg';
import { color } from '#art/theme';
import { glow, pennant, thing, tint } from '#ui/main/art/doors/parts';

const WIDTH = 720;
const HALO = 260;

/** A pavilion between flags, on a rock of its own. */
function pavilion(): string {
  const flags = onBothSides(pennant(96, 0, 110, tint.red));
  const house = hall({ storeys: 2, width: 140, roof: '#3f5688' });
  return isle({ x: 360, y: 286, scale: 1 }, moods.autumn) + at(360, 286, 0.9, flags + house);
}

/** A low house with its wine out in front. */
function inn(): string {
  const yard =
    pine(-150, 0, 0.9, moods.spring.pine) +
    hall({ storeys: 1, width: 190, roof: '#8a6a3c' }) +
    pennant(128, 0, 120, tint.paper) +
    thing('jar', 'wood', 104, -16, 40) +
    thing('wine', 'cinnabar', -108, -15, 36);
  return isle({ x: 360, y: 300, scale: 1.4 }, moods.spring) + at(360, 300, 1, yard) + lanternLine(WIDTH, 130, 140, 7);
}

export const yardArt = pictures('ui/faction', {
  pavilion: () => backdrop({ mood: 'autumn', horizon: 400, seed: 11, shade: color.nightDeep }, pavilion()),
  inn: () => backdrop({ mood: 'spring', horizon: 420, seed: 6, shade: color.jadeDeep }, inn()),
  /** Behind a medal. */
  halo: (isLit: boolean) => document(HALO, HALO, glow(HALO / 2, HALO / 2, HALO / 2, isLit ? tint.ember : tint.indigo)),
});
