import { dal } from '#core/dal';
import { ECampType, type EOutlineType } from '#enums';
import { getRoleListSort } from '../../lists';
import type { RoleInfo } from '../../records';
import { canRolePoJing } from '../materials';
import type { RiseChoice } from '../RiseChoice';

const first = (a: boolean, b: boolean): number => Number(b) - Number(a);

const amongSpirits = (a: RoleInfo, b: RoleInfo): number =>
  b.quality - a.quality || first(a.camp !== ECampType.NONE, b.camp !== ECampType.NONE) || a.camp - b.camp;

const cheapestFirst = (a: RoleInfo, b: RoleInfo): number =>
  a.genius - b.genius || a.quality - b.quality || a.level - b.level || getRoleListSort(b, a);

const finestFirst = (a: RoleInfo, b: RoleInfo): number =>
  first(!a.isQualityMax, !b.isQualityMax) ||
  b.genius - a.genius ||
  b.quality - a.quality ||
  b.level - a.level ||
  getRoleListSort(a, b);

/** Those that pass and those that do not, each in the order that they had. */
function split<T>(list: readonly T[], passes: (one: T) => boolean): [T[], T[]] {
  const halves: [T[], T[]] = [[], []];
  for (const one of list) halves[passes(one) ? 0 : 1].push(one);
  return halves;
}

/** What the altar lists under one filter. All that does not depend on the player's choice is worked out once. */
export class RiseStock {
  /** In the model's order. */
  readonly entries: readonly RoleInfo[];
  private readonly _roles: readonly RoleInfo[];
  private readonly _spirits: readonly RoleInfo[];
  private readonly _ready: ReadonlySet<RoleInfo>;

  /** A spirit body has a camp, but no outline. */
  constructor(camp: ECampType, outline: EOutlineType) {
    const [roles, spirits] = [dal.role.getRoleList(camp, outline), dal.role.rises.getSpiritBodyList(camp)];
    this.entries = [...roles, ...spirits];
    const materials = dal.role.rises.getRolePoJingMap(this.entries);
    this._ready = new Set(roles.filter(role => canRolePoJing(role, materials)));
    this._roles = roles.sort(finestFirst);
    this._spirits = spirits.sort(amongSpirits);
  }

  /** With what is listed here. */
  canRise(entry: RoleInfo): boolean {
    return this._ready.has(entry);
  }

  /** Who can rise comes first; once a role is chosen, that one and then what can pay for it. */
  inOrder(choice: RiseChoice): RoleInfo[] {
    if (!choice.main) return [...split(this._roles, role => this.canRise(role)).flat(), ...this._spirits];
    const serves = (entry: RoleInfo) => choice.canServe(entry);
    const [main, others] = split(this._roles, role => choice.isMain(role));
    const [roles, otherRoles] = split(others, serves);
    const [spirits, otherSpirits] = split(this._spirits, serves);
    return [...main, ...roles.sort(cheapestFirst), ...spirits, ...otherRoles, ...otherSpirits];
  }
}
