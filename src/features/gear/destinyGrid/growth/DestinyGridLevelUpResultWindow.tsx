import { space } from '#art/theme';
import { Box, Column, type Label, Nested, prefab } from '#engine';
import { Celebration, Ribbon } from '#roles/breaks/Celebration';
import { Rays } from '#roles/breaks/Rays';
import { breakAttrItem, type RoleInfoBreakAttrItem } from '#roles/breaks/RoleInfoBreakAttrItem';
import type { DestinyGridInfo } from '#roles/records';
import { Icon, type ItemIcon } from '#ui/items/icon/index';
import { Title } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { gridIcon, gridTitle, mainAttrOf } from '../views';

export interface GridResult {
  readonly newDestinyGridInfo: DestinyGridInfo;
  readonly oldLevel: number;
}

/** A grid's main attribute before and after several levels. */
export class DestinyGridLevelUpResultWindow extends UIBaseWindow<GridResult> {
  itemIcon!: ItemIcon;
  LabelName!: Label;
  attr!: RoleInfoBreakAttrItem;

  protected override initView(): void {
    const { newDestinyGridInfo: grid, oldLevel } = this.initData;
    this.itemIcon.updateView(gridIcon(grid, {}, { level: 0 }));
    this.LabelName.text = gridTitle(grid);
    this.attr.updateView({ oldInfo: mainAttrOf(grid, oldLevel), newInfo: mainAttrOf(grid) });
  }
}

export default prefab(DestinyGridLevelUpResultWindow, f => (
  <Celebration>
    <Ribbon text="#destinyGrid.raised" />
    <Box width={300} height={280}>
      <Rays scale={0.6} />
      <Icon bind={f.itemIcon} scale={1.5} />
    </Box>
    <Title bind={f.LabelName} tone="light" />
    <Column gap={space.small} align="center" padding={[space.small, 0, space.large, 0]}>
      <Title text="#destinyGrid.v2.text.9" size="heading" tone="white" />
      <Nested of={breakAttrItem} bind={f.attr} />
    </Column>
  </Celebration>
));
