import type { TableSet } from '#config/TableSet';

export const MEDAL_TYPES: readonly number[] = [1, 2, 3, 4, 5];

/** How far a guild has come with a mission of a medal. */
export interface MedalProgress {
  readonly id: number;
  readonly process: number;
}

/** The missions that are done, up to the first one that is not. */
export function medalLevel(
  { guildMissionTpl }: Pick<TableSet, 'guildMissionTpl'>,
  type: number,
  progress: readonly MedalProgress[],
): number {
  const missions = guildMissionTpl.getTplListByType(type);
  const short = missions.findIndex(
    row => row.guildTarget() > (progress.find(({ id }) => id === row.id())?.process ?? 0),
  );
  return short < 0 ? missions.length : short;
}
