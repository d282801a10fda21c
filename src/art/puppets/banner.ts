import type { SkeletonAnimation, SkeletonData, SkeletonPart } from '#engine';
import type { Key } from '#engine/skeleton/SkeletonData';
import { materials } from '../emboss';
import { written } from '../icons/plates';
import type { Shades } from '../theme';
import { only, pulse, rays } from './light';

const results: Record<string, readonly [text: string, light: Shades, tint: number]> = {
  shengli: ['胜利', materials.gold, 0xffffff],
  shibai: ['败北', materials.silver, 0xb9c8d4],
  zshanghailiang: ['总伤害量', materials.cinnabar, 0xffffff],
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

const partsOf = (name: string): SkeletonPart[] => {
  const [text, light, tint] = results[name];
  const picture = written('heading', text);
  return [
    { name: `${name}_light`, picture: rays(light), width: 300, height: 300 },
    { name, picture, width: picture.width * 2.4, height: picture.height * 2.4, tint },
  ];
};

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
