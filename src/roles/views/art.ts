import { flat } from '#art/emboss';
import { pictures } from '#art/lazy';
import { corners, rounded } from '#art/shapes';
import { css, document, linear, mix, path, radial } from '#art/svg';
import { color, qualityBand, qualityShades } from '#art/theme';

export const CARD_WIDTH = 136;
export const CARD_HEIGHT = 188;

const card = (inset: number, radius: number) =>
  rounded(inset, inset, CARD_WIDTH - 2 * inset, CARD_HEIGHT - 2 * inset, radius);
const gold = linear('g', [0xfff3c8, 0xe0a944, 0x8f5f1e], 'x2="1" y2="1"');
const night = css(color.nightDeep);

const HILLS = 'M4 112C18 84 30 96 42 80C56 100 70 104 84 88C102 66 116 98 132 84V180H4z';
const STUD = 'M2 30V11a9 9 0 0 1 9-9h19l-5 6H14a6 6 0 0 0-6 6v11z';

/** The pictures of the role views that many features show. */
export const art = pictures('ui/roleViews', {
  /** Behind the bust on a card: moon and hills in the colour of the quality. */
  cardBack: (quality: number) => {
    const { light, base, deep } = qualityShades(quality);
    return document(
      CARD_WIDTH,
      CARD_HEIGHT,
      `<defs>${linear('b', [mix(base, deep, 0.45), mix(base, light, 0.55), mix(base, deep, 0.3)])}</defs>` +
        path(card(3, 9), 'fill="url(#b)"') +
        `<circle cx="68" cy="64" r="48" fill="${css(light)}" opacity=".45"/>` +
        path(HILLS, `fill="${css(deep)}" opacity=".3"`),
    );
  },

  /** Over the bust: the dark foot for the name, and the frame. Of two grades of one colour the upper has gold corners. */
  cardFrame: (quality: number) => {
    const { light, base, deep } = qualityShades(quality);
    const isUpper = quality > 1 && (quality % 2 === 1 || qualityBand(quality) === qualityBand(quality + 2));
    const foot = linear('n', [
      [color.nightDeep, 0],
      [color.nightDeep, 0.8],
      [color.nightDeep, 0.92],
    ]);
    return document(
      CARD_WIDTH,
      CARD_HEIGHT,
      `<defs>${foot}${gold}${linear('f', [light, base, deep], 'x2=".6" y2="1"')}</defs>` +
        path(`M5 118h${CARD_WIDTH - 10}v65H5z`, 'fill="url(#n)"') +
        path(card(4.5, 8), `fill="none" stroke="${css(mix(deep, 0, 0.45))}" stroke-width="7.5"`) +
        path(card(4.5, 8), 'fill="none" stroke="url(#f)" stroke-width="4.5"') +
        (isUpper ? corners(CARD_WIDTH, CARD_HEIGHT, STUD, 'fill="url(#g)" stroke="#4a2d0c"') : ''),
    );
  },

  cardVeil: () => document(CARD_WIDTH, CARD_HEIGHT, path(card(1, 11), `fill="${night}" fill-opacity=".6"`)),

  /** Where a talent will be. */
  socket: () =>
    document(
      96,
      96,
      `<defs>${radial('s', [color.night, color.nightDeep])}${gold}</defs>` +
        '<circle cx="48" cy="48" r="43" fill="url(#s)" stroke="url(#g)" stroke-width="4"/>',
    ),

  skillFrame: () =>
    document(
      96,
      96,
      `<defs>${gold}</defs>` +
        path(rounded(4, 4, 88, 88, 8), 'fill="none" stroke="#3a2208" stroke-width="7.5"') +
        path(rounded(4, 4, 88, 88, 8), 'fill="none" stroke="url(#g)" stroke-width="4.5"'),
    ),

  /** Round a grid whose suit is active. */
  halo: () =>
    document(
      128,
      128,
      `<defs>${radial('h', [
        [color.goldLight, 0],
        [color.goldLight, 0.6],
        [color.goldLight, 1],
        [color.gold, 0],
      ])}</defs><circle cx="64" cy="64" r="64" fill="url(#h)"/>`,
    ),

  notLiked: () => document(100, 100, flat('heart', 0x9aa0b4)),
});
