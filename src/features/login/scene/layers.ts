import { at, hall } from '#art/scenes/halls';
import { mist } from '#art/scenes/ink';
import { pine } from '#art/scenes/life';
import { moods } from '#art/scenes/moods';
import { cliff, range } from '#art/scenes/mountains';
import { document, linear, path, radial } from '#art/svg';
import { engine, type Picture } from '#engine';

/** The title scene stands in this space; on taller screens it is drawn larger. */
export const SCENE = { width: 720, height: 1280 } as const;

const { width, height } = SCENE;
const { sky, ink, disc, pine: needles } = moods.dawn;

/** Mist that goes on without a seam when two pictures of it stand side by side. */
const banks = (seed: number, y: number, count: number, opacity: number): string =>
  [-width, 0, width]
    .map(x => `<g transform="translate(${x} 0)">${mist(seed, width, y, count, 0xffffff, opacity)}</g>`)
    .join('');

const drawings = {
  sky: () =>
    document(
      width,
      height,
      `<defs>${linear('sky', sky)}${radial('glow', [
        [0xffe9c4, 0.9],
        [0xffe9c4, 0.35],
        [0xffe9c4, 0],
      ])}</defs>` +
        path(`M0 0h${width}v${height}H0z`, 'fill="url(#sky)"') +
        '<circle cx="360" cy="330" r="330" fill="url(#glow)"/>',
    ),
  sun: () => document(260, 260, `<circle cx="130" cy="130" r="112" fill="#${disc.toString(16)}" fill-opacity=".86"/>`),
  far: () =>
    document(
      width,
      700,
      range({ seed: 11, width, foot: 690, height: 400, color: ink[0], ink: 0.45, steep: true }) +
        range({ seed: 8, width, foot: 700, height: 250, color: ink[1], ink: 0.6 }),
    ),
  mist: () => document(width, 260, banks(3, 130, 6, 0.62)),
  pagoda: () =>
    document(
      300,
      640,
      cliff(150, 236, 1.05) + at(140, 240, 1.25, hall({ storeys: 3, width: 130 })) + pine(226, 242, 0.9, needles),
    ),
  cottage: () =>
    document(
      320,
      600,
      cliff(160, 200, 1.2, true) +
        pine(104, 204, 1.6, needles) +
        at(206, 206, 0.8, hall({ storeys: 1, width: 110, roof: '#6d3b2e' })),
    ),
  near: () => document(width, 420, range({ seed: 55, width, foot: 470, height: 330, color: ink[2], ink: 0.9 })),
  crane: () =>
    document(
      70,
      30,
      path('M4 8q13-10 28 6q12-16 34-9', 'fill="none" stroke="#2a2522" stroke-width="3.4" stroke-linecap="round"'),
    ),
  petal: () => document(24, 24, path('M12 2q9 8 4 17q-4 4-8 0q-5-9 4-17z', 'fill="#e9a3a0"')),
  /** An immortal on a flying sword, with the light that the sword leaves behind. */
  rider: () =>
    document(
      220,
      70,
      `<defs>${linear(
        'trail',
        [
          [0xffffff, 0],
          [0xfff3d0, 0.9],
        ],
        'x2="1" y2="0"',
      )}</defs>` +
        path('M0 57L150 52l0 6z', 'fill="url(#trail)"') +
        path('M128 52l78 1l12 3l-12 3l-78 1z', 'fill="#f4e3b0" stroke="#6d4d20" stroke-width="1.2"') +
        path('M136 47h4v18h-4z', 'fill="#87602a"') +
        path('M168 52q-3-16 2-27q8-4 12 3q2 12-2 24z', 'fill="#23383c"') +
        path('M171 28q-16 1-33 12q18-3 31 0zM170 38q-14 6-24 15q14-4 24-5z', 'fill="#3f5f63"') +
        '<circle cx="176" cy="18" r="6" fill="#efd9bd"/>' +
        path('M169 18q0-9 8-9q6 1 6 7q-7-3-14 2zM174 10q-1-5 3-6q3 2 1 6z', 'fill="#1f1c1b"') +
        path('M168 17q-12 0-20 7q10-1 20-4z', 'fill="#1f1c1b"'),
    ),
} as const;

export type LayerName = keyof typeof drawings;

/** A part of the title scene as a picture of its own. */
export const layer = (name: LayerName): Picture => engine.assets.drawing(`login/${name}`, drawings[name]());
