import { dal } from '#core/dal';
import { RANK_BOARD } from '#core/opening/rankHall';
import { ERankType as Rank } from '#enums';
import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';

const BASE_LISTS = [
  Rank.TYPE107,
  Rank.TYPE108,
  Rank.TYPE109,
  Rank.TYPE110,
  Rank.TYPE111,
  Rank.TYPE112,
  Rank.TYPE201,
  Rank.TYPE202,
];

const hasReward = (type: Rank): boolean => dal.rank.getClaimableReward(type) !== undefined;

/** "xianyuanbang": likes left, or a reach reward; "-allRank": the rewards alone; "-107…": those of one list. */
export class RedPointXianYuanBang extends RedPointCompBase {
  protected override onInitRedPoint(): void {
    if (this.isOpen(RANK_BOARD) && this.isRed()) this.callRedPoint();
  }

  private isRed(): boolean {
    const [, part] = this.typeStrList;
    if (part === undefined) return dal.rank.getLikesLeft(Rank.TYPE102) > 0 || BASE_LISTS.some(hasReward);
    return part === 'allRank' ? BASE_LISTS.some(hasReward) : hasReward(this.leadingNumberAt(1));
  }
}
