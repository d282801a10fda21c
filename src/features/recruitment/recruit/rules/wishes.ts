import type { TableSet } from '#config/TableSet';
import { EGeniusType } from '#enums';
import { gradeOfRole, normalRoles } from './draws';

export const WISH_SLOTS = [0, 1, 2];
const TOP_SLOT = 2;

/** The slots that take a role of a grade. */
export function slotsForGrade(grade: EGeniusType): number[] {
  if (grade >= EGeniusType.CHAO_JIA) return [TOP_SLOT];
  return grade === EGeniusType.JIA ? WISH_SLOTS.filter(slot => slot !== TOP_SLOT) : [];
}

/** The normal cards after which a slot opens. */
export function slotOpensAt({ constantTpl }: TableSet, slot: number): number {
  const [first, second] = constantTpl.getConstantValueList('recruit.wish.list.open.num');
  return slot === TOP_SLOT ? second : first;
}

/** The normal cards after which a role can be wished for. Its first row counts, whatever the pool. */
export const wishOpenCount = ({ recruitPoolTpl }: TableSet, roleId: number): number =>
  recruitPoolTpl.getConfigsByItemId(roleId).at(0)?.wishOpenCount() ?? 0;

export const wishableRoles = (tables: TableSet): number[] =>
  normalRoles(tables).filter(id => slotsForGrade(gradeOfRole(tables, id)).length > 0);

/** Whether somebody who has drawn `total` normal cards may put a role into a slot. */
export const fitsSlot = (tables: TableSet, roleId: number, slot: number, total: number): boolean =>
  normalRoles(tables).includes(roleId) &&
  slotsForGrade(gradeOfRole(tables, roleId)).includes(slot) &&
  total >= Math.max(slotOpensAt(tables, slot), wishOpenCount(tables, roleId));
