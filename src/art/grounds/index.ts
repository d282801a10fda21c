import type { Drawing, SkeletonData } from '#engine';
import { Pen } from '../ink/Pen';
import { lazily } from '../lazy';
import { document } from '../svg';
import { type Ground, SHEET } from './Ground';

/** By the name that a map's row gives to its picture. */
const grounds: Readonly<Record<string, () => Promise<Ground>>> = {
  bamboo: async () => (await import('./bamboo')).bamboo,
  ferry: async () => (await import('./ferry')).ferry,
  kitchenYard: async () => (await import('./kitchen')).kitchenYard,
};

export const isGround = (name: string): boolean => name in grounds;

function paint({ back }: Ground): Drawing {
  const pen = new Pen();
  const drawn = back(pen);
  return document(SHEET.width, SHEET.height, pen.defs + drawn);
}

export const groundPicture = (name: string): Drawing =>
  lazily(SHEET.width, SHEET.height, async () => paint(await grounds[name]()));

/** What moves behind the fighters, or stands before them. */
export async function groundPuppet(layer: string, name: string): Promise<SkeletonData | undefined> {
  const ground = await grounds[name]?.();
  if (!ground) return undefined;
  const { before, behind } = await import('./puppets');
  return layer === 'before' ? before(ground) : behind(ground);
}
