import type { Drawing } from '#engine';
import { chances } from '../chance';
import { css, document, linear, mix, path, radial } from '../svg';
import { distance } from './distance';
import { at, hall } from './halls';
import { type Curve, mist, strokes, wetEdge } from './ink';
import { pine } from './life';
import { type MoodName, moods } from './moods';

const [width, height, horizon] = [720, 1280, 430];

/** The eight trigrams, from the bottom line up: 1 is whole, 0 is broken. */
const trigrams = ['111', '110', '101', '100', '011', '010', '001', '000'];

const trigram = (lines: string, index: number): string => {
  const bars = [...lines].map((line, row) => `M-17 ${row * 9 - 9}${line === '1' ? 'h34' : 'h13m8 0h13'}`);
  return path(bars.join(''), `transform="rotate(${index * 45}) translate(0 -262)"`);
};

/** A ring of trigrams drawn on the ground, seen from above at a slant. */
const ring = (x: number, y: number, color: number): string =>
  `<g transform="translate(${x} ${y}) scale(1 .78)" fill="none" stroke="${css(color)}" stroke-width="4" stroke-opacity=".3">` +
  `<circle r="300"/><circle r="288" stroke-width="1.5"/><circle r="232" stroke-width="2"/>${trigrams.map(trigram).join('')}` +
  `${path('M0-120a60 60 0 0 1 0 120a60 60 0 0 0 0 120a120 120 0 0 1 0-240a120 120 0 0 1 0 240', 'stroke-width="3"')}</g>`;

/** Tufts of grass along both sides, larger the nearer they are. */
function grass(seed: number): string {
  const next = chances(seed);
  let blades = '';
  for (let index = 0; index < 70; index++) {
    const depth = next() ** 1.3;
    const x = Math.round((next() < 0.5 ? next() * 0.2 : 1 - next() * 0.2) * width);
    const y = Math.round(horizon + 50 + depth * 780);
    const size = Math.round(6 + depth * 16);
    for (const lean of [-0.5, 0.1, 0.5])
      blades += `M${x} ${y}q${Math.round(lean * 4)} ${-size} ${Math.round(lean * size)} ${-size - 5}`;
  }
  return blades;
}

const edge: readonly Curve[] = [
  [160, horizon - 26, 300, horizon + 14, 430, horizon - 4],
  [560, horizon - 22, 640, horizon - 22, 740, horizon + 10],
];

/** A level place in the mountains, free for a fight. */
export function battleScene(mood: MoodName, seed: number): Drawing {
  const { ground, mist: fog, pine: needles, ink } = moods[mood];
  const [light, dark] = ground;
  const shade = mix(dark, 0x1a1510, 0.45);
  const isLeft = seed % 2 === 0;
  return document(
    width,
    height,
    distance(mood, width, height, horizon, seed) +
      `<defs>${linear('ground', [light, mix(light, dark, 0.35), dark])}${radial('glow', [
        [0xffffff, 0.35],
        [0xffffff, 0],
      ])}</defs>` +
      path(`${wetEdge([-20, horizon + 6], edge, seed, 6)}V${height}H-20z`, 'fill="url(#ground)"') +
      '<ellipse cx="360" cy="840" rx="420" ry="380" fill="url(#glow)"/>' +
      ring(360, 840, shade) +
      strokes(grass(seed), shade, 0.55, 2.4) +
      at(
        isLeft ? 120 : 600,
        horizon + 24,
        1.05,
        hall({ storeys: 1 + (seed % 3), width: 130, roof: css(mix(ink[1], 0x2a2a2a, 0.3)) }),
      ) +
      pine(isLeft ? 640 : 70, horizon + 90, 1.7, needles) +
      pine(isLeft ? 560 : 150, horizon + 40, 0.9, needles) +
      mist(seed + 5, width, horizon + 20, 4, fog, 0.35),
  );
}
