import { light } from '#art/scenes/distance';
import { hall } from '#art/scenes/halls';
import { isle } from '#art/scenes/isle';
import { cloud, crane, pine } from '#art/scenes/life';
import { mist } from '#art/scenes/mist';
import { moods } from '#art/scenes/moods';
import { range } from '#art/scenes/mountains';
import { at } from '#art/shapes';
import { document, linear, path } from '#art/svg';
import { engine, type Picture } from '#engine';

/** The title scene stands in this space; on taller screens it is drawn larger. */
export const SCENE = { width: 720, height: 1280 } as const;

const { width, height } = SCENE;
const { dawn } = moods;
const { sky, ink, disc, pine: needles, mist: fog, line } = dawn;

/** Mist that goes on without a seam when two pictures of it stand side by side. */
const banks = (seed: number, y: number, count: number, opacity: number): string =>
  [-width, 0, width]
    .map(x => `<g transform="translate(${x} 0)">${mist(seed, width, y, count, fog, opacity)}</g>`)
    .join('');

const drawings = {
  sky: () =>
    document(
      width,
      height,
      `<defs>${linear('sky', sky)}</defs>${path(`M0 0h${width}v${height}H0z`, 'fill="url(#sky)"')}`,
    ),
  sun: () => document(600, 600, light(300, 300, 112, disc)),
  far: () =>
    document(
      width,
      700,
      range({ seed: 11, width, foot: 690, height: 380, color: ink[0], mist: fog, ink: 0.6, steep: true }) +
        range({ seed: 8, width, foot: 700, height: 250, color: ink[1], mist: fog, ink: 0.8, steep: true }),
    ),
  haze: () => document(width, 260, banks(3, 130, 6, 0.62)),
  clouds: () =>
    document(
      width,
      260,
      cloud(10, 90, 1.5, fog, line) + cloud(420, 40, 0.9, fog, line) + cloud(700, 110, 1.25, fog, line, true),
    ),
  pagoda: () =>
    document(
      320,
      680,
      isle({ x: 160, y: 240, scale: 1.2, falls: true }, dawn) +
        at(152, 245, 1.3, hall({ storeys: 3, width: 130 })) +
        pine(250, 244, 0.95, needles),
    ),
  cottage: () =>
    document(
      330,
      480,
      isle({ x: 165, y: 200, scale: 1.25, isMirrored: true }, dawn) +
        pine(110, 204, 1.7, needles) +
        at(214, 206, 0.85, hall({ storeys: 1, width: 110, roof: '#6d3b2e' })),
    ),
  isle: () =>
    document(
      150,
      190,
      isle({ x: 75, y: 64, scale: 0.52 }, dawn) +
        at(66, 65, 0.44, hall({ storeys: 2, width: 130 })) +
        pine(108, 65, 0.44, needles),
    ),
  near: () =>
    document(width, 420, range({ seed: 55, width, foot: 470, height: 300, color: ink[2], mist: fog, ink: 0.9 })),
  /** Texts stand on it at the foot of the screen. */
  veil: () =>
    document(
      width,
      400,
      `<defs>${linear('veil', [
        [fog, 0],
        [fog, 0.62],
        [fog, 0.86],
      ])}</defs>${path(`M0 0h${width}v400H0z`, 'fill="url(#veil)"')}`,
    ),
  crane: () => document(64, 34, `<g transform="translate(1 15)">${path(crane, 'fill="#2a2522"')}</g>`),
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
export const layer = (name: LayerName): Picture => engine.assets.picture(`login/${name}`, drawings[name]);
