import type { Drawing, SkeletonAnimation, SkeletonData } from '#engine';
import { materials } from '../emboss';
import { rounded } from '../shapes';
import { css, document, path } from '../svg';
import type { Shades } from '../theme';
import { only, pulse, spark } from './light';

const colors: Record<string, Shades> = {
  white: materials.silver,
  blue: materials.azure,
  purple: materials.violet,
  yellow: materials.gold,
  red: materials.cinnabar,
};
const names = Object.keys(colors);

const frame = ({ light, base }: Shades): Drawing =>
  document(
    128,
    128,
    path(rounded(9, 9, 110, 110, 12), `fill="none" stroke="${css(base)}" stroke-width="12" stroke-opacity=".35"`) +
      path(rounded(9, 9, 110, 110, 12), `fill="none" stroke="${css(light)}" stroke-width="4"`),
  );

const shine = (color: string): SkeletonAnimation => ({
  length: 1.6,
  tracks: {
    ...only(color, names),
    [`${color}.opacity`]: pulse(1.6, 0.55, 1),
    'spark.x': [
      [0, -52],
      [0.4, 52],
      [0.8, 52],
      [1.2, -52],
      [1.6, -52],
    ],
    'spark.y': [
      [0, 52],
      [0.4, 52],
      [0.8, -52],
      [1.2, -52],
      [1.6, 52],
    ],
  },
});

/** The colour for a quality: two neighbours share one, from the tenth on all are white. */
const colorOf = (quality: number): string => names[Math.floor(quality / 2)] ?? 'white';

/** A frame of light round an icon; its animations are named by colour or by quality. */
export const lightFrame = (): SkeletonData => ({
  width: 128,
  height: 128,
  parts: [...names.map(name => ({ name, picture: frame(colors[name]) })), { name: 'spark', picture: spark }],
  animations: {
    '*': shine('yellow'),
    ...Object.fromEntries(names.flatMap(name => [name, `${name}2`].map(animation => [animation, shine(name)]))),
    ...Object.fromEntries(Array.from({ length: 21 }, (_, quality) => [`pinzhi_${quality}`, shine(colorOf(quality))])),
  },
});
