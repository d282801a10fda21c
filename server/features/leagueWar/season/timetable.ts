import { inMilliseconds } from '#core/time/units';
import { ErrorCode, HEGEMONY_STATUS2 as Phase } from '#enums';
import { MATCH_DAYS, MONTHLY } from '#features/leagueWar/season/rules';
import type { Content } from '#server/frame/Content';
import { DAY, dayOf, HOUR, MINUTE, monthOf, timeOn } from '#server/frame/days';
import { allow } from '#server/frame/Refusal';

/** Before the start. */
const CLOSING_LEAD = HOUR;
const OPENING_LEAD = 2 * MINUTE;

/** One match of a season, with its times. */
export interface Round {
  /** The first day of the season's month, as `dayOf` numbers it. */
  readonly month: number;
  /** From 0; the last is the monthly match. */
  readonly index: number;
  readonly closing: number;
  readonly opening: number;
  readonly start: number;
  readonly end: number;
  /** The midnight after it, when the next registration begins. */
  readonly nextRegistration: number;
}

export interface Standing {
  readonly round: Round;
  readonly phase: Phase;
  readonly phaseEnd: number;
}

const matchDay = (month: number, index: number) => month + MATCH_DAYS[index] - 1;

/** As the messages name a match: 20240606. */
export const dateOf = (month: number, index: number): number =>
  Number(new Date(matchDay(month, index) * DAY).toISOString().split('T')[0].replaceAll('-', ''));

/** A world without the war's rows holds none. */
export const holdsWar = (content: Content): boolean => content.leagueHegeStageTpl.getTpl().battleTime() !== 0;

export function roundOf(content: Content, month: number, index: number): Round {
  const start = timeOn(matchDay(month, index), content.constantTpl.getConstantValueStr('slg.open.time2'));
  const end = start + inMilliseconds(content.leagueHegeStageTpl.getTpl().battleTime());
  const nextRegistration = timeOn(dayOf(end) + 1);
  return { month, index, closing: start - CLOSING_LEAD, opening: start - OPENING_LEAD, start, end, nextRegistration };
}

/** Those of a time's month, and of the next. */
const roundsAround = (content: Content, time: number): Round[] =>
  [monthOf(time), monthOf(time, 1)].flatMap(month => MATCH_DAYS.map((_, index) => roundOf(content, month, index)));

export const nextOpening = (content: Content, after: number): number =>
  roundsAround(content, after).find(({ opening }) => opening > after)!.opening;

/** Follows from the time alone. The days after the monthly match belong to the next month's season. */
export function standingAt(content: Content, time: number): Standing {
  allow(holdsWar(content), ErrorCode.FUNCTION_NOT_OPEN);
  const [round, next] = roundsAround(content, time).filter(({ nextRegistration }) => time < nextRegistration);
  if (time < round.closing) return { round, phase: Phase.REGISTERING, phaseEnd: round.closing };
  if (time < round.opening) return { round, phase: Phase.WAITING_OPEN, phaseEnd: round.opening };
  if (time < round.end) return { round, phase: Phase.OPENING, phaseEnd: round.end };
  const phaseEnd = round.nextRegistration;
  if (round.index === MONTHLY) return { round, phase: Phase.END, phaseEnd };
  return { round: next, phase: Phase.NOT_BEGIN, phaseEnd };
}
