import { Item } from '#content/ids';
import { goods, resource } from '#core/text/rewards';
import { EHeadResType } from '#enums';
import type { Letter } from './features/social/mail';

/** What a new player finds in the mailbox. */
export const welcomeMail: Letter = {
  name: '青云掌门',
  title: '初入山门',
  contect: '道友远道而来，一路辛苦。薄礼几样，权作盘缠。招仙台上正有侠客等候，不妨先去一见。',
  items: [
    resource(EHeadResType.COIN, 20_000),
    resource(EHeadResType.ROLEEXP, 20_000),
    resource(EHeadResType.LING_SHI, 1000),
    goods(Item.RECRUIT_TICKET, 10),
  ],
};
