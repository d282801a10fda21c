import { resource } from '#core/text/rewards';
import { EHeadResType, ESevenDayType } from '#enums';
import { ESevenDayMainTab } from '#features/welfare/sevenDayChallenge/rules';
import { gain } from '#server/owned/things';
import type { Hints } from '../Hints';

export const hints: Hints = {
  fair: {
    SevenDayChallengeBuy(player) {
      const [ware] = player.server.content.sevenDayChallengeGoodTpl.getGoodList(
        ESevenDayType.DEVIL,
        1,
        ESevenDayMainTab.BUY,
      );
      gain(player, [resource(EHeadResType.LING_SHI, 5000)]);
      return { goodId: ware.id() };
    },
  },
};
