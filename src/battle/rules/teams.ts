import { ELegendArenaGradeType as Grade, EFormationType as Type } from '#enums';

// The line-ups that fight in one battle, in the order of its waves.

/** By the number of waves: the first entry is for one wave. It is the same for the equipment boss and the platform. */
export const STAGE_TEAMS = [
  [Type.MAIN],
  [Type.TWO_WAVES_FIRST, Type.TWO_WAVES_SECOND],
  [Type.THREE_WAVES_FIRST, Type.THREE_WAVES_SECOND, Type.THREE_WAVES_THIRD],
];

export const EQUIP_BOSS_TEAMS = [
  [Type.EQUIP_BOSS],
  [Type.EQUIP_BOSS_FIRST, Type.EQUIP_BOSS_SECOND],
  [Type.EQUIP_BOSS_FIRST, Type.EQUIP_BOSS_SECOND, Type.EQUIP_BOSS_THIRD],
];

export const PLATFORM_TEAMS = [[Type.xyt], [Type.XYT_FIRST, Type.XYT_SECOND]];

export const HONOR_TEAMS = [Type.HONOR_FIRST, Type.HONOR_SECOND, Type.HONOR_THIRD];
export const TOURNAMENT_TEAMS = [Type.TOURNAMENT_FIRST, Type.TOURNAMENT_SECOND, Type.TOURNAMENT_THIRD];
export const CROSS_TOURNAMENT_TEAMS = [
  Type.CROSS_TOURNAMENT_FIRST,
  Type.CROSS_TOURNAMENT_SECOND,
  Type.CROSS_TOURNAMENT_THIRD,
];

/** By grade: the teams that others meet, and those that the player challenges with. A grade's row says how many fight. */
export const LEGEND_TEAMS: { readonly [grade: number]: { defence: Type[]; attack: Type[] } | undefined } = {
  [Grade.BRONZE]: { defence: [Type.LEGEND_BRONZE_DEFENCE], attack: [Type.LEGEND_BRONZE_ATTACK] },
  [Grade.SILVER]: { defence: [Type.LEGEND_SILVER_DEFENCE], attack: [Type.LEGEND_SILVER_ATTACK] },
  [Grade.GOLD]: { defence: [Type.LEGEND_GOLD_DEFENCE], attack: [Type.LEGEND_GOLD_ATTACK] },
  [Grade.DIAMOND]: {
    defence: [Type.LEGEND_DIAMOND_DEFENCE_FIRST, Type.LEGEND_DIAMOND_DEFENCE_SECOND, Type.LEGEND_DIAMOND_DEFENCE_THIRD],
    attack: [Type.LEGEND_DIAMOND_ATTACK_FIRST, Type.LEGEND_DIAMOND_ATTACK_SECOND, Type.LEGEND_DIAMOND_ATTACK_THIRD],
  },
  [Grade.KING]: {
    defence: [Type.LEGEND_KING_DEFENCE_FIRST, Type.LEGEND_KING_DEFENCE_SECOND, Type.LEGEND_KING_DEFENCE_THIRD],
    attack: [Type.LEGEND_KING_ATTACK_FIRST, Type.LEGEND_KING_ATTACK_SECOND, Type.LEGEND_KING_ATTACK_THIRD],
  },
  [Grade.SUPERIOR]: {
    defence: [
      Type.LEGEND_SUPERIOR_DEFENCE_FIRST,
      Type.LEGEND_SUPERIOR_DEFENCE_SECOND,
      Type.LEGEND_SUPERIOR_DEFENCE_THIRD,
      Type.LEGEND_SUPERIOR_DEFENCE_FOURTH,
      Type.LEGEND_SUPERIOR_DEFENCE_FIFTH,
    ],
    attack: [
      Type.LEGEND_SUPERIOR_ATTACK_FIRST,
      Type.LEGEND_SUPERIOR_ATTACK_SECOND,
      Type.LEGEND_SUPERIOR_ATTACK_THIRD,
      Type.LEGEND_SUPERIOR_ATTACK_FOURTH,
      Type.LEGEND_SUPERIOR_ATTACK_FIFTH,
    ],
  },
};

/**
 * Line-ups of one battle: a role may be in only one of them. Where a team can be left out, only the fight can check
 * that.
 */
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
