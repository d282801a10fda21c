import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import type { TableSet } from '#config/TableSet';
import type { Bonus } from './Bonus';
import { skillsOf } from './skills';
import { amountsOf } from './sums';

/** What a sky book gives by the row of its level. */
export const bookBonus = (row: tpl.GodWareSoulTpl | null | undefined): Required<Omit<Bonus, 'replacements'>> => ({
  attributes: amountsOf(elements(row, 'baseAttribute')),
  skills: skillsOf(elements(row, 'serverSkill')),
});

/** From this level on a role carries a book. Without the constant it is no number, and no level reaches it. */
export const readingLevel = ({ constantTpl }: TableSet): number =>
  Number.parseInt(constantTpl.getConstantValueStr('god.ware.limit.lv'), 10);

/** The item that stands in for missing pages. */
export const sealId = ({ constantTpl }: TableSet): number => constantTpl.getConstantValue('god.ware.replace.id');

/** For how many of these pages one seal stands; 0 where it does not. */
export function pagesPerSeal(tables: TableSet, pageId: number): number {
  const pack = tables.goodsGiftPackTpl.getGoodsGiftPackTpl(sealId(tables));
  const pages = elements(pack, 'goods').find(one => one.id() === pageId);
  return pages?.num() ?? 0;
}
