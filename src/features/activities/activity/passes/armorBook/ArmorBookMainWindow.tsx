import { armourPage } from '#art/dress/activities';
import { Sprite } from '#engine';
import { EActivityType, EArmorBookTaskType, EGuiGuFreelyGiftType, EHeadResType } from '#enums';
import { Counter } from '#ui/items/counters';
import { ActivityWindow, activityWindow } from '../../frame';
import { giftPanel, soldOutLast } from '../../lists';
import { passPanel } from '../passport/PassPanel';
import { advanceTaskPanel } from '../tasks/panels';
import { art } from './art';
import { bookPassport } from './look';

export class ArmorBookMainWindow extends ActivityWindow {}

const tab = (key: number) => ({
  key: String(key),
  text: `armor.book.text.tab.${key}`,
  redPointKey: (actId: number) => `armorBook-${actId}-tab-${key}`,
});

const advance = advanceTaskPanel(EArmorBookTaskType.ADVANCE_TASK);
const gifts = giftPanel({ giftType: EGuiGuFreelyGiftType.ARMOR_BOOK_GIFT, isById: true, order: soldOutLast });

export default activityWindow(ArmorBookMainWindow, {
  type: EActivityType.ARMOR_BOOK,
  title: 'armor.book.title',
  background: art.armoury,
  dress: armourPage,
  host: { right: 8, bottom: 2, height: 200 },
  banner: () => <Sprite picture={art.emblem()} height={178} left={2} bottom={28} />,
  purse: () => <Counter resType={EHeadResType.LING_SHI} />,
  tabs: [
    { ...tab(1), about: 'armor.book.text.1', help: 'armor_book_advance', panel: advance },
    { ...tab(2), about: 'armorBook.giftsAbout', help: 'armor_book_gift', panel: gifts },
    { ...tab(3), about: 'armorBook.passAbout', help: 'armor_book_pass', panel: passPanel(bookPassport) },
  ],
});
