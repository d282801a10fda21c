import type { TableSet } from '#config/TableSet';

// What client and server read alike.

export enum EExorcismState {
  NOT_OPEN = 0,
  RUNNING = 1,
  ENDED = 2,
}

export const CHALLENGES_A_DAY = 2;

/** The marks of the prize rows: for the player's own damage, and on top of it for the guild's result. */
export const PrizeMark = { OWN: '-1', WON: '1', LOST: '2' } as const;

/** The realm's day, from 1, on which the first demon comes. */
export const openingDay = ({ constantTpl }: Pick<TableSet, 'constantTpl'>): number =>
  constantTpl.getConstantValue('guild.fmd.openday');
