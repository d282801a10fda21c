import { scatter } from '#art/effects/common';
import { burst, even, linger, through } from '#art/effects/curves';
import { loop, many, once, type Play, skeletonOf } from '#art/effects/layers';
import { glow, ring, spark } from '#art/effects/lights';
import { emboss, materials } from '#art/emboss';
import { pictures } from '#art/lazy';
import { css, document, linear, mix, path } from '#art/svg';
import { qualityShades, type Shades } from '#art/theme';

export const SUIT_TITLE = 'spine/ui/taozhuangdacheng';
const LEVELS = [1, 2, 3, 4, 5];

/** Green, blue, purple, gold, red. */
const shadesOf = (level: number): Shades => qualityShades(2 * level - 1);

const SHIELD = 'M80 14C96 26 112 29 126 29C128 84 116 122 80 146C44 122 32 84 34 29C48 29 64 26 80 14z';

/** From the second level on, each adds a feather to both sides. */
function wings(level: number): string {
  const feathers = LEVELS.slice(0, level - 1).map(n =>
    path('M0 0C-14-14-38-16-54-8C-40 8-16 10 0 0z', `transform="translate(60 ${116 - 15 * n}) rotate(${16 * n - 22})"`),
  );
  const wing = `<g fill="url(#g)" stroke="#4a2d0c" stroke-width="2">${feathers.join('')}</g>`;
  return `${wing}<g transform="translate(160 0) scale(-1 1)">${wing}</g>`;
}

const studs = (level: number): string =>
  LEVELS.slice(0, level)
    .map(n =>
      path(
        `M${80 + 17 * (n - (level + 1) / 2)} 106l8 10-8 10-8-10z`,
        'fill="url(#g)" stroke="#4a2d0c" stroke-width="2"',
      ),
    )
    .join('');

export const art = pictures('ui/suit', {
  badge: (level: number) => {
    const { light, base, deep } = shadesOf(level);
    return document(
      160,
      160,
      `<defs>${linear('g', [0xfff3c8, 0xe0a944, 0x8f5f1e], 'x2="1" y2="1"')}${linear('s', [mix(base, light, 0.4), base, deep])}</defs>` +
        wings(level) +
        path(SHIELD, `fill="url(#s)" stroke="${css(mix(deep, 0, 0.5))}" stroke-width="10" stroke-linejoin="round"`) +
        path(SHIELD, 'fill="none" stroke="url(#g)" stroke-width="5" stroke-linejoin="round"') +
        `<g transform="translate(47 34) scale(.66)">${emboss('armor', materials.silver)}</g>` +
        studs(level),
    );
  },
});

/** Behind the new badge, in its colour: "3jdc" brings the third level in, and "3xunhuan" goes on. */
function playsOf(level: number): [string, Play][] {
  const tint = shadesOf(level);
  const arrival = once([
    { picture: glow(tint), lasts: 0.6, scale: burst(0.5, 3), opacity: through(1, 1, 0.6) },
    ...many(level, index => ({ picture: ring(tint), at: 0.06 * index, scale: burst(0.3, 2.4) })),
    ...scatter(spark(tint), 6 + 2 * level, 220),
  ]);
  const shine = loop(2.4, [
    { picture: glow(tint), scale: 3, opacity: through(0.6, 0.9, 0.6) },
    { picture: ring(tint), scale: even(0.9, 1.7), opacity: linger },
  ]);
  return [
    [`${level}jdc`, arrival],
    [`${level}xunhuan`, shine],
  ];
}

export const suitEffects = { [SUIT_TITLE]: () => skeletonOf(Object.fromEntries(LEVELS.flatMap(playsOf))) };
