import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import type { TableSet } from '#config/TableSet';
import type { RoleBookInfo } from '#protocol/role';
import { amountsOf, type Sums, sumOf } from './sums';

type Book = Readonly<Pick<RoleBookInfo, 'roleId' | 'level' | 'number'>>;

/** What the activated books give every role. */
export const codexAttributes = ({ roleBooksTpl }: TableSet, books: readonly Book[]): Sums =>
  sumOf(...books.map(({ roleId, level }) => amountsOf(roleBooksTpl.getAttrbutesBuyRoleIdAndLevel(roleId, level))));

/** The story gifts that the book has reached and whose qualities are not among the claimed ones. */
export function dueGifts(tables: TableSet, book: Book, claimed: readonly number[]): tpl.RoleStoryGiftInfo[] {
  const reached = Math.max(1, book.number);
  const gifts = elements(tables.roleTpl.getRoleTpl(book.roleId), 'storyGift');
  return gifts.filter(gift => gift.quality() <= reached && !claimed.includes(gift.quality()));
}
