import { NotSketchable } from './Sketch';
import { type Attributes, numberOf, type Tag } from './tags';

interface Figure {
  readonly attributes: readonly string[];
  /** Empty for a figure without a size. */
  path(attributes: Attributes): string;
}

/** Begins on the right and runs clockwise, as dashes expect. */
function oval({ cx, cy }: Attributes, rx: number, ry: number): string {
  if (rx <= 0 || ry <= 0) return '';
  const [x, y] = [numberOf(cx, 0), numberOf(cy, 0)];
  const arc = `A${rx} ${ry} 0 0 1`;
  return `M${x + rx} ${y}${arc} ${x} ${y + ry}${arc} ${x - rx} ${y}${arc} ${x} ${y - ry}${arc} ${x + rx} ${y}z`;
}

function rectangle(attributes: Attributes): string {
  const [x, y, width, height] = ['x', 'y', 'width', 'height'].map(name => numberOf(attributes[name], 0));
  if (width <= 0 || height <= 0) return '';
  const rx = Math.min(numberOf(attributes.rx ?? attributes.ry, 0), width / 2);
  const ry = Math.min(numberOf(attributes.ry ?? attributes.rx, 0), height / 2);
  if (rx <= 0 || ry <= 0) return `M${x} ${y}h${width}v${height}H${x}z`;
  const corner = (right: number, down: number) => `a${rx} ${ry} 0 0 1 ${right * rx} ${down * ry}`;
  const [across, down] = [width - 2 * rx, height - 2 * ry];
  return `M${x + rx} ${y}h${across}${corner(1, 1)}v${down}${corner(-1, 1)}h${-across}${corner(-1, -1)}v${-down}${corner(1, -1)}z`;
}

const figures: Readonly<Record<string, Figure>> = {
  path: { attributes: ['d'], path: ({ d = '' }) => d },
  circle: { attributes: ['cx', 'cy', 'r'], path: all => oval(all, numberOf(all.r), numberOf(all.r)) },
  ellipse: { attributes: ['cx', 'cy', 'rx', 'ry'], path: all => oval(all, numberOf(all.rx), numberOf(all.ry)) },
  rect: { attributes: ['x', 'y', 'width', 'height', 'rx', 'ry'], path: rectangle },
};

export function figureOf({ name, children }: Tag): Figure {
  if (!Object.hasOwn(figures, name) || children.length > 0) throw new NotSketchable(`the tag ${name}`);
  return figures[name];
}
