import { EXuanYuanEventType as Kind } from '#enums';

// What screens, dots and the server agree on.

export const TOP_LAYER = 10;
export const USUAL_DIFFICULTY = 1;
export const HARD_DIFFICULTY = 3;
/** The platform's `status` once the chapter's box is opened. */
export const BOX_DRAWN = 1;
/** An enemy's anger is sent in these parts of a point. */
export const ENEMY_ANGER_SCALE = 100;

export enum ENodeStatus {
  OPEN = 1,
  TAKEN = 2,
  /** Another node of its layer was taken. */
  CLOSED = 3,
}

/** Both count from 1. */
export interface NodePlace {
  readonly layer: number;
  readonly pos: number;
}

interface Layer {
  readonly layer: number;
  readonly infos: readonly { readonly pos: number; readonly status: number }[];
}

const FIGHTS = [Kind.MONSTER, Kind.TWOMONSTER, Kind.CHALLENGE_REWARD, Kind.NPC_BOSS];

export const isFight = (kind: Kind): boolean => FIGHTS.includes(kind);

const takenPos = ({ infos }: Layer): number => infos.findLast(({ status }) => status === ENodeStatus.TAKEN)?.pos ?? 0;

/** The one on which the player stands; 0 at the foot. */
export const currentLayer = (layers: readonly Layer[]): number => layers.findLast(takenPos)?.layer ?? 0;

/** Where the three nodes of a wide layer lead. */
const FROM_WIDE_LAYER: Readonly<Record<number, readonly number[]>> = { 1: [1], 2: [1, 2], 3: [2] };

/** Whether a node of the next layer can be stepped on from where the player stands. */
export function isLinked(layers: readonly Layer[], { layer, pos }: NodePlace): boolean {
  const below = layers.findLast(takenPos);
  // Whatever leads to the last layer leads to its only node.
  if (!below || layer === 1 || layer === TOP_LAYER || layer === layers.at(-1)?.layer) return true;
  const from = takenPos(below);
  if (below.infos.length === 2) return pos === from || pos === from + 1;
  return FROM_WIDE_LAYER[from]?.includes(pos) ?? true;
}

/** The ways that lead up from a node, given the sizes of its layer and of the next. */
export function linksOf(pos: number, nodes: number, nodesAbove: number): { left: boolean; right: boolean } {
  if (nodesAbove === 0) return { left: false, right: false };
  return nodesAbove > nodes ? { left: true, right: true } : { left: pos > 1, right: pos < nodes };
}
