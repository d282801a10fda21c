import { clamp, combine, type Matrix, type Size } from '../scene/geometry';
import { figureOf } from './figures';
import { colorOf, gradientOver, isWhite } from './inks';
import { type Ink, type Mark, NotSketchable, type Outline, type Pen, type Sketch } from './Sketch';
import { type Attributes, allowOnly, numberOf, numbersOf, readTags, type Tag, wordOf } from './tags';
import { placing, transformed, viewing } from './transforms';

/** Attributes that a tag passes on to the tags in it. */
const STYLE = [
  ...['fill', 'fill-opacity', 'fill-rule', 'paint-order'],
  ...['stroke', 'stroke-opacity', 'stroke-width', 'stroke-linecap', 'stroke-linejoin', 'stroke-dasharray'],
];
const EFFECTS = ['transform', 'opacity', 'clip-path', 'mask', 'filter'];
const DOCUMENT = ['xmlns', 'width', 'height', 'viewBox', 'preserveAspectRatio'];
/** Tags that are drawn only where others refer to them. */
const DEFINITIONS = ['defs', 'linearGradient', 'radialGradient', 'clipPath', 'mask', 'filter'];
const WHITE: Ink = { kind: 'plain', color: '#fff' };
const EVERYWHERE = 'M-5000-5000H5000V5000H-5000z';

/** The coordinates and the style that hold within a tag. */
interface Scope {
  readonly matrix: Matrix;
  /** Only the names in `STYLE` are read from it. */
  readonly style: Attributes;
  /** The size of the nearest document in its own units. */
  readonly view: Size;
}

/**
 * Reads an SVG document as a sketch of this size in pixels. It knows paths, circles, ellipses, rectangles, gradients,
 * groups, clips, white masks and plain blurs: all that our drawings use, except for lettering. For anything else it
 * throws `NotSketchable`.
 */
export function readSketch(svg: string, pixels: Size): Sketch {
  const root = readTags(svg);
  allowOnly(root, DOCUMENT);
  const size = sizeOf(root);
  const matrix = placing(0, 0, pixels.width / size.width, pixels.height / size.height);
  return new Reader(root).all(root.children, within(root, size, { matrix, style: {}, view: size }));
}

const sizeOf = ({ attributes }: Tag, room?: Size): Size => ({
  width: numberOf(attributes.width, room?.width),
  height: numberOf(attributes.height, room?.height),
});
const opacityOf = (text: string | undefined) => clamp(numberOf(text, 1), 0, 1);

function within({ attributes }: Tag, size: Size, { matrix, style }: Scope): Scope {
  const [, , width = size.width, height = size.height] = attributes.viewBox ? numbersOf(attributes.viewBox) : [];
  return { matrix: combine(matrix, viewing(attributes, size)), style, view: { width, height } };
}

class Reader {
  private readonly named = new Map<string, Tag>();

  constructor(root: Tag) {
    this.note(root);
  }

  all(tags: readonly Tag[], scope: Scope): Sketch {
    return tags.flatMap(tag => (DEFINITIONS.includes(tag.name) ? [] : this.one(tag, scope)));
  }

  private one(tag: Tag, outer: Scope): Sketch {
    const { transform, filter, mask, opacity, 'clip-path': clip } = tag.attributes;
    const matrix = transformed(outer.matrix, transform);
    const scope = { ...outer, matrix, style: { ...outer.style, ...tag.attributes } };
    let steps = this.content(tag, scope);
    if (filter) steps = [{ steps, opacity: 1, blur: this.blur(filter, matrix) }];
    if (mask) steps = [{ steps, opacity: 1, mask: this.mask(mask, scope) }];
    if (clip) steps = cut(steps, this.clip(clip), matrix);
    return faded(steps, opacityOf(opacity));
  }

  private content(tag: Tag, scope: Scope): Sketch {
    if (tag.name === 'svg') return this.inset(tag, scope);
    if (tag.name === 'g') {
      allowOnly(tag, STYLE, EFFECTS);
      return this.all(tag.children, scope);
    }
    const { matrix, style } = scope;
    const figure = figureOf(tag);
    allowOnly(tag, STYLE, EFFECTS, figure.attributes);
    const rule = wordOf(style['fill-rule'], ['nonzero', 'evenodd']);
    const outline = { path: figure.path(tag.attributes), matrix, rule };
    const marks = [...this.filling(outline, scope), ...this.stroke(outline, scope)];
    return wordOf(style['paint-order'], ['normal', 'stroke']) === 'stroke' ? marks.reverse() : marks;
  }

