import { color, space } from '#art/theme';
import { Column, type Label, Nested, prefab, Sprite } from '#engine';
import { breakAttrItem, type RoleInfoBreakAttrItem } from '#roles/breaks/RoleInfoBreakAttrItem';
import type { DestinyGridInfo } from '#roles/records';
import { largeThing } from '#ui/items/icon';
import { Arrives, Celebration, Halo, Headline, turns } from '#ui/kit/celebration';
import { Title } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { type RoleHead, roleHead } from '#ui/people/RoleHead';
import { art } from '../art';
import { gridTitle, mainAttrOf } from '../views';

export interface GridResult {
  readonly newDestinyGridInfo: DestinyGridInfo;
  readonly oldLevel: number;
}

/** A destiny in the middle of its dial, and its main attribute before and after several levels. */
export class DestinyGridLevelUpResultWindow extends UIBaseWindow<GridResult> {
  picture!: Sprite;
  wearer!: RoleHead;
  LabelName!: Label;
  attr!: RoleInfoBreakAttrItem;

  protected override initView(): void {
    const { newDestinyGridInfo: grid, oldLevel } = this.initData;
    this.picture.picture = largeThing(grid.itemTpl?.display() ?? 0);
    this.wearer.node.active = grid.roleId > 0;
    this.wearer.updateView(grid.roleId);
    this.LabelName.text = gridTitle(grid);
    this.attr.updateView({ oldInfo: mainAttrOf(grid, oldLevel), newInfo: mainAttrOf(grid) });
  }
}

const SIDE = 286;

export default prefab(DestinyGridLevelUpResultWindow, f => (
  <Celebration
    ground={art.sky()}
    scene={[
      <Arrives way={turns}>
        <Sprite picture={art.dial()} />
      </Arrives>,
      <Halo tint={color.goldLight} size={400} />,
      <Sprite bind={f.picture} width={SIDE} height={SIDE} />,
      <Nested of={roleHead} bind={f.wearer} x={-120} y={-110} scale={1.5} />,
    ]}
  >
    <Headline text="#destinyGrid.raised" />
    <Title bind={f.LabelName} tone="light" />
    <Column gap={space.small} align="center" padding={[space.small, 0, space.large, 0]}>
      <Title text="#destinyGrid.v2.text.9" size="heading" tone="white" />
      <Nested of={breakAttrItem} bind={f.attr} />
    </Column>
  </Celebration>
));
