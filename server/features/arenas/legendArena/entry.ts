import type { tpl } from '#config/schema';
import { ELegendArenaGradeType, ErrorCode } from '#enums';
import { Seasons } from '#server/calendar/Seasons';
import { WEEK_DAYS, Weekday } from '#server/frame/days';
import type { Player } from '#server/frame/Player';
import { allow } from '#server/frame/Refusal';
import { type InRealm, playerState } from '#server/frame/state';

export const seasons = new Seasons({
  days: WEEK_DAYS,
  weekday: Weekday.SUNDAY,
  phases: { signUp: [1], race: [2], settlement: [WEEK_DAYS, '22:00'] },
});

/** 0 before the realm has opened. */
export const seasonNumber = (home: InRealm): number => seasons.current(home)?.number ?? 0;

/** The latest sign-up, and the grade of the one before. */
export const entry = playerState('legendEntry', () => ({
  season: -1,
  grade: ELegendArenaGradeType.NONE,
  gradeBefore: ELegendArenaGradeType.NONE,
}));

export const isSignedUp = (player: Player): boolean => entry(player).season === seasonNumber(player);

export const isRacing = (player: Player): boolean => isSignedUp(player) && seasons.current(player)?.phase === 'race';

export function gradeRow({ server }: InRealm, grade: number): tpl.LegendArenaGradeTpl {
  const row = server.content.legendArenaGradeTpl.getLegendArenaGradeTpl(grade);
  allow(row !== null, ErrorCode.ERROR_PARAMETER);
  return row;
}
