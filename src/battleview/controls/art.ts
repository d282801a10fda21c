import { materials } from '#art/emboss';
import { pictures } from '#art/lazy';
import { rounded } from '#art/shapes';
import { css, document, linear, path, radial } from '#art/svg';
import { color } from '#art/theme';

export const TRAY_HEIGHT = 284;
/** How far it sinks while there are no cards on it. */
export const TRAY_DROP = 168;

const SIGN = 52;
const JADE = `<defs>${linear('j', [materials.jade.base, color.jadeDeep])}</defs>`;
const CARVED = 'fill="url(#j)" stroke="#16302a" stroke-width="4" stroke-linejoin="round" paint-order="stroke"';

const signs = {
  skip: 'M8 12l17 14L8 40zM23 12l17 14-17 14zM40 12h5v28h-5z',
  pause: 'M14 11h9v30h-9zM29 11h9v30h-9z',
  replay: 'M26 9a17 17 0 1 1-16.5 21l6.5-2A10.5 10.5 0 1 0 26 15.5V22L13 12.5 26 3z',
  exit: 'M24 9v10h20v14H24v10L6 26z',
  bars: 'M8 26h10v18H8zM21 8h10v36H21zM34 18h10v26H34z',
  step: 'M13 11l22 15-22 15zM35 11h5v30h-5z',
};

type SignName = keyof typeof signs;

const arcs = 'M46 6A40 40 0 0 1 85 38M46 86A40 40 0 0 1 7 54';

export const art = pictures('ui/battleControls', {
  sign: (name: SignName) => document(SIGN, SIGN, JADE + path(signs[name], CARVED)),

  /** Turns round the button while auto is on. */
  whirl: () =>
    document(
      92,
      92,
      path(arcs, `fill="none" stroke="${css(color.gold)}" stroke-width="9" stroke-linecap="round" opacity=".45"`) +
        path(arcs, 'fill="none" stroke="#fff6d2" stroke-width="4" stroke-linecap="round"'),
    ),

  /** The dark silk that cards and buttons lie on. */
  tray: () => {
    const silk = linear('s', [
      [color.night, 0.72],
      [color.nightDeep, 0.9],
      [color.nightDeep, 0.96],
    ]);
    return document(
      640,
      TRAY_HEIGHT,
      `<defs>${silk}</defs>` +
        path(`M0 4h640v${TRAY_HEIGHT}H0z`, 'fill="url(#s)"') +
        path('M0 4h640', `stroke="${css(color.gold)}" stroke-width="3"`) +
        path('M0 11h640', `stroke="${css(color.gold)}" opacity=".4"`),
    );
  },

  /** Behind a card that can be tapped. */
  glow: () =>
    document(
      136,
      172,
      '<defs><filter id="b" x="-30%" y="-30%" width="160%" height="160%"><feGaussianBlur stdDeviation="6"/></filter></defs>' +
        path(rounded(13, 13, 110, 146, 12), 'fill="#ffb92e" stroke="#ffb92e" stroke-width="6" filter="url(#b)"') +
        path(rounded(17, 17, 102, 138, 9), 'fill="#fff6d2"'),
    ),

  /** Round a joint spell. */
  ring: () =>
    document(
      96,
      96,
      `<defs>${linear('g', [0xfff3c8, 0xe0a944, 0x8f5f1e], 'x2="1" y2="1"')}</defs>` +
        '<g fill="none"><circle cx="48" cy="48" r="42" stroke="#2a1a08" stroke-width="11"/>' +
        '<circle cx="48" cy="48" r="42" stroke="url(#g)" stroke-width="7"/></g>',
    ),

  /** Over the anger that a joint spell still lacks. */
  dusk: () =>
    document(
      80,
      80,
      `<defs>${radial('d', [
        [color.nightDeep, 0.7],
        [color.nightDeep, 0.85],
      ])}</defs><circle cx="40" cy="40" r="40" fill="url(#d)"/>`,
    ),
});
