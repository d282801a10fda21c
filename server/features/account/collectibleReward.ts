import { parseRewardItemList } from '#core/text/rewards';
import { ErrorCode } from '#enums';
import { WXService } from '#protocol/wx';
import type { Feature } from '#server/frame/Feature';
import { allow } from '#server/frame/Refusal';
import { playerState } from '#server/frame/state';
import { reward } from '#server/owned/things';

const drawn = playerState('collectibleReward', () => ({ collectibleReward: false }));

/** For collecting the game on the mini-game platform. The platform tells nobody who has: everybody may ask once. */
export const collectibleReward: Feature = {
  serve(player) {
    const service = player.service(WXService);
    service.on('GetWXCollectibleReward', () => {
      allow(!drawn(player).collectibleReward, ErrorCode.REWARD_RECEIVE);
      drawn(player).collectibleReward = true;
      const { constantTpl } = player.server.content;
      reward(player, parseRewardItemList(constantTpl.getConstantValueStr('collectible.rewards')));
      service.WXCollectibleRewardResponse(drawn(player));
    });
    return () => service.WXPlayerRecord(drawn(player));
  },
};
