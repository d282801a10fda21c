import { elements } from '#config/elements';
import { goods, type RewardItem } from '#core/text/rewards';
import { ErrorCode } from '#enums';
import { GodWareService } from '#protocol/godWare';
import { bookBonus, pagesPerSeal, readingLevel, sealId } from '#roles/rules/books';
import type { Feature } from '#server/frame/Feature';
import type { Player } from '#server/frame/Player';
import { allow } from '#server/frame/Refusal';
import { bookOf, type OwnedBook, ownedBook, shelf } from '#server/owned/books';
import { pushPower } from '#server/owned/power';
import { ownedRole } from '#server/owned/roles';
import { amountOf, pay, toThings } from '#server/owned/things';

const rowOf = ({ server }: Player, { godwareId, level }: OwnedBook) =>
  server.content.godwareSoulTpl.getConfigByGodwareIdAndLevel(godwareId, level);

/** What the next level takes: the ink, and the pages. */
export function bookCost(player: Player, book: OwnedBook): [ink: RewardItem[], pages: RewardItem[]] {
  const row = rowOf(player, book);
  return [toThings(elements(row, 'consumeFi')), toThings(elements(row, 'consumeRe'))];
}

/** The pages that the player has, and whole seals for the rest. */
function withSeals(player: Player, pages: RewardItem): RewardItem[] {
  const { content } = player.server;
  const missing = pages.number - amountOf(player, pages);
  const rate = pagesPerSeal(content, pages.itemId);
  if (missing <= 0 || rate === 0) return [pages];
  return [{ ...pages, number: pages.number - missing }, goods(sealId(content), Math.ceil(missing / rate))];
}

export function raiseBook(player: Player, id: number): void {
  const book = ownedBook(player, id);
  allow(book.level < player.server.content.godwareSoulTpl.getMaxLevel(id), ErrorCode.CONDITIONS_NOT_MET);
  const [ink, pages] = bookCost(player, book);
  pay(player, [...ink, ...pages.flatMap(one => withSeals(player, one))]);
  book.level++;
  player.service(GodWareService).GodWareUpLevelResponse({ update: book });
  pushPower(player);
}

/** The role's last book goes back on the shelf; one that another role carries changes hands. */
export function carryBook(player: Player, id: number, roleId: number): void {
  const book = ownedBook(player, id);
  allow(ownedRole(player, roleId).level >= readingLevel(player.server.content), ErrorCode.CONDITIONS_NOT_MET);
  allow(book.roleId !== roleId, ErrorCode.NOT_CHANGE);
  const before = bookOf(player, roleId);
  if (before) before.roleId = 0;
  book.roleId = roleId;
  player.service(GodWareService).GodWareUpEquipResponse({ update: before ? [before, book] : [book] });
  pushPower(player);
}

/** Puts the role's book, if it has one, back on the shelf. The caller calls `pushPower`. */
export function returnBook(player: Player, roleId: number): void {
  const book = bookOf(player, roleId);
  if (!book) return;
  book.roleId = 0;
  player.service(GodWareService).GodWareUnEquipResponse({ update: book });
}

export const skyBook: Feature = {
  serve(player) {
    const service = player.service(GodWareService);
    const push = () => service.GodWareResponse({ godWareInfo: shelf(player).books });
    service
      .on('GodWareRequest', push)
      .on('GodWareUpLevelRequest', ({ godWareId }) => raiseBook(player, godWareId))
      .on('GodWareUpEquipRequest', ({ godWareId, roleId }) => carryBook(player, godWareId, roleId))
      .on('GodWareUnEquipRequest', ({ godWareId, roleId }) => {
        allow(ownedBook(player, godWareId).roleId === ownedRole(player, roleId).instanceId, ErrorCode.NOT_CHANGE);
        returnBook(player, roleId);
        pushPower(player);
      });
    return push;
  },

  roleBonus(player) {
    const byReader = new Map(shelf(player).books.map(book => [book.roleId, book]));
    return role => {
      const book = byReader.get(role.instanceId);
      return book ? bookBonus(rowOf(player, book)) : {};
    };
  },

  onRoleRemoved(player, { instanceId }) {
    returnBook(player, instanceId);
    return [];
  },
};
