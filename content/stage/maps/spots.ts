import { ObjectType } from '#stage/map/objects/ObjectType';
import { stageId } from '../../ids';
import { series } from '../../write';
import { chapters } from '../chapters';
import { speakerName, speakersAt } from '../scenes';
import type { Cell, Spot } from './builder/Plan';
import { neighbours, Terrain } from './builder/Terrain';
import { plans } from './plans';

/** Row of "mapResources". */
export const PORTAL = 1;
/** The event of a map that opens the way to the next one. */
export const EXIT = 100;

const Id = { START: 50, EXIT: 51, FIRST_SPEAKER: 100 } as const;

/** In half tiles: so far apart two figures do not cover each other. */
const ELBOW_ROOM = { across: 2, down: 4 } as const;

const terrains = plans.map(plan => new Terrain(plan));

/** A stage's object has the stage's place in its chapter as its id. The tenth is marked "0". */
export const stageSpots = (chapter: number): Spot[] =>
  series(1, stageId(chapter + 1, 1) - stageId(chapter, 1), place => ({
    id: place,
    name: `stage${place}`,
    cell: terrains[chapter - 1].find(String(place % 10)),
    properties: { stageid: place, eventID: stageId(chapter, place) },
  }));

/** Across and down the screen, in half tiles. */
const onScreen = ([column, row]: Cell, [fromColumn, fromRow]: Cell) => ({
  across: column - row - (fromColumn - fromRow),
  down: column + row - (fromColumn + fromRow),
});

/** Somebody tall covers who stands behind. */
function areApart(one: Cell, other: Cell, isTall = false): boolean {
  const { across, down } = onScreen(one, other);
  return Math.abs(across) >= ELBOW_ROOM.across || (!isTall && Math.abs(down) >= ELBOW_ROOM.down);
}

/** Free cells beside the road. None is a short cut. */
const roadsideOf = ({ cells, isFree, isRoad }: Terrain): Cell[] =>
  cells.filter(cell => isFree(cell) && neighbours(cell).filter(isRoad).length === 1);

/**
 * Half tiles that a boss rather stands farther away than behind his stage or beside a landmark. He looks much like the
 * landmark at the last stage, and would blend in with it.
 */
const BOSS_OVERLAP_PENALTY = 3;

/** For each speaker the nearest cell of a roadside where nobody covers another. */
function placesBeside(
  { plan }: Terrain,
  roadside: readonly Cell[],
  stage: Cell,
  speakers: readonly number[],
  boss: number,
): Cell[] {
  const landmarks = plan.landmarks.map(([, ...cell]) => cell);
  const overlaps = (cell: Cell) =>
    onScreen(cell, stage).down <= 0 || !landmarks.every(landmark => areApart(cell, landmark));
  const distance = (cell: Cell, isBoss: boolean) => {
    const { across, down } = onScreen(cell, stage);
    return Math.hypot(across, down) + (isBoss && overlaps(cell) ? BOSS_OVERLAP_PENALTY : 0);
  };
  const taken = [{ cell: stage, isBoss: false }];
  for (const isBoss of speakers.map(who => who === boss)) {
    const free = roadside.filter(cell => taken.every(other => areApart(cell, other.cell, isBoss || other.isBoss)));
    const [cell] = free.toSorted((one, other) => distance(one, isBoss) - distance(other, isBoss));
    taken.push({ cell, isBoss });
  }
  return taken.slice(1).map(({ cell }) => cell);
}

/** Whoever speaks before a stage has an object of their own beside it. */
function speakerSpots(chapter: number): Spot[] {
  const terrain = terrains[chapter - 1];
  const roadside = roadsideOf(terrain);
  const { boss } = chapters[chapter - 1];
  return stageSpots(chapter)
    .flatMap(({ id: place, cell }) => {
      const stage = stageId(chapter, place);
      const speakers = speakersAt(stage);
      const cells = placesBeside(terrain, roadside, cell, speakers, boss);
      return speakers.map((who, i) => ({
        name: speakerName(who, stage),
        cell: cells[i],
        properties: { objectRes: who },
      }));
    })
    .map((spot, index) => ({ id: Id.FIRST_SPEAKER + index, ...spot }));
}

/** All that the game looks for on a chapter's map. The last chapter has no way on. */
export function spotsOf(chapter: number): Spot[] {
  const terrain = terrains[chapter - 1];
  const start = {
    id: Id.START,
    name: 'chushendian',
    cell: terrain.find('S'),
    properties: { objectType: ObjectType.PLAYER },
  };
  const spots = [start, ...stageSpots(chapter), ...speakerSpots(chapter)];
  if (chapter === plans.length) return spots;
  const properties = { objectRes: PORTAL, eventID: EXIT };
  return [...spots, { id: Id.EXIT, name: 'qiehuan', cell: terrain.find('Q'), properties }];
}
