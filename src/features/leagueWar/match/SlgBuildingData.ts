import { Locale } from '#core/text/Locale';
import type { Vec2 } from '#engine';
import type { LeagueStageBuild, LeagueStageLeague, LeagueStageSimplePlayer } from '#protocol/leagueHegemonyStage';
import { type BuildingProperties, BuildType } from '../map/warMapFile';
import { leagueName } from './leagueName';
import { isOwnSide } from './ownSide';

/** What the map's file says of a building. */
export interface MapBuilding extends BuildingProperties, Vec2 {
  readonly id: number;
}

/** A building as the screens show it. Each change makes a new record. */
export interface SlgBuildingData {
  /** The server's `pointId`. */
  readonly objId: number;
  readonly isMyCamp: boolean;
  readonly buildingName: string;
  readonly hpNow: number;
  readonly hpMax: number;
  /** The holder, in words. */
  readonly zongName: string;
  readonly isBattleing: boolean;
  /** Its garrison. */
  readonly playerhead: readonly LeagueStageSimplePlayer[];
  /** The name of its picture. */
  readonly res: string;
  readonly buildType: string;
  readonly score: number;
  /** In the map's pixels. */
  readonly x: number;
  readonly y: number;
  /** Its cell: "12,7". */
  readonly index: string;
  /** 0 when nobody holds it. */
  readonly leagueId: number;
  readonly serverId: number;
}

export const isMainBuilding = ({ buildType }: Pick<SlgBuildingData, 'buildType'>): boolean =>
  buildType === BuildType.MAIN;

export function buildingDataOf(
  { id, buildName, hp, res, buildType, score, index, x, y }: MapBuilding,
  build: LeagueStageBuild | undefined,
  holder: LeagueStageLeague | undefined,
): SlgBuildingData {
  const leagueId = build?.leagueId ?? 0;
  return {
    objId: id,
    isMyCamp: isOwnSide(leagueId),
    buildingName: Locale(buildName),
    hpNow: build?.hp ?? hp,
    hpMax: hp,
    zongName: holder ? leagueName(holder.serverId, holder.name) : Locale('slg.no.zhanling'),
    isBattleing: build?.battleIng ?? false,
    playerhead: build?.simpleMsg ?? [],
    res,
    buildType,
    score,
    x,
    y,
    index,
    leagueId,
    serverId: holder?.serverId ?? 0,
  };
}
