/*
 * Derives everything about a person from an image number and a camp by arithmetic alone, with
 * nothing random. The number is split into sex, place and round, and the kind is picked first
 * because its age decides which rows of faces and which hair apply. The other traits are then
 * picked with counters that move at different speeds, so that they do not repeat together.
 * passerBy draws the result, and the tests hold the distances between neighbours.
 */
import { ECampType } from '#enums';
import { pick } from '../chance';
import { type FaceLook, skins } from '../ink/face';
import { type Shades, shades } from '../theme';
import type { StyleName } from './hair';
import { type Age, type Kind, kindsOf } from './kinds';
import type { ThingName } from './things';

const ink = shades(0x5a5a68, 0x2c2b38, 0x15141d);
const brown = shades(0x9a7258, 0x53382a, 0x2a1a14);
const auburn = shades(0xb87a58, 0x783c28, 0x3c1a12);
const night = shades(0x6c7aa0, 0x343f62, 0x191f38);
const grey = shades(0xdadde2, 0x949aa6, 0x5a606e);
const white = shades(0xffffff, 0xe2e4e8, 0xa6abb6);

/** Everything that tells one passer-by from the next. */
export interface Traits {
  readonly kind: Kind;
  readonly isWoman: boolean;
  readonly face: FaceLook;
  readonly hair: Shades;
  readonly style: StyleName;
  readonly cloth: readonly [cloth: Shades, trim: Shades];
  readonly thing: ThingName;
  /** How broad, beside others. */
  readonly girth: number;
}

/**
 * Parts are optional because the rows for old and young are laid over those for women or men and
 * name just what they replace. A missing beard row means no beard.
 */
type Faces = {
  readonly [Part in 'shape' | 'eyes' | 'brows' | 'nose' | 'mouth' | 'beard' | 'age']?: readonly FaceLook[Part][];
};

// Five or seven a row: who is next in a row, or in a school, has none of them in common.
const her: Faces = {
  shape: ['heart', 'soft', 'slender', 'round', 'long'],
  eyes: ['lashed', 'kind', 'drowsy', 'round', 'sly', 'laughing', 'stern'],
  brows: ['round', 'straight', 'proud', 'worried', 'arched'],
  nose: ['small', 'button', 'soft', 'long', 'small', 'bridge', 'button'],
  mouth: ['lips', 'smile', 'pout', 'grin', 'smirk', 'thin', 'laugh'],
  age: [undefined, undefined, 'tired', undefined, 'worn'],
};
const him: Faces = {
  shape: ['slender', 'square', 'long', 'heavy', 'heart', 'gaunt', 'round'],
  eyes: ['stern', 'kind', 'fierce', 'drowsy', 'wide', 'sly', 'laughing'],
  brows: ['straight', 'heavy', 'worried', 'angry', 'arched'],
  nose: ['bridge', 'flat', 'long', 'hooked', 'soft'],
  mouth: ['wry', 'grin', 'thin', 'laugh', 'frown', 'smile', 'gritted'],
  beard: [undefined, 'goatee', undefined, 'full', undefined, 'moustache', 'drooping'],
  age: [undefined, 'tired', undefined, 'worn', undefined],
};
/**
 * There is no mouth row here, so mouths come from the rows for women or men. Beards are kept
 * apart, in oldBeards: as these rows are laid over women too, a beard row here would give one to
 * old women.
 */
const elderly: Faces = {
  shape: ['gaunt', 'soft', 'heavy', 'long', 'round'],
  eyes: ['kind', 'laughing', 'closed', 'wide', 'drowsy'],
  brows: ['bushy', 'arched', 'worried', 'round', 'straight'],
  nose: ['hooked', 'flat', 'soft', 'long', 'bridge'],
  age: ['old'],
};
/**
 * The single undefined entries are needed: they replace the beards and tired looks that boys would
 * otherwise take over from the rows for men.
 */
const young: Faces = {
  shape: ['round', 'soft', 'heart', 'round', 'square'],
  eyes: ['round', 'laughing', 'wide', 'lashed', 'kind'],
  brows: ['dots', 'round', 'worried', 'angry', 'straight'],
  nose: ['button', 'small', 'flat', 'button', 'small'],
  mouth: ['grin', 'whistle', 'shout', 'smile', 'pout'],
  beard: [undefined],
  age: [undefined],
};
const oldBeards: Faces['beard'] = ['long', undefined, 'full', 'drooping', 'moustache'];

/**
 * Three of the seven entries are empty, so many faces stay plain.
 */
