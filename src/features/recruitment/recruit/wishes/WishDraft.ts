import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { Event } from '#core/Event';
import { LocaleFormat } from '#core/text/Locale';
import { EGeniusType } from '#enums';
import { Alert } from '#ui/kit/alert';
import { gradeOfRole } from '../rules/draws';
import { fitsSlot, slotsForGrade, WISH_SLOTS } from '../rules/wishes';

const gradeOf = (roleId: number) => gradeOfRole(dal.tploader, roleId);

export const lockText = (missing: number): string => LocaleFormat('recruit_wish_lock_tips', missing);

/** The wishes while they are being chosen; the server hears of them when they are confirmed. */
export class WishDraft {
  readonly evtChange = new Event(this);
  /** By slot; 0 for an empty one. */
  mSelectRole: readonly number[] = WISH_SLOTS.map(slot => dal.recruit.wishes.wishRoleIds.at(slot) ?? 0);

  has(roleId: number): boolean {
    return this.mSelectRole.includes(roleId);
  }

  /** Whether others of its very grade leave a role no slot. The two top grades take the last slot from each other. */
  isFull(roleId: number): boolean {
    const grade = gradeOf(roleId);
    return !this.has(roleId) && slotsForGrade(grade).every(slot => gradeOf(this.mSelectRole[slot]) === grade);
  }

  isSelect(set: tpl.RecruitRecommendTpl): boolean {
    const roleIds = openPartOf(set).filter(id => id !== 0);
    return roleIds.length > 0 && roleIds.every(id => this.has(id));
  }

  /** Takes as much of a set as the open slots allow. */
  takeSet(set: tpl.RecruitRecommendTpl): void {
    if (isSlotOpen(slotsForGrade(EGeniusType.JIA)[0]) && !this.isSelect(set)) this.change(openPartOf(set));
  }

  toggle(roleId: number): void {
    if (this.has(roleId)) {
      this.clear(this.mSelectRole.indexOf(roleId));
      return;
    }
    const slots = slotsForGrade(gradeOf(roleId));
    const slot = slots.find(one => this.mSelectRole[one] === 0) ?? slots[0];
    if (isSlotOpen(slot)) this.change(this.mSelectRole.with(slot, roleId));
  }

  clear(slot: number): void {
    if (isSlotOpen(slot)) this.change(this.mSelectRole.with(slot, 0));
  }

  private change(roleIds: readonly number[]): void {
    this.mSelectRole = roleIds;
    this.evtChange.trigger();
  }
}

/** Tells the player when it is not. */
function isSlotOpen(slot: number): boolean {
  const missing = dal.recruit.wishes.cardsUntilSlot(slot);
  if (missing > 0) Alert.show(lockText(missing));
  return missing === 0;
}

function openPartOf(set: tpl.RecruitRecommendTpl): number[] {
  const [first = 0, second = 0] = elements(set, 'roleIdJia');
  const { tploader, recruit } = dal;
  return [first, second, set.roleIdChaojia()].map((id, slot) =>
    fitsSlot(tploader, id, slot, recruit.normalTotal) ? id : 0,
  );
}
