import { AttrInfo } from '#config/values';
import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { EFunctionOpenId, type EQualityType } from '#enums';
import { isFunctionOpen } from '#ui/kit/nav/functions';

/** A role's book as it stands now. Its levels are qualities; level 0 is a book that is not activated. */
export class RoleBook {
  /** Takes the id of the role's row. */
  constructor(readonly roleId: number) {}

  /** Some roles have no book. */
  get exists(): boolean {
    return dal.tploader.roleBooksTpl.isRoleBookExist(this.roleId);
  }

  /** The player has owned the role at some time. */
  get isKnown(): boolean {
    return dal.role.codex.getRoleBookInfoById(this.roleId) !== undefined;
  }

  get level(): EQualityType {
    return dal.role.codex.getRoleBookInfoById(this.roleId)?.level ?? 0;
  }

  get isMax(): boolean {
    return dal.tploader.roleBooksTpl.isRoleBookMaxLevel(this.roleId, this.level);
  }

  /** The level that stands for it: before its activation, the first. */
  get shownLevel(): EQualityType {
    return this.level || dal.tploader.roleBooksTpl.getRoleBookMinLevel(this.roleId);
  }

  /** At the end, the last one again. */
  get nextLevel(): EQualityType {
    return this.level === 0 || this.isMax ? this.shownLevel : this.level + 1;
  }

  /** The role has come further than its book. */
  get canAdvance(): boolean {
    const reached = dal.role.codex.getRoleBookInfoById(this.roleId)?.number ?? 0;
    return this.exists && !this.isMax && reached > this.level;
  }

  /** Whether the player can activate or raise the book now. */
  get isPending(): boolean {
    return this.canAdvance && isFunctionOpen(EFunctionOpenId.ROLE_BOOKS);
  }

  /** The attributes that the book gives now. Before its activation, those of the first level, all at 0. */
  get attributes(): AttrInfo[] {
    const attributes = this.attributesAt(this.shownLevel);
    return this.level > 0 ? attributes : attributes.map(({ id }) => new AttrInfo(id, 0));
  }

  get nextAttributes(): AttrInfo[] {
    return this.attributesAt(this.nextLevel);
  }

  get buttonText(): string {
    if (this.isMax) return Locale('skyBook_tips19');
    return Locale(this.level === 0 ? 'role_game_424' : 'role_game_425');
  }

  /** Activates it, or raises it by a level. */
  advance(): void {
    if (this.level === 0) dal.role.codex.ActiveRoleBookRequest([this.roleId]);
    else if (this.canAdvance) dal.role.codex.UpLevelRoleBooksRequest(this.roleId);
  }

  private attributesAt(level: EQualityType): AttrInfo[] {
    const rows = dal.tploader.roleBooksTpl.getAttrbutesBuyRoleIdAndLevel(this.roleId, level);
    return rows.map(row => new AttrInfo(row.id(), row.value()));
  }
}
