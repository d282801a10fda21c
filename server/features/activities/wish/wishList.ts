import { EActivityType, EGuiGuFreelyGiftType as Gift, SystemFunctionIdDefine } from '#enums';
import { WISH_TIERS } from '#features/activities/activity/wish/rules';
import { ActivityService } from '#protocol/activity';
import type { Feature } from '#server/frame/Feature';
import { allowRun } from '../runs';
import { bossInfo, challengeBoss, damageList } from './boss';
import { checkRoleGift, confirmGiftRole, giftRole } from './roleGifts';

/** A draw for a role of the player's choice, a boss that is fought for damage, and the gifts of one role. */
export const wishList: Feature = {
  activity: {
    type: EActivityType.WISH_LIST,
    functionId: SystemFunctionIdDefine.WISH_LIST,
    gifts: [Gift.WISH_GIFT, Gift.WISH_ROLE_GIFT, Gift.WISH_LOGIN_PASS],
    loginDays: { pass: Gift.WISH_LOGIN_PASS },
    ranking: { list: damageList, tiersOf: WISH_TIERS },
    checkGift: checkRoleGift,
    challenge: challengeBoss,
    record: (player, run) => ({ exGiftInfo: giftRole(player, run), wishBoss: bossInfo(player, run) }),
  },
  rankLists: [damageList],

  serve(player) {
    const service = player.service(ActivityService);
    service.on('ExclusiveGiftSureReq', ({ actId, roleId }) => {
      const run = allowRun(player, actId, EActivityType.WISH_LIST);
      confirmGiftRole(player, run, roleId);
      service.ExclusiveGiftSureResp({ actId, exGiftInfo: giftRole(player, run) });
    });
  },
};
