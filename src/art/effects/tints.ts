import { type Shades, shades } from '../theme';

/** The colours of light: a pale core, the colour, and an edge of ink that holds it on a bright ground. */
export const tints = {
  steel: shades(0xffffff, 0xa9cbe6, 0x2c4663),
  blood: shades(0xffd9cf, 0xe8322e, 0x650b14),
  fire: shades(0xfff2a8, 0xff8420, 0x9c1f0c),
  gold: shades(0xfffbdc, 0xffc632, 0x94560a),
  jade: shades(0xeafff0, 0x3fd596, 0x0d5c48),
  leaf: shades(0xf6ffcf, 0x97d13c, 0x2f5a14),
  ice: shades(0xffffff, 0x7fdcff, 0x1d62a8),
  water: shades(0xdff6ff, 0x3a9be8, 0x123a7c),
  thunder: shades(0xfdf2ff, 0xb87bff, 0x3d1a8c),
  venom: shades(0xe4ff9a, 0x7fbf2a, 0x46195e),
  rose: shades(0xfff4f6, 0xff92b6, 0x9c2455),
  earth: shades(0xf6e2b8, 0xb5854a, 0x48290f),
  ink: shades(0xb9c4d0, 0x2b303c, 0x0b0c12),
  shadow: shades(0xe2c8ff, 0x6a3fa0, 0x1c0c30),
} satisfies Record<string, Shades>;

export type Tint = keyof typeof tints;

/** The haze round a shape. That of ink is pale, or it would be lost on a darkened field. */
export const hazeOf = (shades: Shades): number => (shades === tints.ink ? shades.light : shades.base);
