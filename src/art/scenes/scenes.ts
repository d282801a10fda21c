import type { Drawing } from '#engine';
import { hash, numberOf, pick } from '../chance';
import { cloudScene } from './clouds';
import { type MoodName, moodNames } from './moods';
import { paperScene, strip } from './papers';

const byName: Record<string, () => Drawing> = {
  window: () => paperScene('dawn', 5),
  cultivation: () => cloudScene('spring', 1),
  home: () => cloudScene('spring', 8),
};

/** A name may say its light, as "snow_3" does; the others have one each. */
const moodOf = (name: string): MoodName =>
  moodNames.find(mood => name.includes(mood)) ?? pick(moodNames, numberOf(name));

const seedOf = (name: string): number => hash(name) % 97;

export const scene = (name: string): Drawing => byName[name]?.() ?? cloudScene(moodOf(name), seedOf(name));
export const mapSheet = (name: string): Drawing => paperScene(moodOf(name), numberOf(name) + 3);

/** The ground of a card or banner of the given size. */
export const card =
  (width: number, height: number) =>
  (name: string): Drawing =>
    strip(moodOf(name), seedOf(name), width, height);
