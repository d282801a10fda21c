import type { tpl } from '#config/schema';
import { ESevenDayType } from '#enums';

export const CHALLENGES: readonly ESevenDayType[] = [ESevenDayType.PEOPLE, ESevenDayType.FAIRY, ESevenDayType.DEVIL];

export const DAYS = [1, 2, 3, 4, 5, 6, 7] as const;

/** The pages of a day. NONE holds the prizes of the track. */
export enum ESevenDayMainTab {
  NONE = 0,
  TASK = 1,
  ROLEUP = 2,
  BUY = 3,
}

export const PAGES = [ESevenDayMainTab.TASK, ESevenDayMainTab.ROLEUP, ESevenDayMainTab.BUY] as const;

/** Buttons and dots count the days of each challenge from 1; rows and the server count through all of them. */
export const absoluteDay = (type: ESevenDayType, day: number): number => day + DAYS.length * (type - 1);

export type Phase = 'coming' | 'running' | 'over';

export function phaseOf(row: tpl.SevenDayChallengeTpl, today: number): Phase {
  if (today < row.startDay()) return 'coming';
  return today < row.startDay() + row.day() ? 'running' : 'over';
}
