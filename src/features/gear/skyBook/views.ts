import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { LocaleDesc } from '#core/text/Locale';
import type { GodWareInfo } from '#roles/records';

export const bookName = (book: GodWareInfo): string => LocaleDesc(book.itemTpl?.name());

export const bookTitle = (book: GodWareInfo): string => `${bookName(book)}+${book.level}`;

/** What the skill of a level does; empty where it brings none. */
export function skillText(row: tpl.GodWareSoulTpl | null): string {
  const textId = row?.skill() && dal.tploader.roleSpellTpl.getRoleSkillTpl(row.skill()).infoDes();
  return textId ? LocaleDesc(textId) : '';
}
