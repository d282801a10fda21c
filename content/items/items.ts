import { itemPicture } from '#art/icons/itemKinds';
import { EItemType, EPropType, EQualityType as Quality } from '#enums';
import type { Row, Rows } from '../compiler/Feature';
import { Item } from '../ids';

/** Lies in the bag until something asks for it. */
const token = (id: number, name: string, quality: Quality, display: number, details: string): Row<'item'> => ({
  id,
  name,
  quality,
  display,
  details,
  type: EItemType.PROP,
  prop: { subType: EPropType.TYPE_7 },
});

export const item: Rows<'item'> = [
  token(Item.CHOSEN_CARD, '心愿之人', Quality.DONGFU, itemPicture('fate', 2), '你在许愿时选中的那位侠客。'),
  token(Item.NORMAL_DICE, '花灯骰', Quality.NINGQI, itemPicture('treasure', 3), '灯会上掷出几点，便沿花灯街走几步。'),
  token(Item.LUCKY_DICE, '如意骰', Quality.DONGFU, itemPicture('treasure', 8), '想走几步，便掷出几点。'),
  token(
    Item.BREAKTHROUGH_PILL,
    '破境丹',
    Quality.ZHUHUN,
    itemPicture('pill', 2),
    '冲破境界桎梏的丹药，服下时百脉如沸。',
  ),
  token(Item.RECRUIT_TICKET, '招仙令', Quality.ZHUHUN, itemPicture('token', 1), '持令登台一呼，四方侠客闻声而来。'),
  token(Item.WISH_TICKET, '心愿笺', Quality.DONGFU, itemPicture('talisman', 5), '写下心中那人的名字，投入许愿池。'),
  token(Item.XUANYUAN_POTION, '回春露', Quality.NINGQI, itemPicture('bottle', 1), '在轩辕台上救治负伤的侠客。'),
  token(Item.REFINED_IRON, '百炼玄铁', Quality.ZHUHUN, itemPicture('ore', 0), '旧兵甲回炉所得，可用来淬炼新的装备。'),
  token(Item.DISPATCH_TOKEN, '寻缘符', Quality.NINGQI, itemPicture('talisman', 2), '化作纸鸢飞出，带回新的机缘悬赏。'),
  token(
    Item.FINE_DISPATCH_TOKEN,
    '天机符',
    Quality.DONGFU,
    itemPicture('talisman', 0),
    '窥得一线天机，只带回上等的机缘悬赏。',
  ),
  token(Item.ACTIVITY_TICKET, '祈灵香', Quality.ZHUHUN, itemPicture('essence', 0), '在祈灵阁中点燃，可祈灵一次。'),
  token(
    Item.FINE_ACTIVITY_TICKET,
    '龙涎香',
    Quality.DONGFU,
    itemPicture('essence', 9),
    '在祈灵阁中点燃，祈灵必有回响。',
  ),
  token(
    Item.TOWER_TICKET,
    '登天令',
    Quality.DONGFU,
    itemPicture('token', 2),
    '无尽塔的守塔人认得此令，会为你引见塔中侠客。',
  ),
  token(Item.SMALL_VOUCHER, '代金玉券·小', Quality.ZHUHUN, itemPicture('money', 3), '商行可抵一元，限时使用。'),
  token(Item.VOUCHER, '代金玉券', Quality.DONGFU, itemPicture('money', 4), '商行可抵一元。'),
];
