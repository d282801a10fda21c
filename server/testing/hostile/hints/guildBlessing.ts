import { EGuildWishType, EOutlineType } from '#enums';
import type { Hints } from '../Hints';

const FIRST_HOLE = 1101;

export const hints: Hints = {
  fair: {
    GuildWishLevelUpReq: () => ({ id: FIRST_HOLE }),
    GuildWishResetReq: () => ({ type: EGuildWishType.PROTECTION, profession: EOutlineType.DEFENSE }),
  },
};
