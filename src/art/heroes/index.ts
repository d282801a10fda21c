import { ECampType } from '#enums';
import { pick } from '../chance';
import type { Hero } from './Hero';

type Heroes = Readonly<Record<number, Hero>>;

const { NONE, WARRIOR, ZEN, TAOISM, CONFUCIANIST, FAIRY, EMPEROR } = ECampType;

/** The player on the maps, and whoever has no portrait. The next number is his sister. */
export const KEEPER_IMAGE = 20001;

/** Each group is loaded when one of its people is first shown. */
const groups: readonly (readonly [camp: ECampType, first: number, last: number, load: () => Promise<Heroes>])[] = [
  [WARRIOR, 1001, 1010, async () => (await import('./warriors')).warriors],
  [ZEN, 1011, 1020, async () => (await import('./monks')).monks],
  [TAOISM, 1021, 1030, async () => (await import('./taoists')).taoists],
  [CONFUCIANIST, 1031, 1040, async () => (await import('./scholars')).scholars],
  [FAIRY, 1041, 1043, async () => (await import('./fairies')).fairies],
  [EMPEROR, 1044, 1046, async () => (await import('./emperors')).emperors],
  [NONE, 2001, 2299, async () => (await import('./foes')).foes],
  [TAOISM, KEEPER_IMAGE, KEEPER_IMAGE + 1, async () => (await import('../folk/keepers')).keepers],
];

const groupOf = (image: number) => groups.find(([, first, last]) => image >= first && image <= last);

/** Passers-by come from the four schools in turn. */
export const campOf = (image: number): ECampType =>
  groupOf(image)?.[0] ?? pick([WARRIOR, ZEN, TAOISM, CONFUCIANIST], image >> 1);

/** Whoever has a drawing of their own under this number. */
export async function drawnHero(image: number): Promise<Hero | undefined> {
  const [, , , load] = groupOf(image) ?? [];
  return load && (await load())[image];
}

/** The person whose pictures have this number; there is one for each. */
export const heroOf = async (image: number): Promise<Hero> =>
  (await drawnHero(image)) ?? (await import('../folk/passerBy')).passerBy(image, campOf(image));
