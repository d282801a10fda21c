import { EActivityType } from '#enums';
import type { Hints } from '../Hints';

const actId = EActivityType.WISH_LIST;

export const hints: Hints = {
  fair: {
    ExclusiveGiftSureReq: ({ server }) => ({ actId, roleId: server.content.actChooseRoleTpl.getGiftDefault(actId) }),
  },
};
