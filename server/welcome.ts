import { Item } from '#content/ids';
import { goods, resource } from '#core/text/rewards';
import { EHeadResType } from '#enums';
import type { Letter } from './features/social/mail';

/** What a new player finds in the mailbox. */
export const welcomeMail: Letter = {
  name: '书童阿砚',
  title: '初入山门',
  contect: '被子晒过了，屋子也扫过了。包袱里是几样路上用的，结是我打的，不太好解。',
  items: [
    resource(EHeadResType.COIN, 20_000),
    resource(EHeadResType.ROLEEXP, 20_000),
    resource(EHeadResType.LING_SHI, 1000),
    goods(Item.RECRUIT_TICKET, 10),
  ],
};
