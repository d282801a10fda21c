import { path, radial } from '../svg';
import type { Shades } from '../theme';
import { along, around, closed, open, written } from './outline';
import type { Part } from './Pen';

// What a figure is drawn with. `outline` and `line` are written as `outline.ts` tells.

const LINE = '#2a1f26';
const GOLD_EDGE = '#e9bf5e';
const EVERYWHERE = 'M-4000-4000H4000V4000H-4000z';

const pen = (color: string, width: number, opacity = 1): string =>
  `fill="none" stroke="${color}" stroke-width="${Math.round(width * 10) / 10}" stroke-linecap="round" stroke-linejoin="round"` +
  (opacity < 1 ? ` stroke-opacity="${opacity}"` : '');

export const all =
  (...parts: readonly Part[]): Part =>
  pen =>
    parts.map(draw => draw(pen)).join('');

/** Only in an illustration. */
export const fine =
  (...parts: readonly Part[]): Part =>
  pen =>
    pen.isBold ? '' : all(...parts)(pen);

interface Place {
  readonly turn?: number;
  readonly scale?: number;
  /** Looks the other way. */
  readonly isMirrored?: boolean;
}

/** Parts in a space of their own, whose (0, 0) lies at a place. Degrees turn clockwise. */
export const at =
  (x: number, y: number, { turn = 0, scale = 1, isMirrored = false }: Place, ...parts: readonly Part[]): Part =>
  pen => {
    const [cos, sin] = [Math.cos((turn * Math.PI) / 180) * scale, Math.sin((turn * Math.PI) / 180) * scale];
    const way = isMirrored ? -1 : 1;
    return pen.within({ a: cos * way, b: sin * way, c: -sin, d: cos, tx: x, ty: y }, () => all(...parts)(pen));
  };

/** Parts turned round a place, clockwise. */
export const tilted = (turn: number, x: number, y: number, ...parts: readonly Part[]): Part =>
  at(x, y, { turn }, at(-x, -y, {}, ...parts));

/** One colour without light or shadow: a lining, a hole. */
export const flat = (color: number): Shades => ({ light: color, base: color, deep: color });

/** A line of its own: stitches, whiskers, a string. */
export const line =
  (color: string, line: string, width = 2.4, opacity = 1): Part =>
  drawing => {
    const way = along(line);
    drawing.note(way, width);
    return drawing.isMeasuring ? '' : path(written(way), pen(color, width * (drawing.isBold ? 1.5 : 1), opacity));
  };

/** A line with an edge: cords, straps, thin sticks. */
export const cord = (color: string, d: string, width = 5): Part => all(line(LINE, d, width + 4), line(color, d, width));

/** A plain patch without an edge. */
export const patch =
  (color: string, outline: string, opacity = 1): Part =>
  drawing => {
    const way = around(outline);
    drawing.note(way);
    return drawing.isMeasuring
      ? ''
      : path(written(way), `fill="${color}"${opacity < 1 ? ` fill-opacity="${opacity}"` : ''}`);
  };

/** A glow that fades to all sides. */
export const glow =
  (color: number, x: number, y: number, radius: number, opacity = 0.8): Part =>
  drawing => {
    const id = `g${color.toString(16)}`;
    drawing.define(
      radial(id, [
        [color, 0.9],
        [color, 0.35],
        [color, 0],
      ]),
    );
    drawing.note(`M${x - radius} ${y - radius}L${x + radius} ${y + radius}`);
    return `<circle cx="${x}" cy="${y}" r="${radius}" fill="url(#${id})" opacity="${opacity}"/>`;
  };

export interface Look {
  /** The way that a coloured edge takes; `true` for all round. */
  readonly hem?: string | true;
  readonly hemColor?: string;
  readonly hemWidth?: number;
  /** The hard shadow: how far it reaches in from the lower right, or its own outline. */
  readonly shade?: number | string;
  readonly shadeOpacity?: number;
  /** Where light gleams. */
  readonly shine?: string;
  /** They start where cloth is pulled, and end before the hem. */
  readonly folds?: string;
  /** What lies on it, and ends at its edge. */
  readonly on?: Part;
  /** The width of its line. */
  readonly ink?: number;
  readonly line?: string;
}

/** Shadows are coloured: cold on cold things, warm on warm ones. */
const shadowOn = ({ base }: Shades): string => (((base >> 16) & 255) > (base & 255) + 24 ? '#5a2318' : '#2b1f45');

function shadow(d: string, shade: number | string, color: string, opacity: number): string {
  if (shade === 0) return '';
  const look = `fill="${color}" fill-opacity="${opacity}"`;
  if (typeof shade === 'string') return path(closed(shade), look);
  // All but the same outline, moved towards the light.
  return path(EVERYWHERE + d, `${look} fill-rule="evenodd" transform="translate(${-shade} ${-shade * 0.55})"`);
}

/** Any solid thing: its colour, then within its outline the edge, one shadow and one gleam; folds, and the line round it. */
export const form =
  (shades: Shades, outline: string, look: Look = {}): Part =>
  drawing => {
    const { hem, hemColor = GOLD_EDGE, hemWidth = 10, shade = 12, shadeOpacity = 0.28, shine, folds, on } = look;
    const { ink = 2.4, line: lineColor = LINE } = look;
    const way = around(outline);
    drawing.note(way, ink * drawing.weight);
    if (drawing.isMeasuring) return '';
    const d = written(way);
    const id = drawing.clip();
    const within =
      (on ? drawing.inside(() => on(drawing)) : '') +
      (hem ? path(hem === true ? d : open(hem), pen(hemColor, hemWidth * (drawing.isBold ? 1.4 : 1))) : '') +
      shadow(d, shade, shadowOn(shades), shadeOpacity) +
      (shine ? path(closed(shine), 'fill="#fffdf2" fill-opacity=".5"') : '');
    const fill = `fill="${drawing.ink(shades)}"`;
    const edge = `stroke="${lineColor}" stroke-width="${Math.round(ink * drawing.weight * 10) / 10}" stroke-linejoin="round"`;
    const creases = folds && !drawing.isBold ? path(open(folds), pen(LINE, 1.6, 0.6)) : '';
    if (!within && !creases) return path(d, ink > 0 ? `${fill} ${edge}` : fill);
    return (
      path(d, fill) +
      (within && `<clipPath id="${id}">${path(d, '')}</clipPath><g clip-path="url(#${id})">${within}</g>`) +
      creases +
      (ink > 0 ? path(d, `fill="none" ${edge}`) : '')
    );
  };

export type { Part };
