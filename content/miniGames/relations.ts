import { roleIdeas } from '../battle';
import { monsters } from '../stage/monsters';
import { greetings } from './greetings';
import { type Puzzle, puzzles } from './puzzles';

interface Position {
  readonly x: number;
  readonly y: number;
}

/** A head on the board. */
interface RelationPoint {
  readonly index: number;
  readonly currentPos: Position;
  /** Heads that it has something to do with, and where the lines to them end. */
  readonly linePoint: readonly number[];
  readonly targetPos: readonly Position[];
  /** Shown from the start. */
  readonly main: boolean;
  readonly icon: number;
}

export interface RelationLevel {
  readonly stageId: number;
  /** Seconds. */
  readonly times: number;
  readonly stepCount: number;
  readonly pointData: readonly RelationPoint[];
  readonly lineConfigDatas: readonly { readonly between: Position & { readonly z: number }; readonly str: string }[];
}

/** Whoever is known stands in the middle, with the others around. */
const places: readonly Position[] = [
  { x: 0, y: 0 },
  { x: -210, y: 210 },
  { x: 210, y: 210 },
  { x: 210, y: -210 },
  { x: -210, y: -210 },
];

const SecondsPerHead = 30;
/** Steps that may go wrong. */
const Slips = 2;

const textOf = (stageId: number, tie: number) => `relation.${stageId}.${tie + 1}`;

function levelOf({ known, hidden, ties }: Puzzle, stageId: number): RelationLevel {
  const people = [...known, ...hidden];
  const place = (person: number) => places[people.indexOf(person)];
  const index = (person: number) => people.indexOf(person) + 1;
  return {
    stageId,
    times: SecondsPerHead * hidden.length,
    stepCount: hidden.length + Slips,
    pointData: people.map(person => {
      const friends = ties.flatMap(([from, to]) => (from === person ? [to] : []));
      return {
        index: index(person),
        currentPos: place(person),
        linePoint: friends.map(index),
        targetPos: friends.map(place),
        main: known.includes(person),
        icon: person,
      };
    }),
    lineConfigDatas: ties.map(([from, to], i) => ({
      between: { x: index(from), y: index(to), z: 0 },
      str: textOf(stageId, i),
    })),
  };
}

const all = puzzles.flat();

export const relationLevels: readonly RelationLevel[] = all.map((puzzle, i) => levelOf(puzzle, i + 1));

const names = new Map([...roleIdeas, ...monsters.values()].map(({ id, name }) => [id, name]));

export const relationTexts: Readonly<Record<string, string>> = Object.fromEntries([
  ...all.flatMap(({ known, hidden, ties }, i) => [
    ...[...known, ...hidden].map(person => [`personal.${person}.name`, names.get(person)]),
    ...ties.map(([, , words], k) => [textOf(i + 1, k), words]),
  ]),
  ...Object.entries(greetings).map(([person, words]) => [`personal.${person}.dialog`, words]),
]);
