import { emboss, materials } from '#art/emboss';
import { pictures } from '#art/lazy';
import { distance } from '#art/scenes/distance';
import { cloud } from '#art/scenes/life';
import { mist } from '#art/scenes/mist';
import { moods } from '#art/scenes/moods';
import { at, onBothSides, oval, wash } from '#art/shapes';
import { css, document, linear, path, radial } from '#art/svg';
import { color, type Shades } from '#art/theme';

const SCREEN = { width: 720, height: 1280 };

/** A hard chapter is red where a usual one is green. */
export type Look = 'usual' | 'hard';

const stone = { usual: materials.jade, hard: materials.cinnabar };
const MOODS = { usual: 'dawn', hard: 'fire' } as const;

export const edged = (d: string, fill: number, edge: number): string =>
  path(d, `fill="${css(fill)}" stroke="${css(edge)}" stroke-width="2" stroke-linejoin="round"`);

/** A carved disc on a floating rock. */
function stand({ light, base, deep }: Shades): string {
  const carving = `fill="none" stroke="${css(color.gold)}" stroke-width="2"`;
  return (
    edged('M16 32l14 22l14 -2l12 16l16 -4l8 12l12 -14l16 2l10 -14l14 2l12 -20z', 0x6f6a66, 0x3f3b3a) +
    wash('M80 40V76l12 -14l16 2l10 -14l14 2l12 -20z', color.ink, 0.3) +
    edged(`M8 24v10a72 20 0 0 0 144 0V24z`, base, deep) +
    edged(oval(80, 24, 72, 20), light, deep) +
    path(oval(80, 24, 58, 15), `${carving} stroke-dasharray="12 5"`) +
    path(oval(80, 24, 36, 9), carving)
  );
}

/** Stepping stones up to the right. */
const link = ({ light, deep }: Shades): string =>
  [0, 1, 2, 3].map(step => edged(oval(16 + 13 * step, 92 - 27 * step, 14 - step, 6), light, deep)).join('');

/** Two pillars without a top, between which the path goes up. */
function heaven(look: Look): string {
  const { width, height } = SCREEN;
  const { mist: fog, ink, line } = moods[MOODS[look]];
  const bands = Array.from({ length: 7 }, (_, band) => wash(`M20 ${90 + 180 * band}h64v14H20z`, color.gold, 0.55)).join(
    '',
  );
  const pillar = wash(`M26 0h52v${height}H26z`, ink[1], 0.55) + wash(`M60 0h18v${height}H60z`, ink[2], 0.35) + bands;
  return (
    distance(MOODS[look], width, height, 900, 24) +
    `<defs>${linear('below', [[fog, 0], ink[0], ink[1]])}</defs>${path(`M0 780H${width}V${height}H0z`, 'fill="url(#below)"')}` +
    onBothSides(pillar, width) +
    [360, 700, 1040]
      .map((y, index) => mist(y, width, y, 4, fog) + cloud(index % 2 ? 540 : -10, y, 0.8, color.white, line))
      .join('')
  );
}

function cloudBank(): string {
  const haze = radial('haze', [
    [color.white, 0.85],
    [color.white, 0.6],
    [color.white, 0],
  ]);
  const puffs = [150, 320, 490].map(x => path(oval(x, 85, 150, 84), 'fill="url(#haze)"')).join('');
  return `<defs>${haze}</defs>${puffs}${cloud(50, 96, 0.7, color.white, color.paperEdge)}${cloud(400, 104, 0.7, color.white, color.paperEdge)}`;
}

export const art = pictures('ui/xuanyuan', {
  heaven: (look: Look) => document(SCREEN.width, SCREEN.height, heaven(look)),
  stand: (look: Look, isClosed: boolean) => document(160, 80, stand(isClosed ? materials.silver : stone[look])),
  link: (look: Look) => document(72, 102, link(stone[look])),
  flag: (look: Look) =>
    document(150, 150, at(0, 0, 1.5, emboss('banner', look === 'hard' ? materials.cinnabar : materials.gold))),
  /** Lies over the layers that are still far. */
  cover: () => document(640, 170, cloudBank()),
  marker: (isLit: boolean) =>
    document(
      90,
      80,
      edged(
        'M24 3h42l21 37l-21 37H24L3 40z',
        isLit ? color.cinnabar : color.night,
        isLit ? color.goldLight : color.inkFaint,
      ),
    ),
  halo: () =>
    document(
      150,
      50,
      [1, 0.75, 0.5].map(size => wash(oval(75, 25, 72 * size, 22 * size), color.goldLight, 0.5)).join(''),
    ),
  arrow: () => document(36, 30, edged('M3 3l15 7l15 -7l-15 24z', color.goldLight, color.goldDeep)),
});
