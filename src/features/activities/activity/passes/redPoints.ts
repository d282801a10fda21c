import { dal } from '#core/dal';
import {
  EArmorBookTaskType as BookTask,
  EActivityType,
  EGuiGuFreelyGiftType as Gift,
  EGuiGuFreelyTaskType as ValleyTask,
} from '#enums';
import { ActivityChecker } from '../ActivityChecker';
import { conditionOf } from '../lists/condition';
import type { ArmorBookActivityInfo, GuiGuActivityInfo, PassActivityInfo, RecordOf } from '../records';
import { drawOf } from '../records/GuiGuActivityInfo';

type PassType = EActivityType.GUI_GU_FREELY | EActivityType.ARMOR_BOOK;
type Test = () => boolean;

/** Keys are told apart by their length: "…-7-main", "…-7-tab-2" and "…-7-tab2-subTab-1" for activity 7. */
const KeyLength = { MAIN: 3, TAB: 4, SUB_TAB: 5 };

abstract class PassChecker<T extends PassType> extends ActivityChecker<T> {
  protected abstract readonly lists: { readonly DAILY_TASK: number; readonly CHALLENGE_TASK: number };

  /** One test for each tab, in their order. */
  protected abstract tabs(record: RecordOf<T>): Test[];

  protected override onInitRedPoint(): void {
    if (this.numberAt(1) === dal.activityV2.getActivityForType(this.type)?.id) super.onInitRedPoint();
  }

  protected isRed(record: RecordOf<T>): boolean {
    const { length } = this.typeStrList;
    if (length === KeyLength.MAIN) return this.tabs(record).some(test => test());
    const tests =
      length === KeyLength.TAB ? this.tabs(record) : length === KeyLength.SUB_TAB ? this.subTabs(record) : [];
    return tests[this.numberAt(length - 1) - 1]?.() ?? false;
  }

  protected isPassTabRed(record: PassActivityInfo): boolean {
    return this.subTabs(record).some(test => test());
  }

  private subTabs(record: PassActivityInfo): Test[] {
    return [
      () => record.hasPassportAward,
      () => this.hasFinishedTask(record, this.lists.DAILY_TASK),
      () => this.hasFinishedTask(record, this.lists.CHALLENGE_TASK),
    ];
  }
}

/** Keys that begin with "guiGuFreely". "…-7-recruit-item-10" asks for ten tickets. */
export class RedPointGuiGuFreely extends PassChecker<EActivityType.GUI_GU_FREELY> {
  protected readonly type = EActivityType.GUI_GU_FREELY;
  protected readonly lists = ValleyTask;

  protected override isRed(record: GuiGuActivityInfo): boolean {
    const isDraw = this.typeStrList.length === KeyLength.SUB_TAB && this.typeStrList[2] === 'recruit';
    return isDraw ? hasTickets(record, this.numberAt(4)) : super.isRed(record);
  }

  protected tabs(record: GuiGuActivityInfo): Test[] {
    return [
      () => hasTickets(record, 1),
      () => this.isPassTabRed(record),
      () => false,
      () => record.nextTrial !== undefined && record.daysUntil(record.nextTrial) === 0,
      () => hasDayGift(record),
    ];
  }
}

/** Keys that begin with "armorBook". */
export class RedPointArmorBook extends PassChecker<EActivityType.ARMOR_BOOK> {
  protected readonly type = EActivityType.ARMOR_BOOK;
  protected readonly lists = BookTask;

  protected tabs(record: ArmorBookActivityInfo): Test[] {
    return [
      () => this.hasFinishedTask(record, BookTask.ADVANCE_TASK),
      () => hasEarnedGift(record),
      () => this.isPassTabRed(record),
    ];
  }
}

function hasTickets(record: GuiGuActivityInfo, count: number): boolean {
  const row = drawOf(record.actId, 1);
  return row !== undefined && dal.goods.getGoodsAmount(row.itemId()) >= count;
}

function hasDayGift(record: GuiGuActivityInfo): boolean {
  const ids = record.dayGifts.map(gift => gift.giftId());
  return record.hasSuperAward || ids.some(id => record.checkOpenDaily(id) && record.timesBought(id) === 0);
}

/** A gift without a condition never lights. */
function hasEarnedGift(record: ArmorBookActivityInfo): boolean {
  return dal.tploader.guiGuFreelyGiftTpl
    .getTplForTypeActId(record.actId, Gift.ARMOR_BOOK_GIFT)
    .some(gift => conditionOf(gift)?.isOpen && record.timesBought(gift.giftId()) < Number(gift.limit()));
}
