import type { TableSet } from '#config/TableSet';
import { ERankType } from '#enums';

/** The types of medals, by what they count. */
export enum EMedal {
  POINTS = 1,
  BOSS = 2,
  STAGES = 3,
  ROLES = 4,
  HELP = 5,
}

export const MEDAL_TYPES: readonly EMedal[] = [EMedal.POINTS, EMedal.BOSS, EMedal.STAGES, EMedal.ROLES, EMedal.HELP];

/** What a mission brings: `typeRewards` of its row. */
export const MedalPrize = { OWN: 0, PRIVILEGE: 1, BOX: 2, REWARD: 3 } as const;

export const rankOfMedal = (medal: EMedal): ERankType => ERankType.MEDAL_POINTS + medal - EMedal.POINTS;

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
