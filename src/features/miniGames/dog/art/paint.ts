import { css, path } from '#art/svg';

const OUTLINE = 0x4a3526;

/** A filled outline with the dark edge that sets all pieces off from the landscape. */
export const solid = (d: string, fill: number, edge = 3): string =>
  path(d, `fill="${css(fill)}" stroke="${css(OUTLINE)}" stroke-width="${edge}" stroke-linejoin="round"`);

export const ink = (d: string, width = 2, color = OUTLINE): string =>
  path(d, `fill="none" stroke="${css(color)}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"`);
