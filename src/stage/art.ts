import { emboss, materials } from '#art/emboss';
import { pictures } from '#art/lazy';
import { curls, puffs } from '#art/scenes/life';
import { at, onBothSides, plaque, rounded } from '#art/shapes';
import { css, document, linear, path, radial } from '#art/svg';
import { color } from '#art/theme';

const GOLD = css(color.gold);
const goldEdge = linear('g', [color.goldLight, color.gold, color.goldDeep]);
const PIN = 'M48 122L32 91A44 44 0 1 1 64 91z';

const goldCloud = (x: number, y: number, scale: number) =>
  at(
    x,
    y,
    scale,
    path(puffs, `fill="${css(color.goldLight)}" stroke="${css(color.goldDeep)}" stroke-width="4"`) +
      path(curls, `fill="none" stroke="${css(color.goldDeep)}" stroke-width="4"`),
  );

/** The pictures of the campaign's tab, its stages and its talks. */
export const stageArt = pictures('ui/stage', {
  /** A board of red lacquer on two clouds, under crossed swords. */
  battle: () =>
    document(
      264,
      132,
      `<defs>${goldEdge}${linear('l', [0xe0714a, color.cinnabar, color.cinnabarDeep])}</defs>` +
        `<g transform="translate(100 -2) scale(.64)">${emboss('crossedSwords', materials.silver)}</g>` +
        path(plaque(22, 48, 220, 80, 18), `fill="${css(color.nightDeep)}" fill-opacity=".4"`) +
        path(plaque(22, 40, 220, 80, 18), 'fill="url(#l)" stroke="url(#g)" stroke-width="6"') +
        path(plaque(32, 50, 200, 60, 12), `fill="none" stroke="${css(color.goldLight)}" stroke-opacity=".55"`) +
        onBothSides(goldCloud(0, 102, 0.36), 264),
    ),
  /** Dark silk with a gold edge, of any size. */
  silk: () =>
    document(
      48,
      48,
      path(
        rounded(1, 1, 46, 46, 16),
        `fill="${css(color.night)}" fill-opacity=".8" stroke="${GOLD}" stroke-opacity=".8" stroke-width="1.5"`,
      ),
      20,
    ),
  /** Darkens the foot of the screen, so that what stands there can be read on any land. */
  dusk: () =>
    document(
      16,
      256,
      `<defs>${linear(
        'd',
        [0, 0.72, 0.88, 0.92, 0.94, 0.94].map(opacity => [color.nightDeep, opacity] as const),
      )}</defs><rect width="16" height="256" fill="url(#d)"/>`,
    ),
  /** A band of paper that fades upwards and downwards, with clouds at its ends. */
  mist: () =>
    document(
      640,
      360,
      `<defs>${linear(
        'm',
        [0, 0.92, 0.97, 0.97, 0.97, 0.97, 0.92, 0].map(opacity => [color.paper, opacity] as const),
      )}</defs><rect width="640" height="360" fill="url(#m)"/>` +
        `<g opacity=".45">${onBothSides(goldCloud(-20, 170, 0.9), 640)}</g>`,
    ),
  /** Points down at a stage; a head goes between these two. */
  pin: () =>
    document(
      96,
      126,
      `<defs>${radial('p', [color.paper, color.cinnabarLight])}</defs>` +
        path(PIN, `fill="url(#p)" stroke="${css(color.cinnabarDeep)}" stroke-width="4" stroke-linejoin="round"`),
    ),
  pinRim: () =>
    document(
      96,
      126,
      path(`${PIN}M48 17a33 33 0 1 0 .1 0z`, `fill="${css(color.cinnabar)}" fill-rule="evenodd"`) +
        `<circle cx="48" cy="50" r="34" fill="none" stroke="${css(color.goldLight)}" stroke-width="3"/>`,
    ),
  /** Behind a speaker's name: 8 is the player's. */
  namePlate: (kind: number) =>
    document(
      64,
      32,
      path(plaque(1, 1, 62, 30, 8), `fill="${css(kind === 8 ? color.jadeDeep : color.cinnabarDeep)}" stroke="${GOLD}"`),
      { left: 16, right: 16, top: 12, bottom: 12 },
    ),
});
