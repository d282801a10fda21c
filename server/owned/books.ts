import { elements } from '#config/elements';
import { goods, type RewardItem } from '#core/text/rewards';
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

/** Pages that the player gets in place of a further copy of a book. */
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

/**
 * Converts copies of a book into what the player gets: the book itself unless it is owned, and pages for each further
 * copy.
 */
export function withCopiesAsPages(player: Player, godwareId: number, number: number): RewardItem[] {
  const books = findBook(player, godwareId) ? 0 : Math.min(number, 1);
  const [page] = elements(player.server.content.godwareSoulTpl.getConfigByGodwareIdAndLevel(godwareId, 1), 'consumeRe');
  const pages = page ? [goods(page.id(), (number - books) * PAGES_OF_COPY)] : [];
  return [goods(godwareId, books), ...pages].filter(thing => thing.number > 0);
}

export function gainBook(player: Player, godwareId: number, copies: number): void {
  for (const { itemId, number } of withCopiesAsPages(player, godwareId, copies)) {
    if (itemId === godwareId) shelve(player, godwareId);
    else setGoods(player, itemId, goodsAmount(player, itemId) + number);
  }
}

function shelve(player: Player, godwareId: number): void {
  const book = { godwareId, level: 1, roleId: 0 };
  shelf(player).books.push(book);
  player.service(GodWareService).UnlockGodWareResponse({ godWareInfo: [book] });
}
