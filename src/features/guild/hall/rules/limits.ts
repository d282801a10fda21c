import { DAY } from '#core/time/units';

/** In characters. A declaration's length is a constant of the world. */
export const Length = { NAME_LEAST: 2, NAME: 8, MAIL_TITLE: 16, MAIL: 200, IMPEACHMENT: 60 } as const;

/** So long somebody must have been a member to take part in an impeachment. */
export const TIME_TO_HAVE_A_SAY = DAY;

export enum EJoinType {
  AT_ONCE = 1,
  BY_APPROVAL = 2,
  CLOSED = 3,
}

/** Whether a member may vote in an impeachment, or why not. */
export enum EVoteState {
  OPEN = 0,
  VOTED = 1,
  TOO_NEW = 2,
  ENDED = 3,
}

/** Key of a constant that both sides have: `sideConstant(true, 'rename.sycee')` is "league.rename.sycee". */
export const sideConstant = (
  league: boolean,
  name: 'create.sycee' | 'rename.sycee' | 'impeach.sycee' | 'log.max.number',
): string => `${league ? 'league' : 'guild'}.${name}`;
