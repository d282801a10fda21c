import { dal } from '#core/dal';
import { EActivityType, KnownItem } from '#enums';
import { ActivityChecker } from '../ActivityChecker';
import type { WishActivityInfo } from '../records';
import { WishTasks } from './rules';

const LINES = ['sign', 'recruit', 'boss'];
const DRAW_PARTS = ['one', 'ten', 'task'];
const MOST_PARTS = 4;

/** Keys that begin with "wishList": then a line, and then a day or a part of the draw. */
export class RedPointWishList extends ActivityChecker<EActivityType.WISH_LIST> {
  protected readonly type = EActivityType.WISH_LIST;

  protected isRed(record: WishActivityInfo): boolean {
    const { length, 1: line } = this.typeStrList;
    if (length === 1) return LINES.some(one => this.isLineRed(record, one));
    return length <= MOST_PARTS && this.isLineRed(record, line);
  }

  private isLineRed(record: WishActivityInfo, line: string): boolean {
    const part = this.typeStrList.at(2);
    if (line === 'sign') return dal.activity.checkWishListSignRedPoint(part ? this.numberAt(2) : undefined);
    if (line === 'boss') return this.hasFinishedTask(record, WishTasks.BOSS);
    return line === 'recruit' && (part ? [part] : DRAW_PARTS).some(one => this.isDrawRed(record, one));
  }

  private isDrawRed(record: WishActivityInfo, part: string): boolean {
    const tickets = dal.goods.getGoodsAmount(KnownItem.WISH_TICKET);
    if (part === 'one') return tickets >= 1;
    if (part === 'ten') return tickets >= 10;
    const taskId = this.typeStrList.length === MOST_PARTS ? this.numberAt(3) : undefined;
    return part === 'task' && this.hasFinishedTask(record, WishTasks.DRAWS, taskId);
  }
}