const marks: readonly FaceLook['marks'][] = [[], ['mole'], [], ['freckles'], ['dot'], [], ['scar']];
const irises: readonly FaceLook['iris'][] = [
  ['#4a2f22', '#9a6a44'],
  ['#2c4454', '#6f9ab0'],
  ['#3c4a2c', '#8a9c5c'],
  ['#4a3448', '#9a7a9c'],
  ['#2e2a2c', '#6e6466'],
];
const complexions = [skins.fair, skins.tan, skins.rosy, skins.pale, skins.brown, skins.fair, skins.rosy];
/**
 * Women's girths are multiplied by 0.94 later, so the whole range runs from about 0.86 to 1.22.
 */
const girths = [1, 0.92, 1.12, 0.97, 1.22];

/**
 * How far each trait moves on from one round of the four schools to the next, and every fifth time besides. With them
 * nobody meets their double among 150 neighbours.
 */
const strides = {
  hair: [6, 2],
  shape: [1, 6],
  skin: [2, 1],
  brows: [5, 0],
  nose: [3, 0],
  mouth: [6, 0],
  beard: [2, 3],
  age: [4, 1],
} as const;

/**
 * The rows for the age are spread last, so they win over those for the sex.
 */
const facesOf = (isWoman: boolean, age: Age | undefined): Faces => {
  if (age === 'child') return { ...(isWoman ? her : him), ...young };
  if (age === 'old') return { ...(isWoman ? her : { ...him, beard: oldBeards }), ...elderly };
  return isWoman ? her : him;
};

/** The same number always gives the same person; even ones are women. */
export function traitsOf(image: number, camp: ECampType): Traits {
  const isWoman = image % 2 === 0;
  const index = image >> 1;
  // Four places make one round, one for each school. Image 30000 gives index 15000, round 3750 and
  // step 22500; the man at 30001 has the same index and round but step 22503. Eight images on, at
  // 30008, the step is 22506.
  const round = index >> 2;
  // One on with the next person, six on with the next one of a school; a man and a woman of one place differ, too.
  const step = index + 2 * round + (isWoman ? 0 : 3);
  // Adds the first stride once per round and the second once per five rounds. For the shape, with
  // strides 1 and 6, round 7 gives step + 7 + 6. The second stride shifts rows of five, which
  // would otherwise fall back into the same pattern after five rounds.
  const stepOf = (trait: keyof typeof strides) =>
    step + strides[trait][0] * round + strides[trait][1] * Math.floor(round / 5);
  // The camp shifts the outfits so that schools in the same round differ, and the extra two keep a
  // man from matching the woman of his place.
  const outfit = round + camp + (isWoman ? 0 : 2);
  const kind = pick(kindsOf[camp] ?? kindsOf[ECampType.TAOISM], round);
  const { shape, eyes, brows, nose, mouth, beard, age } = facesOf(isWoman, kind.age);
  // The assertion holds because all the sets of rows that facesOf can return have an age row.
  // 'worn' turns hair and brows grey even for people whose kind has no age.
  const aged = pick(age!, stepOf('age'));
  const isGrey = kind.age === 'old' || aged === 'worn';
  const hair =
    kind.age === 'old'
      ? pick([white, grey, white], step)
      : isGrey
        ? grey
        : pick([ink, brown, ink, auburn, night], stepOf('hair'));
  // The same hair shades go to the style and to the face. Brows get a colour of their own just for
  // grey people, and women outside the child rows have no beard row, so the beard stays undefined.
  return {
    kind,
    isWoman,
    hair,
    style: pick(isWoman ? kind.her : kind.him, round + Math.floor(round / 5)),
    cloth: pick(kind.cloths, outfit),
    thing: pick(kind.things, outfit + Math.floor(round / 5)),
    girth: pick(girths, step) * (isWoman ? 0.94 : 1),
    face: {
      shape: pick(shape!, stepOf('shape')),
      skin: pick(complexions, stepOf('skin')),
      eyes: pick(eyes!, step),
      iris: pick(irises, step),
      brows: pick(brows!, stepOf('brows')),
      browColor: isGrey ? '#8f929c' : undefined,
      nose: pick(nose!, stepOf('nose')),
      mouth: pick(mouth!, stepOf('mouth')),
      beard: beard && pick(beard, stepOf('beard')),
      hair,
      age: aged,
      marks: pick(marks, step),
      blush: isWoman || kind.age === 'child' ? 1 : 0.5,
      hasEar: true,
    },
  };
}
