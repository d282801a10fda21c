import { parseRewardItemList } from '#core/text/rewards';
import { ErrorCode } from '#enums';
import { PrivilegeService } from '#protocol/privilege';
import type { Feature } from '#server/frame/Feature';
import { allow } from '#server/frame/Refusal';
import { playerState } from '#server/frame/state';
import { gain } from '#server/owned/things';

export const welcome = playerState('createRoleReward', () => ({ isDue: true }));

/** What a new player is given once. The window that asks for it shows the popup itself. */
export const createRoleReward: Feature = {
  serve(player) {
    const service = player.service(PrivilegeService);
    const push = () => service.CreateRoleRewardResponse(welcome(player));

    service.on('CreateRoleRewardRequest', () => {
      allow(welcome(player).isDue, ErrorCode.REWARD_RECEIVE);
      welcome(player).isDue = false;
      gain(player, parseRewardItemList(player.server.content.constantTpl.getConstantValueStr('frist.rewards')));
      push();
    });

    return push;
  },
};
