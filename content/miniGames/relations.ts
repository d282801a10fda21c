import type { Vec2 } from '#engine';
import type { RelationLevel } from '#features/miniGames/relation/level';
import { type Puzzle, puzzles } from './puzzles';

/** Whoever is known stands in the middle, with the others around. */
const ring: readonly Vec2[] = [
  { x: 0, y: 0 },
  { x: -225, y: 200 },
  { x: 225, y: 200 },
  { x: 225, y: -200 },
  { x: -225, y: -200 },
];

const fork: readonly Vec2[] = [
  { x: 0, y: -130 },
  { x: -210, y: 130 },
  { x: 210, y: 130 },
];

const SecondsPerHead = 30;
/** Steps that may go wrong. */
const Slips = 2;

export const captionKey = (stageId: number) => `relation.${stageId}.caption`;
export const tieKey = (stageId: number, tie: number) => `relation.${stageId}.${tie + 1}`;

function levelOf({ known, hidden, ties }: Puzzle, stageId: number): RelationLevel {
  const people = [...known, ...hidden];
  const friendsOf = (person: number) => ties.flatMap(([from, to]) => (from === person ? [to] : []));
  // Each is followed by their friends, so that no line has to cross the middle.
  const withFriends = (person: number): number[] => [person, ...friendsOf(person).flatMap(withFriends)];
  const seated = known.flatMap(withFriends);
  const places = people.length <= fork.length ? fork : ring;
  const place = (person: number) => places[seated.indexOf(person)];
  const index = (person: number) => people.indexOf(person) + 1;
  return {
    stageId,
    times: SecondsPerHead * hidden.length,
    stepCount: hidden.length + Slips,
    pointData: people.map(person => ({
      index: index(person),
      currentPos: place(person),
      linePoint: friendsOf(person).map(index),
      targetPos: friendsOf(person).map(place),
      main: known.includes(person),
      icon: person,
    })),
    lineConfigDatas: ties.map(([from, to], i) => ({
      between: { x: index(from), y: index(to), z: 0 },
      str: tieKey(stageId, i),
    })),
  };
}

export const relationLevels: readonly RelationLevel[] = puzzles.flat().map((puzzle, i) => levelOf(puzzle, i + 1));
