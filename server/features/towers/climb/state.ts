import { CAMP_MOUNTAINS, MOUNTAINS } from '#config/tables/climb';
import { EClimbType, EnumVipBenefitCode } from '#enums';
import { type LayerOf, sweepRules } from '#features/towers/climb/rules';
import { type ClimbInfo, ClimbService, type ClimbSweepInfo } from '#protocol/climb';
import type { Player } from '#server/frame/Player';
import { dailyState, playerState } from '#server/frame/state';
import { benefit } from '#server/rules/benefit';

const eachMountain = <T>(first: () => T): Record<number, T> =>
  Object.fromEntries(MOUNTAINS.map(type => [type, first()]));

export const climbs = playerState('climb', () => ({
  mountains: eachMountain(() => ({ layer: 0, climbAttrId: 0, talentIds: [] as number[], boxes: [] as number[] })),
  achievements: [] as number[],
}));

export const today = dailyState('climbDay', () => ({
  wins: eachMountain(() => 0),
  sweeps: 0,
  boughtSweeps: 0,
  /** The most that the day has offered. */
  freeSweeps: 0,
}));

export const layersOf =
  (player: Player): LayerOf =>
  type =>
    climbs(player).mountains[type].layer;

export const isUnlocked = (player: Player, type: EClimbType): boolean =>
  layersOf(player)(EClimbType.BUZHOU) >= player.server.content.climbUnlockTpl.getTpl(type).unlockCondition();

export const openTypes = (player: Player): EClimbType[] => CAMP_MOUNTAINS.filter(type => isUnlocked(player, type));

/** A free sweep that the day has offered stays, also when the card or the place that brought it is gone. */
export function sweepsOf(player: Player): ClimbSweepInfo {
  const day = today(player);
  const free = sweepRules(player.server.content).free + benefit(player, EnumVipBenefitCode.CLIMB_SWEEPS).value;
  day.freeSweeps = Math.max(day.freeSweeps, free);
  return { todayNum: day.sweeps, todayBuyNum: day.boughtSweeps, freeNum: day.freeSweeps };
}

export function pushSweeps(player: Player): void {
  player.service(ClimbService).ClimbSweepResponse({ sweeps: sweepsOf(player) });
}

function infoOf(player: Player, type: EClimbType): ClimbInfo {
  const { layer, climbAttrId, talentIds } = climbs(player).mountains[type];
  const climbId = player.server.content.climbTpl.getTpl(type, layer).id();
  return { type, climbId, climbAttrId, talentIds, todayWin: today(player).wins[type] };
}

export function pushClimb(player: Player): void {
  const { mountains, achievements } = climbs(player);
  player.service(ClimbService).GetClimbMsg({
    infos: MOUNTAINS.map(type => infoOf(player, type)),
    boxInfos: MOUNTAINS.map(type => ({ type, climbBoxs: mountains[type].boxes })),
    achievementIds: achievements,
    openTypes: openTypes(player),
    sweeps: sweepsOf(player),
  });
}
