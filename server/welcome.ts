import { Item } from '#content/ids';
import { EHeadResType } from '#enums';
import type { Letter } from './features/social/mail';

/** What a new player finds in the mailbox. */
export const welcomeMail: Letter = {
  name: '青云掌门',
  title: '初入山门',
  contect: '道友远道而来，一路辛苦。薄礼几样，权作盘缠。招仙台上正有侠客等候，不妨先去一见。',
  items: [
    { type: EHeadResType.COIN, itemId: 0, number: 20_000 },
    { type: EHeadResType.ROLEEXP, itemId: 0, number: 20_000 },
    { type: EHeadResType.LING_SHI, itemId: 0, number: 1000 },
    { type: EHeadResType.GOODS, itemId: Item.RECRUIT_TICKET, number: 10 },
  ],
};
