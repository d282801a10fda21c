import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { ownStanding } from '#core/opening/ownStanding';
import { LocaleFormat } from '#core/text/Locale';
import { EClimbType } from '#enums';
import { GoodsLock } from './terms';

/** What the player must reach before goods can be bought, in words; nothing once they can. */
export function lockOf(goods: tpl.ShopGoodsTpl): string | undefined {
  const { stageDataTpl, climbTpl } = dal.tploader;
  const goal = goods.unlockStage();
  switch (goods.unlockType()) {
    case GoodsLock.STAGE:
      if (dal.fight.curPassMissionId > goal) return undefined;
      return LocaleFormat('shop_item_lock_tips1', stageDataTpl.getStageDataTpl(goal)?.stagename() ?? goal);
    case GoodsLock.CLIMB:
      if (dal.shop.getClimbCengByType(EClimbType.BUZHOU) > goal) return undefined;
      return LocaleFormat('shop_item_lock_tips2', climbTpl.getTplById(goal)?.layer() || goal);
    case GoodsLock.GUILD:
      if ((ownStanding.guildLevel() ?? 0) >= goal) return undefined;
      return LocaleFormat('shop_item_lock_tips4', goal);
    default:
      return undefined;
  }
}
