import type { Drawing } from '#engine';
import { pick } from '../chance';
import { emboss, type Material, materials } from '../emboss';
import { css, document, mix } from '../svg';
import { lettering } from '../text';
import { itemKinds, kinds, type Look } from './itemKinds';

/** Pictures of a fixed number: spirit bodies, which rise in colour with their grade, and items that go by their id. */
const numbered: Readonly<Record<number, Look>> = {
  116: ['soul', 'azure'],
  117: ['soul', 'violet'],
  118: ['soul', 'gold'],
  119: ['soul', 'cinnabar'],
  30077: ['orb', 'cinnabar'],
  30103: ['incense', 'jade'],
  30104: ['incense', 'rose'],
  30105: ['incense', 'cinnabar'],
  70100: ['sprout', 'jade'],
};

const materialNames = Object.keys(materials) as Material[];

/** All that the things of a kind can look like: first as they are listed, then in the other colours. */
function looksOf(list: readonly Look[]): readonly Look[] {
  const looks = new Map(list.map(look => [look.join(), look]));
  for (let shift = 1; shift < materialNames.length; shift++) {
    for (const [glyph, material, ...sign] of list) {
      // Three steps on lies a colour that is quite another one.
      const other = pick(materialNames, materialNames.indexOf(material) + shift * 3);
      looks.set([glyph, other, ...sign].join(), [glyph, other, ...sign]);
    }
  }
  return [...looks.values()];
}

const looks = itemKinds.map(kind => looksOf(kinds[kind]));

/** Several things in one drawing each need an `id` of their own. */
export const thing = ([glyph, material, sign]: Look, id?: string): string => {
  const shades = materials[material];
  const place = glyph === 'plaque' ? { x: 50, y: 54, size: 42 } : { x: 56, y: 52, size: 30 };
  return (
    emboss(glyph, shades, id) +
    (sign ? lettering(sign, { ...place, fill: css(shades.light), edge: css(mix(shades.deep, 0, 0.5)) }) : '')
  );
};

/** Where the looks of a kind are used up, a light, a ring or a cloud behind the thing tells it apart. */
const settings = [
  '',
  '<circle cx="50" cy="50" r="46" fill="#fff4cf" fill-opacity=".5"/>',
  '<circle cx="50" cy="50" r="46" fill="none" stroke="#f3dca2" stroke-width="4" stroke-dasharray="14 6"/>',
  '<path d="M2 84c8-12 20-10 24-4 4-10 20-10 24 0 6-8 20-8 24 0 8-6 18-4 24 4v8H2z" fill="#fff" fill-opacity=".75"/>',
  '<path d="M50 2l10 32 34-8-22 24 22 24-34-8-10 32-10-32-34 8 22-24L6 26l34 8z" fill="#fff1b8" fill-opacity=".6"/>',
  '<path d="M4 4h92v92H4z" fill="none" stroke="#d9b36a" stroke-width="3" transform="rotate(45 50 50) scale(.74) translate(17 17)"/>',
];

/** With room for the frame. */
export const framed = (body: string): Drawing =>
  document(100, 100, `<g transform="translate(8 8) scale(.84)">${body}</g>`);

export function itemDrawing(display: number): Drawing {
  if (display in numbered) return framed(thing(numbered[display]));
  const group = Math.floor(display / 100) + looks.length - 1;
  const list = pick(looks, group);
  const which = display % 100;
  const round = Math.floor(group / looks.length) - 1 + Math.floor(which / list.length);
  return framed(pick(settings, Math.max(round, 0)) + thing(pick(list, which)));
}