  /** A document within the document is cut to its size. */
  private inset(tag: Tag, outer: Scope): Sketch {
    allowOnly(tag, DOCUMENT, STYLE, ['x', 'y', 'opacity']);
    const size = sizeOf(tag, outer.view);
    const matrix = combine(outer.matrix, placing(numberOf(tag.attributes.x, 0), numberOf(tag.attributes.y, 0)));
    const steps = this.all(tag.children, within(tag, size, { ...outer, matrix }));
    return cut(steps, `M0 0H${size.width}V${size.height}H0z`, matrix);
  }

  private filling(outline: Outline, { style, view }: Scope): Mark[] {
    const ink = this.ink(style.fill ?? '#000', outline, view);
    return ink ? [{ outline, ink, opacity: opacityOf(style['fill-opacity']) }] : [];
  }

  private stroke(outline: Outline, { style, view }: Scope): Sketch {
    const ink = this.ink(style.stroke ?? 'none', outline, view);
    if (!ink) return [];
    const pen = penOf(style);
    if (pen.width <= 0) return [];
    const opacity = opacityOf(style['stroke-opacity']);
    if (ink.kind !== 'radial') return [{ outline, ink, opacity, pen }];
    // A line in a round gradient: stretching the gradient would stretch the pen, too. So the gradient is drawn
    // everywhere, with the line as its mask.
    const line: Mark = { outline, ink: WHITE, opacity: 1, pen };
    return [{ steps: [{ outline: { ...outline, path: EVERYWHERE }, ink, opacity: 1 }], opacity, mask: [line] }];
  }

  private ink(text: string, { path }: Outline, view: Size): Ink | undefined {
    if (text === 'none') return undefined;
    return text.startsWith('url') ? gradientOver(path, this.find(text), view) : { kind: 'plain', color: colorOf(text) };
  }

  /** The standard deviation of a blur, in pixels. Unlike a browser's, the blur is not cut off at its filter's edge. */
  private blur(address: string, { a, b, c, d }: Matrix): number {
    const tag = this.onlyTagOf(address, 'filter');
    if (tag.name !== 'feGaussianBlur') throw new NotSketchable(`the filter ${tag.name}`);
    allowOnly(this.find(address), ['filterUnits', 'x', 'y', 'width', 'height']);
    allowOnly(tag, ['stdDeviation']);
    return numberOf(tag.attributes.stdDeviation) * Math.sqrt(Math.abs(a * d - b * c));
  }

  private mask(address: string, scope: Scope): Sketch {
    allowOnly(this.find(address));
    const steps = this.one(this.onlyTagOf(address, 'mask'), { ...scope, style: {} });
    if (!areWhite(steps)) throw new NotSketchable(`the mask ${address}`);
    return steps;
  }

  private clip(address: string): string {
    const tag = this.onlyTagOf(address, 'clipPath');
    const figure = figureOf(tag);
    allowOnly(this.find(address));
    allowOnly(tag, figure.attributes);
    return figure.path(tag.attributes);
  }

  private onlyTagOf(address: string, kind: string): Tag {
    const { name, children } = this.find(address);
    if (name !== kind || children.length !== 1) throw new NotSketchable(`the ${kind} ${address}`);
    return children[0];
  }

  /** Of two tags with one name the first counts. */
  private note(tag: Tag): void {
    const address = `url(#${tag.attributes.id})`;
    if (tag.attributes.id && !this.named.has(address)) this.named.set(address, tag);
    for (const child of tag.children) this.note(child);
  }

  private find(address: string): Tag {
    const tag = this.named.get(address);
    if (!tag) throw new NotSketchable(`the address ${address}`);
    return tag;
  }
}

function penOf(style: Attributes): Pen {
  const { 'stroke-dasharray': dashes = 'none' } = style;
  return {
    width: numberOf(style['stroke-width'], 1),
    cap: wordOf(style['stroke-linecap'], ['butt', 'round', 'square']),
    join: wordOf(style['stroke-linejoin'], ['miter', 'round', 'bevel']),
    dashes: dashes === 'none' ? [] : numbersOf(dashes),
  };
}

const areWhite = (steps: Sketch): boolean =>
  steps.every(step => ('ink' in step ? isWhite(step.ink) : areWhite(step.steps)));

const cut = (steps: Sketch, path: string, matrix: Matrix): Sketch => [
  { steps, opacity: 1, mask: [{ outline: { path, matrix, rule: 'nonzero' }, ink: WHITE, opacity: 1 }] },
];

/** Several steps fade as one, or the lower would shine through the upper. */
function faded(steps: Sketch, opacity: number): Sketch {
  if (opacity === 1) return steps;
  return steps.length > 1 ? [{ steps, opacity }] : steps.map(step => ({ ...step, opacity: step.opacity * opacity }));
}
