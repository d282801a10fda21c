import { dal } from '#core/dal';
import { EActivityType, EGuiGuFreelyGiftType, EHuaDengStreetTaskType } from '#enums';
import { ActivityChecker } from '../ActivityChecker';
import type { WitchAdventureActivityInfo } from '../records';
import { Dice } from './rules';
import { StreetTab } from './StreetTab';

/** "huaDengStreet", with an activity and a tab after it; a fourth part asks for the purchase of dice alone. */
export class RedPointHuaDengStreet extends ActivityChecker<EActivityType.WITCH_ADVENTURE> {
  protected readonly type = EActivityType.WITCH_ADVENTURE;

  protected isRed(record: WitchAdventureActivityInfo): boolean {
    const { length, 2: tab } = this.typeStrList;
    if (length === 1) return Object.values(StreetTab).some(one => this.isTabRed(record, one));
    if (length === 3) return this.isTabRed(record, tab);
    return length === 4 && hasDiceOnSale(record);
  }

  private isTabRed(record: WitchAdventureActivityInfo, tab: string): boolean {
    if (tab === StreetTab.TASKS) return this.hasFinishedTask(record, EHuaDengStreetTaskType.STREET_TASK);
    if (tab === StreetTab.DAYS) return dal.activity.checkHuaDnegSignRedPoint();
    if (tab !== StreetTab.BOARD) return false;
    return ownsDice() || record.awards.some(award => record.isClaimable(award)) || hasDiceOnSale(record);
  }
}

const ownsDice = (): boolean => Object.values(Dice).some(id => dal.goods.getGoodsAmount(id) > 0);

function hasDiceOnSale(record: WitchAdventureActivityInfo): boolean {
  const gift = dal.tploader.guiGuFreelyGiftTpl.getTplForTypeActId(record.actId, EGuiGuFreelyGiftType.STREET_DICE).at(0);
  return gift !== undefined && Number(gift.limit()) > record.timesBought(gift.giftId());
}
