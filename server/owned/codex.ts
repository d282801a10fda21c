import { RoleService } from '#protocol/role';
import type { Grown } from '#roles/rules/Grown';
import type { Player } from '../frame/Player';
import { playerState } from '../frame/state';

export interface Book {
  /** The id of the role's row. */
  readonly roleId: number;
  /** 0 until it is activated. */
  level: number;
  /** The highest quality at which the role was ever owned. */
  number: number;
  /** The qualities of the story gifts that were claimed. */
  readonly claimed: number[];
}

export const books = playerState('codex', (): Book[] => []);

export const findBook = (player: Player, roleId: number): Book | undefined =>
  books(player).find(book => book.roleId === roleId);

export function enterInCodex(player: Player, roles: readonly Grown[]): void {
  const changed = new Set<Book>();
  for (const { id, quality } of roles) {
    const known = findBook(player, id);
    if (known && known.number >= quality) continue;
    const book = known ?? { roleId: id, level: 0, number: 0, claimed: [] };
    if (!known) books(player).push(book);
    book.number = quality;
    changed.add(book);
  }
  if (changed.size > 0) player.service(RoleService).RoleBookUpdate({ infos: [...changed] });
}
