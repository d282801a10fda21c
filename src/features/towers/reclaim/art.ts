import { pick } from '#art/chance';
import { emboss, type Material, materials } from '#art/emboss';
import type { GlyphName } from '#art/glyphs';
import { pictures } from '#art/lazy';
import { firstMorning } from '#art/places/firstMorning';
import { place } from '#art/places/Place';
import { isle } from '#art/scenes/isle';
import { cloud, pine } from '#art/scenes/life';
import { type MoodName, moods } from '#art/scenes/moods';
import { at, oval, wash } from '#art/shapes';
import { document } from '#art/svg';

type Sign = readonly [GlyphName, Material];

interface World {
  readonly mood: MoodName;
  /** Water runs off its lands. */
  readonly isWet?: boolean;
  /** What stands on each of its lands. */
  readonly lands: readonly Sign[];
}

// biome-ignore format: one world a line reads better
const worlds: readonly World[] = [
  { mood: 'spirit', lands: [['egg', 'silver'], ['compass', 'gold'], ['stone', 'wood'], ['yinYang', 'violet']] },
  { mood: 'night', isWet: true, lands: [['wave', 'azure'], ['drops', 'silver'], ['flame', 'cinnabar'], ['boat', 'wood']] },
  { mood: 'spring', lands: [['herb', 'jade'], ['fox', 'cinnabar'], ['heron', 'silver'], ['brush', 'gold']] },
];

/** By a stage's picture number; the fifth and the tenth are the bosses'. */
// biome-ignore format: a long family reads better in rows
const stageSigns: readonly Sign[] = [
  ['sprout', 'jade'], ['ore', 'wood'], ['mushroom', 'rose'], ['cave', 'silver'], ['serpent', 'violet'],
  ['crystals', 'azure'], ['tree', 'jade'], ['tusks', 'silver'], ['meteor', 'gold'], ['dragonHead', 'cinnabar'],
];

const worldOf = (mapId: number): World => pick(worlds, mapId - 1);

const standing = (x: number, foot: number, scale: number, [glyph, material]: Sign): string =>
  at(x - 50 * scale, foot - 94 * scale, scale, emboss(glyph, materials[material]));

function land(mapId: number, place: number): string {
  const world = worldOf(mapId);
  const mood = moods[world.mood];
  return (
    isle({ x: 130, y: 110, scale: 1, isMirrored: place % 2 === 1, falls: world.isWet }, mood) +
    pine(42, 112, 0.5, mood.pine) +
    pine(212, 112, 0.38, mood.pine) +
    standing(130, 112, 1.05, pick(world.lands, place)) +
    cloud(4, 196, 0.5, mood.mist, mood.line)
  );
}

export const art = pictures('ui/reclaim', {
  world: (mapId: number) => place(firstMorning(mapId)),
  /** A chapter, by its place in its world from 0. */
  land: (mapId: number, place: number) => document(260, 310, land(mapId, place)),
  stage: (mapId: number, picture: number) =>
    document(
      150,
      200,
      isle({ x: 75, y: 84, scale: 0.58 }, moods[worldOf(mapId).mood]) +
        standing(75, 86, 0.8, pick(stageSigns, picture - 1)),
    ),
  /** Of the way between two stages. */
  step: () => document(14, 14, wash(oval(7, 7, 7), 0x2e2a26, 0.45) + wash(oval(7, 7, 5), 0xfff3c4)),
});
