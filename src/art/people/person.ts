/*
 * Turns a number into the full description of a person, ready to be drawn. The cast is asked
 * first; for a number it doesn't hold, `passerBy` works out camp, sex and place in the series from
 * the digits and builds the same kind of role. `person` then lays the role over the default
 * features of the sex and swaps names and indexes for real colours and cloth. The number is the
 * only input.
 */
import { ECampType } from '#enums';
import { pick } from '../chance';
import { materials } from '../emboss';
import { cast, type Role } from './cast';
import { type HairName, type HairStyle, hairStyles } from './hair';
import { wardrobe } from './robe';
import { type Features, type HairColor, hairColors, type Person, type Weapon } from './traits';

/** How the women and the men of a camp wear their hair, and what they fight with. */
interface Fashion {
  readonly women: readonly HairName[];
  /**
   * A name may stand twice to come up more often, as `shaven` does. These lists are far shorter
   * than the 50 places of a series, so `pick` must accept an index beyond the end.
   */
  readonly men: readonly HairName[];
  readonly weapons: readonly Weapon[];
}

/**
 * Shared by three camps. The declared type keeps it a pair; without it the array would widen to
 * plain strings.
 */
const jian: Weapon = ['jian', 'silver'];

/**
 * The key type lets any number through without a compile error, so check against `camps` before
 * looking one up.
 */
const fashions: Readonly<Record<number, Fashion>> = {
  [ECampType.NONE]: {
    women: ['fox', 'loose', 'tail'],
    men: ['horned', 'warrior', 'ribbon'],
    weapons: [
      ['scythe', 'violet'],
      ['trident', 'ink'],
      ['mace', 'ink'],
    ],
  },
  [ECampType.WARRIOR]: {
    women: ['tail', 'plait', 'rings'],
    men: ['warrior', 'helmet', 'ribbon'],
    weapons: [
      ['halberd', 'silver'],
      ['broadsword', 'silver'],
      ['glaive', 'silver'],
      ['hammer', 'gold'],
      ['axe', 'silver'],
    ],
  },
  [ECampType.ZEN]: {
    women: ['veil', 'loose', 'cloud'],
    men: ['shaven', 'elder', 'shaven'],
    weapons: [
      ['staff', 'wood'],
      ['pole', 'gold'],
    ],
  },
  [ECampType.TAOISM]: {
    women: ['cloud', 'loops', 'tail'],
    men: ['crown', 'elder', 'ribbon'],
    weapons: [jian, ['fan', 'jade']],
  },
  [ECampType.CONFUCIANIST]: {
    women: ['plait', 'rings', 'cloud'],
    men: ['scholar', 'ribbon', 'crown'],
    weapons: [['brush', 'wood'], ['flute', 'jade'], jian],
  },
  [ECampType.FAIRY]: {
    women: ['loops', 'loose', 'fox', 'cloud'],
    men: ['ribbon', 'crown', 'horned'],
    weapons: [
      ['spiritSword', 'azure'],
      ['lute', 'wood'],
      ['ruyi', 'jade'],
    ],
  },
  [ECampType.EMPEROR]: {
    women: ['phoenix', 'cloud', 'loops'],
    men: ['emperor', 'crown', 'helmet'],
    weapons: [['longSword', 'gold'], ['trident', 'gold'], jian],
  },
};

/**
 * Object keys are strings; without `Number` the test with `includes` would not find a camp.
 */
const camps = Object.keys(fashions).map(Number);
/**
 * Ink fills three of the seven places. White is left out because it comes with the style.
 */
const colors: readonly HairColor[] = ['ink', 'ink', 'brown', 'blue', 'ink', 'red', 'violet'];
const gems = [materials.cinnabar, materials.jade, materials.azure, materials.violet];
const irises = ['#4a3a3a', '#3f5a63', '#5a4550', '#4c5a3c', '#6b4a28'];

/**
 * The number of a character's pictures: its camp, its sex, and which one of them it is (0 to 49). Any other number
 * gives a character, too.
 */
export const personId = (camp: ECampType, sex: 'man' | 'woman', index: number): number =>
  camp * 100 + index * 2 + (sex === 'man' ? 1 : 0);

/**
 * Gets half of the whole number, camp included: for 506 that is 253, not 3.
 */
const womanly = (index: number): Features => ({
  face: 'slim',
  eyes: pick(['gentle', 'clever', 'gentle', 'calm'], index),
  brow: 'willow',
  mouth: pick(['lips', 'smile'], index),
  beard: 'none',
  mark: pick(['flower', 'none', 'drop', 'flame'], index),
});

/**
 * `none` fills three of five beards and three of six marks, which keeps both uncommon.
 */
const manly = (index: number): Features => ({
  face: 'firm',
  eyes: pick(['calm', 'clever', 'fierce'], index),
  brow: 'sword',
  mouth: pick(['firm', 'wry', 'smile'], index),
  beard: pick(['none', 'none', 'goatee', 'none', 'full'], index),
  mark: pick(['none', 'none', 'scar', 'none', 'flame', 'eye'], index),
});

/**
 * What the hair demands of the face. An empty object leaves the defaults alone, and a shaven man
 * keeps the beard picked for him.
 */
const ofStyle = ({ isOld, isShaven }: HairStyle): Partial<Features> => {
  if (isOld) return { face: 'broad', brow: 'long', beard: 'long' };
  return isShaven ? { face: 'broad', brow: 'thick', eyes: 'closed' } : {};
};

/** Neighbouring numbers differ in hair first, then in cloth and colours, so that no two of a camp look alike. */
function passerBy(id: number): Role {
  // An unknown hundred falls back to some camp. Halving the number there sends both sexes of a
  // pair to the same one.
  const camp = camps.includes(Math.floor(id / 100)) ? Math.floor(id / 100) : pick(camps, id >> 1);
  const { women, men, weapons } = fashions[camp];
  const isWoman = id % 2 === 0;
  // Undoes `personId`: 507 leaves 7, which gives index 3 and, being odd, a man.
  const index = Math.floor((id % 100) / 2);
  // The length also shifts the cloth: with three styles index 2 takes cloth 2, but index 3 takes 3
  // + 1 = 4.
  const names = isWoman ? women : men;
  const style = pick(names, index);
  const { isWhite }: HairStyle = hairStyles[style];
  return {
    camp,
    isWoman,
    style,
    hair: isWhite ? 'white' : pick(colors, index + camp),
    cloth: index + Math.floor(index / names.length),
    weapon: pick(weapons, index),
    features: ofStyle(hairStyles[style]),
  };
}

/**
 * The order of the spreads matters: `features` comes second so that it wins over the defaults.
 */
export function person(id: number): Person {
  const { camp, isWoman, style, hair, cloth, weapon, features } = cast.get(id) ?? passerBy(id);
  return {
    ...(isWoman ? womanly(id >> 1) : manly(id >> 1)),
    ...features,
    camp,
    isWoman,
    style,
    hair: hairColors[hair],
    iris: pick(irises, id >> 1),
    cloth: pick(wardrobe(camp), cloth),
    gem: pick(gems, (id >> 1) + cloth),
    weapon,
  };
}
