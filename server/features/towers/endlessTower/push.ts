import { EEndlessType } from '#features/towers/endlessTower/rules';
import { EndlessTowerService } from '#protocol/endlessTower';
import type { Player } from '#server/frame/Player';
import { costsTicket, endlessRecruitId, nextTowerRound } from './pools';
import { towerList } from './ranks';
import { climbs, draws, layersWon, supportersOf } from './state';

const { RECRUIT, TOWER } = EEndlessType;
const UNRANKED = -1;

function progressOf(player: Player) {
  const { level, layerIds, bonus } = climbs(player);
  const myLayerNum = layersWon(player);
  return {
    level,
    layerId: layerIds,
    myLayerNum,
    attr: bonus.map(([attrType, attrValue]) => ({ attrType, attrValue })),
    myRank: (myLayerNum > 0 && towerList.placeOf(player)) || UNRANKED,
    roles: supportersOf(player),
    nextRecruitLevel: nextTowerRound(player)?.level() ?? 0,
  };
}

/** The progress, and what the next draw of one pool costs. */
export function pushRefresh(player: Player, type = TOWER): void {
  const useItem = costsTicket(player, type);
  player.service(EndlessTowerService).EndlessTowerRefresh({ ...progressOf(player), type, useItem });
}

export function pushTower(player: Player): void {
  const { rounds, claimed, revealed } = draws(player);
  const slotsOf = (type: EEndlessType) =>
    Object.entries(rounds[type].saved).map(([slot, decomposes]) => ({ recruit_index: Number(slot), decomposes }));
  player.service(EndlessTowerService).EndlessTowerInfo({
    ...progressOf(player),
    highQuaRoles: revealed,
    recruitId: endlessRecruitId(player),
    recruitCount: claimed[RECRUIT],
    recruits: slotsOf(RECRUIT),
    decomposes: rounds[RECRUIT].batch,
    recruitStatus: rounds[RECRUIT].isSaved,
    useItem: costsTicket(player, RECRUIT),
    firstRecruit: claimed[RECRUIT] > 0,
    recruits2: slotsOf(TOWER),
    decomposes2: rounds[TOWER].batch,
    recruitStatus2: rounds[TOWER].isSaved,
    useItem2: costsTicket(player, TOWER),
    firstRecruit2: claimed[TOWER] > 0,
  });
}
