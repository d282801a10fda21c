import { ECampType } from '#enums';
import type { Hero } from './Hero';

type Heroes = Readonly<Record<number, Hero>>;

const { WARRIOR, ZEN, TAOISM, CONFUCIANIST, FAIRY, EMPEROR } = ECampType;

/** Each camp is loaded when one of its heroes is first shown. */
const camps: readonly (readonly [camp: ECampType, first: number, last: number, load: () => Promise<Heroes>])[] = [
  [WARRIOR, 1001, 1010, async () => (await import('./warriors')).warriors],
  [ZEN, 1011, 1020, async () => (await import('./monks')).monks],
  [TAOISM, 1021, 1030, async () => (await import('./taoists')).taoists],
  [CONFUCIANIST, 1031, 1040, async () => (await import('./scholars')).scholars],
  [FAIRY, 1041, 1043, async () => (await import('./fairies')).fairies],
  [EMPEROR, 1044, 1046, async () => (await import('./emperors')).emperors],
];

const groupOf = (image: number) => camps.find(([, first, last]) => image >= first && image <= last);

export const campOf = (image: number): ECampType => groupOf(image)?.[0] ?? ECampType.NONE;

/** The hero whose pictures have this number. */
export async function heroOf(image: number): Promise<Hero | undefined> {
  const [, , , load] = groupOf(image) ?? [];
  return load && (await load())[image];
}
