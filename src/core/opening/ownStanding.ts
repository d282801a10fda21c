/*
 * Answers the questions of the condition tests from the models in `dal`, looking them up at each
 * call so that nothing goes stale. Missing progress mostly counts as 0, while guild level and
 * tower stay undefined so the tests can tell "none" from zero.
 */
import { EClimbType } from '#enums';
import { dal } from '../dal';
import { timestampMs } from '../time/serverTime';
import type { Standing } from './Standing';

/** How far the player has come, as the models know it. */
export const ownStanding: Standing = {
  now: () => timestampMs(),
  openTime: () => dal.session.playerInfo?.openTime ?? 0,
  level: () => dal.session.playerInfo?.level ?? 0,
  registDay: () => dal.session.playerInfo?.registDay ?? 0,
  stageId: () => dal.fight.currentMapStageData?.infos[0]?.stageId ?? 0,
  vipLevel: () => dal.session.vipLevel,
  guildLevel: () => dal.guild.myGuildInfo?.level,
  rechargeMax: () => dal.session.playerInfo?.rechargeMax ?? 0,
  rolesOfQuality: quality =>
    [...dal.role.getAllRoleInfo().values()].filter(role => role.info.quality >= quality).length,
  hasPassedMiniGame: stageId => dal.miniGame.stageIds.includes(stageId),
  climbedLayer() {
    const climbId = dal.climb.getClimbInfoByType(EClimbType.BUZHOU)?.climbId ?? 0;
    return dal.tploader.climbTpl.getTplById(climbId)?.layer() ?? 0;
  },
  tower() {
    const tower = dal.endlessTower.endlessTowerInfo;
    // Layers are counted, not read from their ids: a list of 1, 2 and 3 gives 3.
    return tower ? { level: tower.level, layers: tower.layerIdList.length } : undefined;
  },
  holdsCard(id) {
    const card = dal.recharge.getPassCardInfo(id);
    // A card that ends at this very moment no longer counts.
    return card !== undefined && card.beginTime !== -1 && card.endTime > timestampMs();
  },
};
