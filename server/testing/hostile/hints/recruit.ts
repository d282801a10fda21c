import { EActivityType } from '#enums';
import { blessingRoles } from '#features/recruitment/recruit/rules/blessing';
import { DrawId } from '#features/recruitment/recruit/rules/draws';
import { boxes } from '#server/features/recruitment/boxes';
import { chooseBlessing, wishesAndBlessing } from '#server/features/recruitment/wishes';
import type { Player } from '#server/frame/Player';
import type { Hints } from '../Hints';

const firstBlessing = ({ server }: Player) => ({ tier: 0, roleId: blessingRoles(server.content, 0)[0] });

export const hints: Hints = {
  fair: {
    RecruitRoleRequest: () => ({ recruitId: DrawId.ONE }),
    RecruitAchievemntRequest: player => ({ id: boxes(player).nextId }),
    ChangeRecruitWithListRequest: player => ({ roleIds: wishesAndBlessing(player).wishRoleIds }),
    ChangeRecruitBlessingRequest: firstBlessing,
    ReceiveRecruitBlessingRequest(player) {
      const { tier, roleId } = firstBlessing(player);
      chooseBlessing(player, tier, roleId);
      return { roleId };
    },
    RecruitWishActSelectReq: ({ server }) => ({
      cardId: server.content.recruitWishReplaceTpl.getCardList(EActivityType.WISH_LIST)[1],
    }),
  },
};
