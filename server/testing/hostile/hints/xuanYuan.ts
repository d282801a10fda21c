import { EXuanYuanEventType as Kind } from '#enums';
import { HARD_DIFFICULTY, TOP_LAYER } from '#features/towers/xuanYuan/rules';
import { offerBuffs } from '#server/features/towers/run';
import { ascent, findNode, placeOfOffer } from '#server/features/towers/xuanYuan/state';
import { ownedRoles } from '#server/owned/roles';
import { standBefore, standOnLayer } from '#server/progress/steps/xuanYuan';
import type { Hints } from '../Hints';

export const hints: Hints = {
  fair: {
    TriggerXuanYuanEventRequest: player => standBefore(player, Kind.ADDHP),
    SelectXuanYuanBuffRequest(player) {
      const { run } = ascent(player);
      standOnLayer(player, 1);
      offerBuffs(player.server, run);
      return { ...placeOfOffer(player), buffId: run.offer[0] };
    },
    SelectXuanYuanNpcRequest(player) {
      const place = standBefore(player, Kind.NPC);
      return { ...place, instanceId: findNode(player, place)?.supporters?.[0].instanceId };
    },
    BuyXuanYuanGoodsRequest(player) {
      const place = standBefore(player, Kind.SHOP);
      return { ...place, goodsId: findNode(player, place)?.goodsIds?.[0] };
    },
    UseXuanYuanRecoverGoodsRequest(player) {
      ascent(player).run.wounds[ownedRoles(player)[0].instanceId] = { health: 0, anger: 0 };
      return {};
    },
    ReceiveXuanYuanRewardRequest(player) {
      standOnLayer(player, TOP_LAYER);
      return {};
    },
    XuanYuanBossPreview: () => ({ chapter: 2, difficulty: HARD_DIFFICULTY }),
    EnterXuanYuanNextRequest(player) {
      ascent(player).isBoxDrawn = true;
      return { difficulty: HARD_DIFFICULTY };
    },
  },
};
