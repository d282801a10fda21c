import type { Feature } from '#content/compiler/Feature';
import { Item } from '#content/ids';
import { goods, thingsText } from '#content/write';
import { BeginnersDraws, recruitAchievement, recruitRecommend } from './achievements';
import { recruitPool } from './pools';
import { recruit } from './recruits';
import { roleBox, roleBoxPack } from './roleBox';
import { rule } from './rules';
import { texts } from './texts';

/** How roles are called: ways, pools and their chances, chests for many draws. */
export const recruiting: Feature = {
  recruit,
  recruitPool,
  recruitAchievement,
  recruitRecommend,
  item: [roleBox],
  goodsGiftPack: [roleBoxPack],
  rule,
  texts,
  constants: {
    'recruit.blessing.max': 1000,
    'recruit.blessing.rewards.num': '300_1000',
    'recruit.blessing.open.day': 0,
    'recruit.blessing.open.num': 30,
    'recruit.wish.list.open.num': '20|60',
    'recruit.first.simple.price': 1300,
    // Which normal cards are no matter of luck, and who comes: a guard for the first team, and a star in the first ten.
    // What the lid of the burner has gathered when ten sticks are down.
    'recruit.camp.extra': thingsText(goods(Item.TALENT_DEW, 3)),
    'recruit.welcome.cards': '1_1006|11_1022',
    'recruit.reward.change.number': BeginnersDraws,
  },
};
