/*
 * Gathers all groups into one table and finds a drawing by its number. `everyThing` lists the
 * numbers, built from names by `itemPicture`; `partOf` goes the other way, from number to name and
 * grade. On equal names the later group would silently win.
 */
import type { Drawing } from '#engine';
import type { Part } from '../ink/marks';
import { blades } from './blades';
import { boxes } from './boxes';
import { callers } from './callers';
import { destinies } from './destinies';
import { drawn } from './drawn';
import { ghosts } from './ghosts';
import { hats } from './hats';
import { incense } from './incense';
import { gradeOf, itemPicture } from './itemPicture';
import { keepsakes } from './keepsakes';
import { pantry } from './pantry';
import { papers } from './papers';
import type { Growing } from './parts';
import { quarry } from './quarry';
import { robes } from './robes';
import { shoes } from './shoes';
import { skyBooks } from './skyBooks';
import { staples } from './staples';
import { tokens } from './tokens';
import { wares } from './wares';

// Every thing that lies on a tile. A name stands in one group only.

const groups = {
  ...staples,
  ...blades,
  ...hats,
  ...robes,
  ...shoes,
  ...ghosts,
  ...pantry,
  ...incense,
  ...quarry,
  ...papers,
  ...skyBooks,
  ...tokens,
  ...callers,
  ...boxes,
  ...keepsakes,
  ...destinies,
  ...wares,
};

export type ThingName = keyof typeof groups;

const things: Readonly<Record<ThingName, Part | Growing>> = groups;

/** Screens ask for these by numbers of their own. */
const known: Readonly<Record<number, readonly [name: ThingName, grade: number]>> = {
  116: ['namelessSpirit', 1],
  117: ['namelessSpirit', 2],
  118: ['namelessSpirit', 3],
  119: ['namelessSpirit', 4],
  70100: ['rebirthGrass', 0],
};

/** The numbers of all pictures there are. */
export const everyThing = (): number[] =>
  (Object.keys(things) as ThingName[]).flatMap(name => {
    const thing = things[name];
    if (typeof thing === 'function') return itemPicture(name);
    // Grades count from 1, so three grades give the numbers ending in 1, 2 and 3.
    return Array.from({ length: thing.grades }, (_, index) => itemPicture(name, index + 1));
  });

/**
 * Keyed by the number for grade 0, even for things that have grades.
 */
const names = new Map((Object.keys(things) as ThingName[]).map(name => [itemPicture(name), name]));

function partOf(display: number): Part {
  // Taking the grade off leaves the key of `names`: 320163 has grade 3 and key 320160. A number
  // nobody knows becomes a gift.
  const [name = 'gift', grade] = known[display] ?? [names.get(display - gradeOf(display)), gradeOf(display)];
  const thing = things[name];
  // Grade 0 draws the first grade, one too high the last.
  return typeof thing === 'function' ? thing : thing.draw(Math.min(Math.max(grade, 1), thing.grades));
}

export const itemDrawing = (display: number): Drawing => drawn(partOf(display));

/** For where a thing stands by itself, three times as large: with finer lines. */
export const largeItemDrawing = (display: number): Drawing => drawn(partOf(display), 0.45);
