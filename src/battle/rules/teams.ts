import { EFormationType as Type } from '#enums';

// The line-ups that fight in one battle, in the order of its waves.

/** By the number of waves, from 1, as are the equipment boss's and the platform's. */
export const STAGE_TEAMS = [[Type.type_0], [Type.TYPE99, Type.TYPE100], [Type.TYPE101, Type.TYPE102, Type.TYPE103]];

export const EQUIP_BOSS_TEAMS = [[Type.TYPE68], [Type.TYPE70, Type.TYPE71], [Type.TYPE70, Type.TYPE71, Type.TYPE72]];

export const PLATFORM_TEAMS = [[Type.xyt], [Type.xytMulti1, Type.xytMulti2]];

export const RUINS_TEAM = Type.TYPE89;
export const HONOR_TEAMS = [Type.TYPE92, Type.TYPE93, Type.TYPE94];

/** Those that never fight apart. Where a team is sometimes left out, only the fight can tell who stands twice. */
export const FIGHT_TOGETHER: readonly (readonly Type[])[] = [
  STAGE_TEAMS[1],
  STAGE_TEAMS[2],
  EQUIP_BOSS_TEAMS[1],
  PLATFORM_TEAMS[1],
  HONOR_TEAMS,
];
