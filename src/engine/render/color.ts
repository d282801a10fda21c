import type { Color } from '../scene/geometry';

/** A colour as the GPU reads it, 0xAABBGGRR; the opacity goes from 0 to 1. */
export const packColor = (color: Color, opacity = 1) =>
  Math.round(Math.min(Math.max(opacity, 0), 1) * 255) * 0x1000000 +
  ((color & 0xff) << 16) +
  (color & 0xff00) +
  ((color >> 16) & 0xff);
