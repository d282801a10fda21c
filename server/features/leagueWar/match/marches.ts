import { SECOND } from '#core/time/units';
import type { Vec2 } from '#engine';
import { ErrorCode, LeagueHegemonyStageStatusType as Status } from '#enums';
import { tileKey } from '#features/leagueWar/map/cells/tiles';
import { marchTime } from '#features/leagueWar/map/route/marches';
import { warWalls } from '#features/leagueWar/map/route/walls';
import { BuildType } from '#features/leagueWar/map/warMapFile';
import { allow } from '#server/frame/Refusal';
import { allowOrder, station } from './armies';
import { field, type Site } from './field';
import { marchInfo } from './messages';
import type { Army } from './state';
import { linesToAll, tellArmy, tellBuilding, tellMarch } from './tell';
import type { War } from './War';

/** A little less than the four seconds for which the client hides its button. */
const HASTE_PAUSE = 3 * SECOND;

/** In the safe time nobody goes for a main building that is not his. */
export const isSheltered = (war: War, army: Army, site: Site): boolean =>
  site.buildType === BuildType.MAIN && war.now < war.safeEndTime && war.building(site.id).guildId !== army.guildId;

function isFairPath(war: War, army: Army, target: Site, path: readonly Vec2[]): boolean {
  const keys = path.map(tileKey);
  const hasEnds = keys[0] === field().site(army.at).index && keys.at(-1) === target.index;
  if (!hasEnds || keys.length < 2 || new Set(keys).size < keys.length) return false;
  const walls = warWalls({
    ownLeagueId: army.guildId,
    targetIndex: target.index,
    buildingAt(index) {
      const site = field().siteAt(index);
      return site && { leagueId: war.building(site.id).guildId };
    },
  });
  return field().canWalk(path, walls);
}

export function march(war: War, army: Army, target: Site, path: readonly Vec2[]): void {
  allowOrder(war, army);
  allow(!isSheltered(war, army, target), ErrorCode.WAR_SAFE_TIME);
  allow(isFairPath(war, army, target, path), ErrorCode.WAR_BAD_PATH);
  army.status = Status.MOVING;
  army.target = target.id;
  army.setOutTime = war.now;
  army.until = war.now + marchTime(war.rules, path.length);
  tellArmy(war, army);
  tellMarch(war, army);
  tellBuilding(war, army.at);
}

/** Halves what is left of the march. The time behind it is halved too, so that the army stays where it is. */
export function hasten(war: War, army: Army): void {
  allow(army.status === Status.MOVING, ErrorCode.WAR_NOT_MARCHING);
  allow(war.now >= army.hasteTime + HASTE_PAUSE, ErrorCode.WAR_TOO_SOON);
  army.hasteTime = war.now;
  army.setOutTime = war.now - Math.ceil((war.now - army.setOutTime) / 2);
  army.until = war.now + Math.ceil((army.until - war.now) / 2);
  tellArmy(war, army);
  for (const line of linesToAll(war)) line.LeagueHegemonyStageFastMoving({ moveMsg: marchInfo(army) });
}

export function arrive(war: War, army: Army): void {
  station(war, army, army.target);
  tellMarch(war, army);
  tellArmy(war, army);
  tellBuilding(war, army.at, army);
}
