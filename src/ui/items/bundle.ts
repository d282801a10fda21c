import { gainDemonAllPre, gainDemonRankPre } from './gain/bossRewards';
import { gainRechargePre } from './gain/GainRechargeWindow';
import { gainRewardPre } from './gain/GainRewardWindow';
import { puppets } from './gain/puppets';
import { itemIcon } from './icon';

/** What the kit, which lies below the item views, asks for by path. */
export default {
  prefabs: {
    ItemIcon: itemIcon,
    GainRewardWindow: gainRewardPre,
    GainRechargeWindow: gainRechargePre,
    GainDemonHarmRewardWindow: gainDemonAllPre,
    GainRewardDemonBossWindow: gainDemonRankPre,
  },
  puppets,
};
