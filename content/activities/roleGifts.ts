import {
  EActivityType as Activity,
  EGuiGuFreelyGiftType as Gift,
  EQualityType as Quality,
  EHeadResType as Res,
} from '#enums';
import type { Rows } from '../compiler/Feature';
import { Item, piecesOf } from '../ids';
import { goods, resource } from '../write';
import { packsOf } from './lists';
import { wanted } from './wishes';

const WISH = Activity.WISH_LIST;

/** Each chosen role has packs of its own: the last ones are for those who already brought it far. */
const steps = [
  { yuan: 6, quality: Quality.FANTI, pieces: 10, off: 80 },
  { yuan: 30, quality: Quality.DONGFU, pieces: 30, off: 70 },
  { yuan: 98, quality: Quality.LONGMEN, pieces: 60, off: 60 },
  { yuan: 198, quality: Quality.YUANYING, pieces: 120, off: 60 },
] as const;

export const roleGifts = packsOf(
  WISH,
  Gift.WISH_ROLE_GIFT,
  wanted.flatMap(({ id, name }) =>
    steps.map(({ yuan, pieces, off }, i) => ({
      name: `${name}的行李·${'一二三四'[i]}`,
      yuan,
      off,
      times: 1,
      standsOut: i === steps.length - 1,
      things: [goods(piecesOf(id), pieces), goods(Item.TALENT_DEW, pieces), resource(Res.LING_SHI, 10 * yuan)],
    })),
  ),
).map((gift, i) => ({ ...gift, roleQuality: steps[i % steps.length].quality }));

export const actExclusiveGift: Rows<'actExclusiveGift'> = wanted.map(({ id }, i) => ({
  id: i + 1,
  actId: WISH,
  roles: [id],
  giftIds: roleGifts.slice(steps.length * i, steps.length * (i + 1)).map(({ giftId }) => giftId!),
}));

export const actChooseRole: Rows<'actChooseRole'> = [
  { id: 1, actId: WISH, gifts: wanted.map(({ id }) => id), giftDefault: wanted[0].id, summonDefault: wanted[0].id },
];
