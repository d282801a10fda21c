import { stageId } from '#content/ids';
import type { Player } from '../frame/Player';

/** How far somebody has come. */
export interface Progress {
  /** The last stage cleared; 0 for none. Everything else that a player has follows from it. */
  readonly stage: number;
  readonly hasEndedGuide: boolean;
}

/** Gives a new player what one feature would have given on the way, through that feature's own rules. */
export type Step = (player: Player, progress: Progress) => void;

/** From here on a player has things to spare, and has looked into the corners of the game. */
export const LATE_STAGE = 50;

/** Has just come, and is led by the guide. */
export const beginner: Progress = { stage: 0, hasEndedGuide: false };

/** Has only what every new player gets, and the guide is over. */
export const newcomer: Progress = { stage: 0, hasEndedGuide: true };

/** In the third chapter: some functions are open, most are still to come. */
export const traveller: Progress = { stage: stageId(3, 5), hasEndedGuide: true };

/** Every built function is open and every window has something to show; a few stages are left to fight. */
export const veteran: Progress = { stage: stageId(10, 5), hasEndedGuide: true };

export const progressNames: ReadonlyMap<string, Progress> = new Map(
  Object.entries({ beginner, newcomer, traveller, veteran }),
);
