import { space } from '#art/theme';
import { elements } from '#config/elements';
import { dal } from '#core/dal';
import { FormatCommonNum } from '#core/text/FormatCommonNum';
import { Locale, LocaleFormat } from '#core/text/Locale';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Column, type Label, Nested, type Node, prefab, Row } from '#engine';
import { Text, Title } from '#ui/kit/look';
import { UIBasePanel } from '#ui/kit/UIBasePanel';
import type { RecommendBattleInfo } from '../records';
import { type LikeBattleNode, likeBattleNode, RecommentBattleRoleItem, recommentBattleRoleItem } from '../views/index';

/** A recommended line-up: its name, its roles and its likes. */
export class LineUpView extends UIBasePanel {
  titleLabel!: Label;
  countLabel!: Label;
  like!: LikeBattleNode;
  cells!: Node;
  private _info: RecommendBattleInfo | undefined;

  protected override onLoad(): void {
    super.onLoad();
    this.listen(dal.role.evtFormationLikeInfo, this.updateLike);
    this.listen(dal.role.evtFormationLikeUpdate, this.updateLike);
  }

  updateView(info: RecommendBattleInfo): void {
    this._info = info;
    const core = elements(info.tpl, 'core');
    this.titleLabel.text = Locale(info.tpl.name());
    UpdateLayoutItemList(this.cells, recommentBattleRoleItem, elements(info.tpl, 'formations'), (node, roleId, index) =>
      node.getComponent(RecommentBattleRoleItem)!.updateIcon(roleId, core.includes(index + 1)),
    );
    this.updateLike();
  }

  onClick_BtnLike(): void {
    if (this._info) dal.role.FormationLikeRequest(this._info.id);
  }

  private updateLike(): void {
    if (!this._info) return;
    this.countLabel.text = LocaleFormat('formation_like_text_3', FormatCommonNum(this._info.currentCount()));
    this.like.udpateState(this._info.likeState());
  }
}

export const lineUpView = prefab(LineUpView, f => (
  <Column gap={space.tight}>
    <Row gap={space.small}>
      <Title bind={f.titleLabel} size="heading" wrap={false} overflow="shrink" grow={1} />
      <Text name="likes" bind={f.countLabel} size="small" tone="faint" wrap={false} />
      <Nested of={likeBattleNode} bind={f.like} />
    </Row>
    <Row bindNode={f.cells} gap={space.small} justify="center" padding={[0, 0, space.tight, 0]} />
  </Column>
));
