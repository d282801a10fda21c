/*
 * Paints a person by joining strings of SVG from back to front, so the order of the sums is the
 * order of the layers. `personDefs` supplies the gradients that the other parts refer to by id;
 * `portrait` doesn't include it, so the caller must put both into one document. A missing path
 * yields an empty string.
 */
import { linear, mix, path, radial } from '../svg';
import type { Shades } from '../theme';
import { beards, blush, brows, closedEyes, ears, eyeKinds, eyes, faceShape, marks, mouths, nose, vows } from './face';
import { type HairStyle, hairStyles } from './hair';
import { clothDefs, dressed, neck } from './robe';
import type { Person } from './traits';

/** The colours that all parts of a person are painted with. */
export const personDefs = ({ hair, gem, cloth }: Person): string =>
  `<defs>${linear('skin', [0xfef3e8, 0xfae3d0, 0xecc4a8], 'x2="1" y2="1"')}` +
  linear('hair', [hair.light, hair.base, hair.deep], 'x2=".1" y2="1"') +
  linear('metal', [0xfbe7b4, 0xe0aa4c, 0xa86f24]) +
  linear('sash', [mix(cloth[1].base, cloth[1].light, 0.3), cloth[1].base, cloth[1].deep]) +
  radial('gem', [gem.light, gem.base, gem.deep], 'cx=".4" cy=".35"') +
  `${clothDefs(cloth)}</defs>`;

/**
 * Compares the colour as one number, so the red byte weighs most: 0x8f0000 counts as pale,
 * 0x10ffff does not.
 */
const isPale = ({ base }: Shades): boolean => base > 0x888888;

/**
 * Pale hair gets a softer grey edge in place of near black.
 */
const tress = (d: string | undefined, hair: Shades): string =>
  d ? path(d, `fill="url(#hair)" stroke="${isPale(hair) ? '#6d757d' : '#101216'}" stroke-width=".8"`) : '';

const shine = (d: string | undefined, hair: Shades): string =>
  d
    ? path(
        d,
        `fill="none" stroke="${isPale(hair) ? '#8f98a1' : '#a9b0bd'}" stroke-width=".9" stroke-linecap="round" opacity=".5"`,
      )
    : '';

/**
 * The return type widens the entry, so that optional fields can be read.
 */
const styleOf = ({ style }: Person): HairStyle => hairStyles[style];

/**
 * Kept apart from `head` because neck and clothes are painted between the two.
 */
export const backHair = (person: Person): string => tress(styleOf(person).back, person.hair);

/** Face, hair and what is worn in it, in a square of 200. */
export function head(person: Person): string {
  // Shaven styles have no `front`, so ears and scars stay uncovered.
  const { front, strands, pins = '', isShaven } = styleOf(person);
  return (
    (isShaven ? ears : '') +
    faceShape(person.face) +
    (isShaven ? vows : '') +
    (person.isWoman ? blush : '') +
    (person.eyes === 'closed' ? closedEyes : eyes(eyeKinds[person.eyes], person.iris)) +
    path(brows[person.brow], `fill="${person.brow === 'long' ? '#8d9399' : '#2a2122'}"`) +
    nose +
    mouths[person.mouth] +
    marks[person.mark] +
    beards[person.beard] +
    tress(front, person.hair) +
    shine(strands, person.hair) +
    pins
  );
}

/** The whole upper body: the head in the square of 200, the rest below it down to 380. */
export const portrait = (person: Person): string =>
  backHair(person) + neck + dressed(person.camp, person.isWoman) + head(person);
