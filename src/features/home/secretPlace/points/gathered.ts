import { goods, type RewardItem } from '#core/text/rewards';
import type { SecretPlaceGoods } from '#protocol/secretPlace';

export const thingsOf = (gathered: Iterable<SecretPlaceGoods>): RewardItem[] =>
  Array.from(gathered, ({ id, num }) => goods(id, num));
