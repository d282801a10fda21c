import { color, space, textSize } from '#art/theme';
import { ItemIconLockType } from '#config/values';
import { PathConfig } from '#core/PathConfig';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Box, Column, Component, Grid, type Label, type Node, prefab, RichText, Sprite, whole } from '#engine';
import type { EGeniusType } from '#enums';
import { roleIcon } from '#roles/views';
import { Icon, type ItemIcon } from '#ui/items/icon';
import { Text } from '#ui/kit/look';
import { art } from '../art';
import type { PoolRole } from './poolRoles';

const SCALE = 0.75;

export class RecruitYuLanItemIcon extends Component {
  icon!: ItemIcon;
  str!: Label;

  initRecruitYuLanItemData({ roleId, rate, isLocked }: PoolRole): void {
    const lockType = isLocked ? ItemIconLockType.SMALL : ItemIconLockType.NONE;
    this.icon.updateView(roleIcon(roleId, { scale: SCALE, canTouch: true, roleOptions: { lockType } }));
    this.str.text = rate === undefined ? '' : `${rate / 100}%`;
  }
}

const cell = prefab(RecruitYuLanItemIcon, f => (
  <Column width={88} align="center">
    <Icon bind={f.icon} scale={SCALE} />
    <Text bind={f.str} size="small" tone="soft" height={28} wrap={false} />
  </Column>
));

export interface PreviewRow {
  readonly grade: EGeniusType;
  readonly roles: readonly PoolRole[];
  /** In place of the grade: when these roles will come. */
  readonly title?: string;
}

export class RecruitYuLanItem extends Component {
  header!: Node;
  band!: Sprite;
  gradeIcon!: Sprite;
  titleLabel!: RichText;
  content!: Node;

  updateView({ grade, roles, title = '' }: PreviewRow): void {
    this.header.active = title === '';
    this.band.picture = art.gradeBand(grade);
    this.gradeIcon.path = PathConfig.Img_geniusIcon.setValues(grade);
    this.titleLabel.node.active = title !== '';
    this.titleLabel.text = title;
    this.content.active = roles.length > 0;
    UpdateLayoutItemList(this.content, cell, roles, (node, role) =>
      node.getComponent(RecruitYuLanItemIcon)!.initRecruitYuLanItemData(role),
    );
  }
}

export const previewRow = prefab(RecruitYuLanItem, f => (
  <Column gap={space.small}>
    <Box bindNode={f.header} height={44}>
      <Sprite bind={f.band} {...whole} />
      <Sprite bind={f.gradeIcon} left={space.small} height={34} />
    </Box>
    <RichText bind={f.titleLabel} fontSize={textSize.small} color={color.goldDeep} />
    <Grid bindNode={f.content} gap={10} lineGap={space.tight} />
  </Column>
));
