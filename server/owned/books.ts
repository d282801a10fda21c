import { elements } from '#config/elements';
import { ErrorCode } from '#enums';
import { GodWareService } from '#protocol/godWare';
import type { Player } from '../frame/Player';
import { allow } from '../frame/Refusal';
import { playerState } from '../frame/state';
import { goodsAmount, setGoods } from './goods';

export interface OwnedBook {
  /** Also the id of its item. */
  readonly godwareId: number;
  level: number;
  /** The instance id of the role that carries it; 0 for none. */
  roleId: number;
}

/** What a book that the player has already falls apart into. */
export const PAGES_OF_COPY = 30;

export const shelf = playerState('skyBooks', () => ({ books: [] as OwnedBook[] }));

const findBook = (player: Player, id: number) => shelf(player).books.find(book => book.godwareId === id);

/** Refuses a book that the player does not have. */
export function ownedBook(player: Player, id: number): OwnedBook {
  const book = findBook(player, id);
  allow(book !== undefined, ErrorCode.ERROR_PARAMETER);
  return book;
}

export const bookOf = (player: Player, roleId: number): OwnedBook | undefined =>
  shelf(player).books.find(book => book.roleId === roleId);

export function gainBook(player: Player, godwareId: number, number: number): void {
  const isNew = number > 0 && !findBook(player, godwareId);
  if (isNew) {
    const book = { godwareId, level: 1, roleId: 0 };
    shelf(player).books.push(book);
    player.service(GodWareService).UnlockGodWareResponse({ godWareInfo: [book] });
  }
  const copies = isNew ? number - 1 : number;
  const [page] = elements(player.server.content.godwareSoulTpl.getConfigByGodwareIdAndLevel(godwareId, 1), 'consumeRe');
  if (copies > 0 && page) setGoods(player, page.id(), goodsAmount(player, page.id()) + copies * PAGES_OF_COPY);
}
