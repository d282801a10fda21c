import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { FormatCommonNum } from '#core/text/FormatCommonNum';
import { LocaleFormat } from '#core/text/Locale';
import type { FormationLikeInfo } from '#protocol/role';

/** A recommended line-up with its likes. */
export class RecommendBattleInfo {
  constructor(
    readonly id: number,
    readonly tpl: tpl.FormationRecommendTpl,
  ) {}

  get info(): FormationLikeInfo | undefined {
    return dal.role.likes.formationLikeInfo.find(({ id }) => id === this.id);
  }

  currentCount(): number {
    return this.info?.count ?? this.tpl.defaultCount();
  }

  /** "72人收藏" */
  get countText(): string {
    return LocaleFormat('formation_like_text_3', FormatCommonNum(this.currentCount()));
  }

  /** By slot; the line-up is about its core roles. */
  get members(): { readonly roleId: number; readonly isCore: boolean }[] {
    const core = elements(this.tpl, 'core');
    return elements(this.tpl, 'formations').map((roleId, index) => ({ roleId, isCore: core.includes(index + 1) }));
  }

  likeState(): boolean {
    return dal.role.likes.linkeFormationList.includes(this.id);
  }

  checkHave(roleId: number): boolean {
    return dal.role.checkHaveRole(roleId);
  }

  /** Those of its roles that the player owns. */
  getAllHaveRole(): number[] {
    return elements(this.tpl, 'formations').filter(roleId => this.checkHave(roleId));
  }
}
