import { linear, mix } from '../svg';
import { color, type Shades } from '../theme';

/** Cloth that shines along its upper edge: the gradient "s". */
export const silk = ({ light, base, deep }: Shades): string =>
  linear('s', [mix(base, light, 0.35), base, mix(base, deep, 0.6)]);

export const cinnabar: Shades = { light: color.cinnabarLight, base: color.cinnabar, deep: color.cinnabarDeep };
export const night: Shades = { light: 0x5b747c, base: color.night, deep: color.nightDeep };
