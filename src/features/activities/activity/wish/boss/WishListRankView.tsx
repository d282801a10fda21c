import { wishSlip } from '#art/dress/activities';
import { Nested, prefab } from '#engine';
import { Dressed, Popup } from '#ui/kit/look';
import { type RankTiers, rankTiers } from '../../lists';
import type { WishActivityInfo } from '../../records';
import { WISH_TIERS } from '../rules';
import { WishWindow } from '../WishWindow';

/** The rewards for the places by damage. */
export class WishListRankView extends WishWindow {
  tiers!: RankTiers;

  protected override showRecord({ activityBaseInfo }: WishActivityInfo): void {
    this.tiers.show(WISH_TIERS, activityBaseInfo.endTime);
  }
}

export default prefab(WishListRankView, f => (
  <Popup add={<Dressed dress={wishSlip} />} title="#wish.boss.tiers">
    <Nested of={rankTiers} bind={f.tiers} />
  </Popup>
));
