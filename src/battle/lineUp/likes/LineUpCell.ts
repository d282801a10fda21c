import { dal } from '#core/dal';
import { LocaleDesc } from '#core/text/Locale';
import { Button, type Label, type Node } from '#engine';
import type { RecommendBattleInfo } from '#roles/records';
import { type LikeBattleNode, showRecommendedRoles } from '#roles/views';
import { ESoundType } from '#ui/kit/ESoundType';
import { ListViewItem } from '#ui/kit/list';
import { playSound } from '#ui/kit/playSound';

/** What the cells of both lists show of a recommended line-up: its name, its roles and its heart. */
export abstract class LineUpCell<Param = void> extends ListViewItem<RecommendBattleInfo, Param> {
  title!: Label;
  roleContainer!: Node;
  likeNode!: LikeBattleNode;

  protected showLineUp(info: RecommendBattleInfo): void {
    this.title.text = LocaleDesc(info.tpl.name());
    this.likeNode.udpateState(info.likeState());
    this.onTap(this.likeNode.node, () => dal.role.likes.FormationLikeRequest(info.id));
    showRecommendedRoles(this.roleContainer, info);
  }

  protected onTap(button: Node, act: () => void): void {
    button.getComponent(Button)!.onClick = () => {
      playSound(ESoundType.DIANJI);
      act();
    };
  }
}
