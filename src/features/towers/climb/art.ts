import { campLook } from '#art/camps';
import { chances } from '#art/chance';
import { emboss } from '#art/emboss';
import type { GlyphName } from '#art/glyphs';
import { pictures } from '#art/lazy';
import { distance } from '#art/scenes/distance';
import { hall } from '#art/scenes/halls';
import { isle } from '#art/scenes/isle';
import { cloud, pine } from '#art/scenes/life';
import { mist } from '#art/scenes/mist';
import { type Mood, type MoodName, moods } from '#art/scenes/moods';
import { at, wash } from '#art/shapes';
import { css, document, linear, mix, path } from '#art/svg';
import { color } from '#art/theme';
import { mountains } from '#battle/rules/mountains';
import { EClimbType } from '#enums';

const SCREEN = { width: 720, height: 1280 };
export const PEAK = { width: 280, height: 300 };

interface Look {
  readonly mood: MoodName;
  /** Where its top is, how wide, and where its two shoulders end. */
  readonly top: readonly [x: number, y: number, half: number];
  readonly shoulders: readonly [left: number, right: number];
  /** What stands on its top, if not a hall. */
  readonly sign?: GlyphName;
}

const looks: Readonly<Record<number, Look>> = {
  [EClimbType.BUZHOU]: { mood: 'dawn', top: [140, 62, 24], shoulders: [150, 118] },
  [EClimbType.WARRIOR]: { mood: 'fire', top: [128, 84, 14], shoulders: [128, 160], sign: 'halberd' },
  [EClimbType.ZEN]: { mood: 'autumn', top: [140, 100, 40], shoulders: [168, 156], sign: 'bell' },
  [EClimbType.TAOISM]: { mood: 'snow', top: [152, 86, 20], shoulders: [162, 132], sign: 'gourd' },
  [EClimbType.CONFUCIANIST]: { mood: 'spring', top: [118, 88, 28], shoulders: [182, 138], sign: 'brush' },
};

const STEPS = 7;

/** A pillar of rock that widens downwards in ledges and fades into the mist, with its shaded side. */
function crag(id: string, x: number, top: number, half: number, foot: number, spread: number, { ink }: Mood): string {
  const next = chances(x + top);
  const side = (sign: number) =>
    Array.from({ length: STEPS + 1 }, (_, step) => {
      const out = half + spread * (step / STEPS) ** 1.3;
      const y = Math.round(top + ((foot - top) * (step + (step % STEPS ? next() * 0.5 - 0.25 : 0))) / STEPS);
      const ledge = step % STEPS ? spread * (0.04 + 0.09 * next()) : 0;
      return [`${Math.round(x + sign * out)} ${y}`, `${Math.round(x + sign * (out + ledge))} ${y + 4}`];
    }).flat();
  const [left, right] = [side(-1), side(1)];
  const spine = Array.from({ length: STEPS + 1 }, (_, step) => {
    const sway = (next() - 0.3) * (half + spread * 0.3) * 0.7;
    return `${Math.round(x + sway)} ${Math.round(top + ((foot - top) * step) / STEPS)}`;
  });
  const fading = (name: string, from: number, to: number) => linear(name, [from, mix(from, to, 0.5), to, [to, 0]]);
  return (
    `<defs>${fading(`${id}l`, mix(ink[0], color.paper, 0.25), ink[1])}${fading(`${id}d`, ink[1], ink[2])}${fading(`${id}e`, color.goldLight, ink[2])}</defs>` +
    path(
      `M${[...left.toReversed(), ...right].join('L')}z`,
      `fill="url(#${id}l)" stroke="url(#${id}e)" stroke-width="1.6" stroke-linejoin="round"`,
    ) +
    path(`M${[...spine.toReversed(), ...right].join('L')}z`, `fill="url(#${id}d)" fill-opacity=".8"`)
  );
}

function summit(type: EClimbType, { top: [x, y], sign }: Look): string {
  if (!sign) return at(x, y + 2, 0.4, hall({ storeys: 2, width: 96 }));
  return at(x - 36, y - 66, 0.72, emboss(sign, campLook(mountains[type][1])));
}

function peak(type: EClimbType): string {
  const look = looks[type];
  const mood = moods[look.mood];
  const [x, y, half] = look.top;
  const [left, right] = look.shoulders;
  const stairs = `M${x - 20} 262l46 -34l-52 -30l40 -34l-30 -26L${x} ${y + 10}`;
  return (
    crag('a', 66, left, 10, 290, 46, mood) +
    crag('b', 214, right, 11, 290, 44, mood) +
    pine(66, left + 2, 0.34, mood.pine) +
    pine(214, right + 2, 0.28, mood.pine) +
    crag('c', x, y, half, PEAK.height, 66, mood) +
    path(
      stairs,
      `fill="none" stroke="${css(color.paper)}" stroke-opacity=".8" stroke-width="3" stroke-dasharray="2 4"`,
    ) +
    summit(type, look) +
    cloud(8, 226, 0.56, color.white, mood.line) +
    cloud(128, 240, 0.58, color.white, mood.line)
  );
}

function sky(name: MoodName, seed: number): string {
  const { width, height } = SCREEN;
  const { mist: fog, ink } = moods[name];
  const sea = linear('sea', [[fog, 0], mix(fog, ink[0], 0.25), mix(fog, ink[0], 0.6), ink[0]]);
  return (
    distance(name, width, height, 560, seed) +
    `<defs>${sea}</defs>${path(`M0 440H${width}V${height}H0z`, 'fill="url(#sea)"')}` +
    mist(seed + 20, width, 820, 6, fog) +
    mist(seed + 30, width, 1080, 6, fog)
  );
}

/** The mountain from close by: it fills the screen, and its top is out of sight. */
function face(type: EClimbType): string {
  const { mood } = looks[type];
  const { width, height } = SCREEN;
  return (
    sky(mood, type) +
    crag('far', 520, 150, 40, 1500, 190, moods[mood]) +
    wash(`M0 0H${width}V${height}H0z`, moods[mood].mist, 0.3) +
    crag('near', 150, -40, 70, 1700, 230, moods[mood]) +
    [300, 620, 930].map(y => mist(y, width, y, 4, moods[mood].mist)).join('')
  );
}

export const art = pictures('ui/climb', {
  sky: () => document(SCREEN.width, SCREEN.height, sky('dawn', 5)),
  peak: (type: EClimbType) => document(PEAK.width, PEAK.height, peak(type)),
  face: (type: EClimbType) => document(SCREEN.width, SCREEN.height, face(type)),
  /** What a layer's keeper stands on. */
  ledge: (type: EClimbType) => document(170, 140, isle({ x: 85, y: 10, scale: 0.64 }, moods[looks[type].mood])),
});
