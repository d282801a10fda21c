import { itemPicture as picture } from '#art/things/itemPicture';
import { EItemType, EPropType, EQualityType as Quality } from '#enums';
import type { Rows } from '../compiler/Feature';
import { firstId, Item } from '../ids';
import { type Label, prop } from '../items/goods';

/** A level of a pass takes 100 of them. */
export const TravelNotes = firstId.activity + 1;
export const ForgeNotes = firstId.activity + 2;

const labels: readonly Label[] = [
  [
    Item.TRAVEL_TICKET,
    '鬼谷帖',
    Quality.DONGFU,
    picture('ghostValleyCard'),
    '信封上写着“当面拆”，拆开是空的。递出一张，鬼谷里便走出一个人来。',
  ],
  [
    Item.GREAT_ACTIVITY_TICKET,
    '九转香',
    Quality.GUANHAI,
    picture('nineTurnIncense'),
    '烟转九个弯才肯散。在祈灵阁最里面的香炉点燃。',
  ],
  [TravelNotes, '奇行见闻', Quality.LIANTI, picture('travelNotes'), '谷中见闻，一事一记。满100条，宝录翻过一页。'],
  [ForgeNotes, '锻甲心得', Quality.LIANTI, picture('forgeNotes'), '哪里敲重了，哪里敲轻了。满100条，宝典翻过一页。'],
];

export const things: Rows<'item'> = labels.map(label => prop(label, EItemType.PROP, EPropType.NOT_USABLE));
