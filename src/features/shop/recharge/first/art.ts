import { materials } from '#art/emboss';
import { small } from '#art/icons/badges';
import { pictures } from '#art/lazy';
import { banquet } from '#art/places/banquet';
import { place } from '#art/places/Place';
import { isle } from '#art/scenes/isle';
import { moods } from '#art/scenes/moods';
import { plaque, turned } from '#art/shapes';
import { css, document, linear, path } from '#art/svg';
import { color } from '#art/theme';

export const TAB = { width: 140, height: 68 } as const;

/** The light behind the guest, and the rock that she stands on. */
function stand() {
  const rays = Array.from({ length: 14 }, (_, i) =>
    turned(200, 200, (360 / 14) * i, path('M0 0L-20 -200H20z', 'fill="url(#ray)"')),
  );
  const ray = linear('ray', [
    [color.goldLight, 0],
    [color.goldLight, 0.75],
  ]);
  // Flatter than elsewhere: its tip would be cut off.
  const rock = `<g transform="translate(200 390) scale(.9 .64)">${isle({ x: 0, y: 0 }, moods.fire)}</g>`;
  return document(400, 520, `<defs>${ray}</defs>${rays.join('')}${rock}`);
}

function tab(shades: readonly number[], edge: number) {
  const { width, height } = TAB;
  return document(
    width,
    height,
    `<defs>${linear('silk', shades)}</defs>` +
      path(plaque(2, 2, width - 4, height - 4, 10), `fill="url(#silk)" stroke="${css(edge)}" stroke-width="3"`) +
      path(plaque(8, 8, width - 16, height - 16, 7), `fill="none" stroke="${css(edge)}" stroke-opacity=".5"`),
  );
}

export const art = pictures('ui/firstRecharge', {
  feast: (hour: 'evening' | 'night') => place(banquet(hour)),
  stand,
  spell: () => small('curledFlame', materials.gold, 50),
  tab: () => tab([0x6e2c22, 0x3a1a1a], color.gold),
  tabSelected: () => tab([0xfff3cf, color.goldLight, color.gold], color.cinnabarDeep),
});
