import { parseColor } from '../../scene/geometry';
import { withoutEscapes } from './escapes';
import type { Span, TextStyle } from './TextStyle';

/** An inline picture as it is written: sizes that are not given follow the text. */
export interface ImageTag {
  readonly path: string;
  readonly width: number | undefined;
  readonly height: number | undefined;
  readonly lift: number;
}

type Attributes = ReadonlyMap<string, string>;

/** "<color=#ff0000>", "</color>", "<img src='icon' height = 20/>" */
const TAG = /<(\/?)([a-z]+)((?:(?:\s+[a-z]+)?\s*=\s*(?:'[^']*'|"[^"]*"|(?:[^\s'"<>/]|\/(?!>))+))*)\s*\/?>/gi;
const ATTRIBUTE = /([a-z]*)\s*=\s*(?:'([^']*)'|"([^"]*)"|([^\s'"]+))/gi;
const ENTITY = /&(lt|gt|amp|quot|apos);/g;
const ENTITIES: Readonly<Record<string, string>> = { lt: '<', gt: '>', amp: '&', quot: '"', apos: "'" };

/** What each tag does to the style of the text in it. The value of "<size=24>" has an empty name. */
const STYLES = new Map<string, (attributes: Attributes, style: TextStyle) => Partial<TextStyle>>([
  [
    'color',
    (attributes, style) => {
      const text = attributes.get('') ?? '';
      return { color: parseColor(text, style.color), opacity: opacityOf(text) };
    },
  ],
  ['size', (attributes, style) => ({ size: numberOf(attributes, '') || style.size })],
  [
    'outline',
    (attributes, style) => {
      const text = attributes.get('color') ?? '';
      return {
        outlineColor: parseColor(text, style.outlineColor),
        outlineOpacity: opacityOf(text),
        outlineWidth: numberOf(attributes, 'width') ?? 1,
      };
    },
  ],
  ['b', () => ({ bold: true })],
  ['i', () => ({ italic: true })],
  ['u', () => ({ underline: true })],
  ['on', attributes => ({ link: { name: attributes.get('click') ?? '', value: attributes.get('param') ?? '' } })],
]);

/** "#343450FF": the last two digits say how opaque the colour is. */
function opacityOf(color: string): number {
  const digits = /^#?[0-9a-f]{6}([0-9a-f]{2})$/i.exec(color)?.[1];
  return digits ? Number.parseInt(digits, 16) / 255 : 1;
}

function numberOf(attributes: Attributes, name: string): number | undefined {
  const value = Number.parseFloat(attributes.get(name) ?? '');
  return Number.isNaN(value) ? undefined : value;
}

const attributesOf = (text: string): Attributes =>
  new Map(
    Array.from(text.matchAll(ATTRIBUTE), ([, name, ...values]) => [name.toLowerCase(), values.find(Boolean) ?? '']),
  );

const withoutEntities = (text: string) => text.replace(ENTITY, (_, name: string) => ENTITIES[name]);

/** Cuts a marked-up text into spans. Unknown tags are text; a closing tag ends the innermost open one of its name. */
export function parseMarkup(text: string, base: TextStyle, inline: (tag: ImageTag, style: TextStyle) => Span): Span[] {
  const spans: Span[] = [];
  const open: { name: string; changes: Partial<TextStyle> }[] = [];
  let style = base;
  let rest = 0;
  const add = (part: string) => {
    if (part) spans.push({ text: withoutEscapes(withoutEntities(part)), style });
  };
  for (const match of text.matchAll(TAG)) {
    const name = match[2].toLowerCase();
    const change = STYLES.get(name);
    if (!change && name !== 'img' && name !== 'br') continue;
    add(text.slice(rest, match.index));
    rest = match.index + match[0].length;
    const attributes = attributesOf(match[3]);
    if (!change) {
      if (name === 'br') add('\n');
      else spans.push(inline(imageTag(attributes), style));
    } else if (match[1]) {
      const index = open.findLastIndex(one => one.name === name);
      if (index >= 0) open.splice(index, 1);
      style = Object.assign({}, base, ...open.map(one => one.changes));
    } else {
      const changes = change(attributes, style);
      open.push({ name, changes });
      style = { ...style, ...changes };
    }
  }
  add(text.slice(rest));
  return spans;
}

const imageTag = (attributes: Attributes): ImageTag => ({
  path: attributes.get('src') ?? '',
  width: numberOf(attributes, 'width'),
  height: numberOf(attributes, 'height'),
  lift: numberOf(attributes, 'offset') ?? 0,
});
