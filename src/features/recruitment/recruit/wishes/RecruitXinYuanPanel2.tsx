import { space } from '#art/theme';
import { groupBy } from '#config/groupBy';
import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Column, Component, Fill, Grid, type Label, type Node, prefab, Scroll, whole } from '#engine';
import { Alert } from '#ui/kit/alert';
import { Divider, Text } from '#ui/kit/look';
import { TabPanelComp } from '#ui/kit/tab';
import { wishableRoles, wishOpenCount } from '../rules/wishes';
import { type RoleChoice, showRoleChoices } from './RecruitZhuFuItem';
import { lockText, type WishDraft } from './WishDraft';

/** Roles that can be wished for after the same number of further draws. */
export class RecruitWishTipsLayout extends Component {
  tipsLabel!: Label;
  layoutNode!: Node;

  updateView(missing: number, roleIds: readonly number[]): void {
    this.tipsLabel.text = lockText(missing);
    showRoleChoices(
      this.layoutNode,
      roleIds.map(roleId => ({ roleId, isGrey: true })),
    );
  }
}

const lockGroup = prefab(RecruitWishTipsLayout, f => (
  <Column gap={space.small}>
    <Divider />
    <Text bind={f.tipsLabel} size="small" tone="cinnabar" align="center" />
    <Grid bindNode={f.layoutNode} columns={4} gap={16} lineGap={space.tight} />
  </Column>
));

function choiceOf(roleId: number, draft: WishDraft): RoleChoice {
  const isGrey = draft.isFull(roleId);
  const onTap = () => (isGrey ? Alert.show(Locale('recruit_wish_full')) : draft.toggle(roleId));
  return { roleId, isGrey, isChosen: draft.has(roleId), onTap };
}

/** Every role that can be wished for, and below them those who need more draws first. */
export class RecruitXinYuanPanel2 extends TabPanelComp {
  roleLayout!: Node;
  content!: Node;

  override updateView(draft: WishDraft): void {
    const { recruit, tploader } = dal;
    const byMissing = groupBy(wishableRoles(tploader), id =>
      Math.max(wishOpenCount(tploader, id) - recruit.normalTotal, 0),
    );
    const open = byMissing.get(0) ?? [];
    const locked = [...byMissing].filter(([missing]) => missing > 0);
    showRoleChoices(
      this.roleLayout,
      open.map(id => choiceOf(id, draft)),
    );
    UpdateLayoutItemList(this.content, lockGroup, locked, (node, [missing, roleIds]) =>
      node.getComponent(RecruitWishTipsLayout)!.updateView(missing, roleIds),
    );
  }
}

export const freePanel = prefab(RecruitXinYuanPanel2, f => (
  <Fill>
    <Scroll name="roles" gap={space.small} padding={[space.tight, 0, 0, 0]} {...whole}>
      <Grid bindNode={f.roleLayout} columns={4} gap={16} lineGap={space.tight} />
      <Column bindNode={f.content} gap={space.small} />
    </Scroll>
  </Fill>
));
