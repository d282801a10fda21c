import type { Border, Drawing } from '#engine';

export const css = (color: number): string => `#${color.toString(16).padStart(6, '0')}`;

/** A colour between two others. */
export function mix(from: number, to: number, share: number): number {
  let mixed = 0;
  for (const shift of [16, 8, 0]) {
    const a = (from >> shift) & 255;
    const b = (to >> shift) & 255;
    mixed |= Math.round(a + (b - a) * share) << shift;
  }
  return mixed;
}

/**
 * A picture with a border is drawn hardly larger than its edges: where a node squeezed its middle in one direction, the
 * lines there would blur.
 */
export function document(width: number, height: number, body: string, border?: number | Border): Drawing {
  const edges = typeof border === 'number' ? { left: border, right: border, top: border, bottom: border } : border;
  return {
    width,
    height,
    svg: `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${body}</svg>`,
    border: edges,
  };
}

/** The same drawing for a place where it is always shown `scale` times as large. */
export const enlarged = ({ width, height, svg }: Drawing, scale: number): Drawing =>
  document(width * scale, height * scale, `<g transform="scale(${scale})">${svg}</g>`);

type Stop = number | readonly [color: number, opacity: number];

function stops(colors: readonly Stop[]): string {
  return colors
    .map((stop, index) => {
      const [color, opacity] = typeof stop === 'number' ? [stop, 1] : stop;
      const veil = opacity < 1 ? ` stop-opacity="${opacity}"` : '';
      return `<stop offset="${index / (colors.length - 1)}" stop-color="${css(color)}"${veil}/>`;
    })
    .join('');
}

/** A gradient from top to bottom, or across with `x2="1" y2="0"`. */
export const linear = (id: string, colors: readonly Stop[], direction = 'x2="0" y2="1"'): string =>
  `<linearGradient id="${id}" ${direction}>${stops(colors)}</linearGradient>`;

/** For what is stretched in its middle, where the traces of a gradient would grow, too. */
export const evenly = (top: number, bottom: number): number[] => {
  const middle = mix(top, bottom, 0.5);
  return [top, middle, middle, bottom];
};

export const radial = (id: string, colors: readonly Stop[], place = ''): string =>
  `<radialGradient id="${id}" ${place}>${stops(colors)}</radialGradient>`;

export const path = (d: string, attributes: string): string => `<path d="${d}" ${attributes}/>`;
