import type { tpl } from '#config/schema';
import type { TableSet } from '#config/TableSet';
import { ETrilifeSeasonType } from '#enums';

/** So many places win a prize. The rows of later seasons count on behind those of the first. */
export const PRIZE_PLACES = 50;

/** For a world without the constant. */
const USUAL_DAYS = 14;

/** Seasons follow each other from the day on which the realm opened. */
export const seasonDays = ({ constantTpl }: TableSet): number =>
  constantTpl.getConstantValue('trilife.season.days') || USUAL_DAYS;

/** Seasons count from 1. */
export const seasonType = (season: number): ETrilifeSeasonType =>
  season === 1 ? ETrilifeSeasonType.FIRST : ETrilifeSeasonType.LATER;

/** Nothing for a place that wins none. */
export function prizeRow(
  tables: TableSet,
  type: ETrilifeSeasonType,
  place: number,
): tpl.ExperienceRankMailTpl | undefined {
  const row = tables.experienceRankMailTpl.getTpl(
    type,
    type === ETrilifeSeasonType.FIRST ? place : place + PRIZE_PLACES,
  );
  return row?.id() ? row : undefined;
}
