import { ELegendArenaGradeType as Grade, EFormationType as Type } from '#enums';

// The line-ups that fight in one battle, in the order of its waves.

/** By the number of waves, from 1, as are the equipment boss's and the platform's. */
export const STAGE_TEAMS = [[Type.type_0], [Type.TYPE99, Type.TYPE100], [Type.TYPE101, Type.TYPE102, Type.TYPE103]];

export const EQUIP_BOSS_TEAMS = [[Type.TYPE68], [Type.TYPE70, Type.TYPE71], [Type.TYPE70, Type.TYPE71, Type.TYPE72]];

export const PLATFORM_TEAMS = [[Type.xyt], [Type.xytMulti1, Type.xytMulti2]];

export const RUINS_TEAM = Type.TYPE73;
export const HONOR_TEAMS = [Type.TYPE92, Type.TYPE93, Type.TYPE94];
export const TOURNAMENT_TEAMS = [Type.WanXianZhengDao1, Type.WanXianZhengDao2, Type.WanXianZhengDao3];
export const CROSS_TOURNAMENT_TEAMS = [Type.TYPE50, Type.TYPE51, Type.TYPE52];

/** By grade: the teams that others meet, and those that the player challenges with. A grade's row says how many fight. */
export const LEGEND_TEAMS: { readonly [grade: number]: { defence: Type[]; attack: Type[] } | undefined } = {
  [Grade.BRONZE]: { defence: [Type.TYPE90], attack: [Type.TYPE91] },
  [Grade.SILVER]: { defence: [Type.TYPE88], attack: [Type.TYPE89] },
  [Grade.GOLD]: { defence: [Type.TYPE86], attack: [Type.TYPE87] },
  [Grade.DIAMOND]: {
    defence: [Type.TYPE80, Type.TYPE81, Type.TYPE82],
    attack: [Type.TYPE83, Type.TYPE84, Type.TYPE85],
  },
  [Grade.KING]: { defence: [Type.TYPE74, Type.TYPE75, Type.TYPE76], attack: [Type.TYPE77, Type.TYPE78, Type.TYPE79] },
  [Grade.SUPERIOR]: {
    defence: [Type.TYPE53, Type.TYPE54, Type.TYPE55, Type.TYPE56, Type.TYPE57],
    attack: [Type.TYPE58, Type.TYPE59, Type.TYPE60, Type.TYPE61, Type.TYPE62],
  },
};

/** Those that never fight apart. Where a team is sometimes left out, only the fight can tell who stands twice. */
export const FIGHT_TOGETHER: readonly (readonly Type[])[] = [
  STAGE_TEAMS[1],
  STAGE_TEAMS[2],
  EQUIP_BOSS_TEAMS[1],
  PLATFORM_TEAMS[1],
  HONOR_TEAMS,
  TOURNAMENT_TEAMS,
  CROSS_TOURNAMENT_TEAMS,
  ...Object.values(LEGEND_TEAMS).flatMap(teams => (teams ? [teams.defence, teams.attack] : [])),
];
