import { dal } from '#core/dal';
import { EActivityType } from '#enums';
import { press } from '#testing/play';

export const WISH = EActivityType.WISH_LIST;
export const Tab = { DAYS: 1, DRAW: 2, ROLE_GIFTS: 3, BOSS: 4, GIFTS: 6 };

export const wishRecord = () => dal.activity.recordOf(WISH)!;

export const enterWishList = (tab: number) => press('Side_WISH_LIST', `Tabs TabItem${tab}`);
