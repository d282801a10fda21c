import { NotSketchable } from './Sketch';

export type Attributes = Readonly<Record<string, string | undefined>>;

export interface Tag {
  readonly name: string;
  readonly attributes: Attributes;
  readonly children: Tag[];
}

const TAG = /\s*<(\/?)(\w+)((?:\s+[\w:-]+="[^"<&]*")*)\s*(\/?)>/gy;
const ATTRIBUTE = /([\w:-]+)="([^"]*)"/g;

/** The outermost tag of a document that holds nothing but tags. */
export function readTags(document: string): Tag {
  const whole: Tag = { name: '', attributes: {}, children: [] };
  const open = [whole];
  let length = 0;
  for (const [text, isEnd, name, attributes, isEmpty] of document.matchAll(TAG)) {
    length += text.length;
    if (isEnd) {
      if (open.pop()?.name !== name) throw new NotSketchable(`a stray end of ${name}`);
      continue;
    }
    const tag = { name, attributes: readAttributes(attributes), children: [] };
    open.at(-1)!.children.push(tag);
    if (!isEmpty) open.push(tag);
  }
  const isWhole = open.length === 1 && whole.children.length === 1 && length === document.trimEnd().length;
  if (!isWhole) throw new NotSketchable(`what follows character ${length}`);
  return whole.children[0];
}

function readAttributes(text: string): Attributes {
  const attributes: Record<string, string> = {};
  for (const [, name, value] of text.matchAll(ATTRIBUTE)) {
    if (name in attributes) throw new NotSketchable(`a second ${name}`);
    attributes[name] = value;
  }
  return attributes;
}

/** Throws if a tag has other attributes than these. None may be ignored, or the picture would be wrong. */
export function allowOnly({ name, attributes }: Tag, ...known: readonly (readonly string[])[]): void {
  const other = Object.keys(attributes).find(key => key !== 'id' && !known.some(names => names.includes(key)));
  if (other) throw new NotSketchable(`${other} of ${name}`);
}

/** A number without a unit. It must be there unless there is a `fallback`. */
export function numberOf(text: string | undefined, fallback?: number): number {
  const value = text === undefined ? fallback : Number(text || Number.NaN);
  if (value === undefined || !Number.isFinite(value)) throw new NotSketchable(`the number "${text}"`);
  return value;
}

export const numbersOf = (text: string): number[] =>
  text
    .trim()
    .split(/[\s,]+/)
    .map(one => numberOf(one));

/** One of some words; the first where none is given. */
export function wordOf<const Word extends string>(text: string | undefined, words: readonly Word[]): Word {
  const word = text === undefined ? words[0] : words.find(one => one === text);
  if (!word) throw new NotSketchable(`the word "${text}"`);
  return word;
}
