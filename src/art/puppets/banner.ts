import { AssetKit } from '#core/assets/AssetKit';
import type { Drawing, SkeletonAnimation, SkeletonData, SkeletonPart } from '#engine';
import type { Key } from '#engine/skeleton/SkeletonData';
import { materials } from '../emboss';
import { css, document, linear, mix } from '../svg';
import { lettering } from '../text';
import type { Shades } from '../theme';
import { only, pulse, rays } from './light';

const results: Record<string, readonly [text: string, light: Shades]> = {
  shengli: ['胜利', materials.gold],
  shibai: ['败北', materials.silver],
  zshanghailiang: ['总伤害量', materials.cinnabar],
};
const names = Object.keys(results);
const lights = names.map(name => `${name}_light`);

const strike: readonly Key[] = [
  [0, 2.2],
  [0.3, 1, 'quadIn'],
  [0.42, 1.1],
  [0.55, 1],
];

const enter = (name: string): SkeletonAnimation => ({
  length: 0.7,
  tracks: {
    ...only(name, names),
    ...only('', lights),
    [`${name}.scaleX`]: strike,
    [`${name}.scaleY`]: strike,
    [`${name}_light.opacity`]: [
      [0, 0],
      [0.3, 0],
      [0.7, 1],
    ] as readonly Key[],
  },
});

const stay = (name: string): SkeletonAnimation => ({
  length: 3,
  tracks: {
    ...only(name, names),
    ...only('', lights),
    [`${name}_light.angle`]: [
      [0, 0],
      [3, 45],
    ] as readonly Key[],
    [`${name}_light.opacity`]: pulse(3, 0.7, 1),
  },
});

/** The word for a result in metal. */
export function resultWord(name: string): Drawing {
  const [text, { light, base, deep }] = results[name] ?? results.shengli;
  const size = text.length > 2 ? 72 : 108;
  const [width, height] = [text.length * (size + 8) + 40, size + 40];
  const letters = { x: width / 2, y: height / 2, size, spacing: 8 };
  const edge = css(mix(deep, 0x0a0604, 0.62));
  return document(
    width,
    height,
    `<defs>${linear('m', [mix(light, 0xffffff, 0.6), light, base, mix(base, deep, 0.7), base])}</defs>` +
      lettering(text, { ...letters, fill: edge, edge, edgeWidth: 17 }) +
      lettering(text, { ...letters, fill: 'url(#m)', edge: css(light), edgeWidth: 5 }) +
      lettering(text, { ...letters, fill: 'url(#m)' }),
  );
}

const partsOf = (name: string): SkeletonPart[] => [
  { name: `${name}_light`, picture: rays(results[name][1]), width: 360, height: 360 },
  {
    name,
    // In the script of the day: the player may change it while the skeleton stays loaded.
    get picture() {
      return AssetKit.calculateI18nPath(`ui/result/${name}`);
    },
  },
];

/** The banner over the result of a fight: each of its words strikes in, then stays. */
export const resultBanner = (): SkeletonData => ({
  width: 420,
  height: 160,
  parts: names.flatMap(partsOf),
  animations: {
    '*': enter('shengli'),
    ...Object.fromEntries(
      names.flatMap(name => [
        [name, enter(name)],
        [`${name}xunhuan`, stay(name)],
        [`${name}_xunhuan`, stay(name)],
      ]),
    ),
  },
});
