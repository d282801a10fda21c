import { ItemIconParamsInfo } from '#config/values';
import { PathUtils } from '#core/util/PathUtils';
import { Component, Nested, type NodeProps, prefab, type Ref, Sprite } from '#engine';
import { EHeadResType } from '#enums';
import { pictureOf } from '../icon/pictureOf';

const SIZE = 40;

/** The bare picture of a resource or an item, for prices and rates. */
export class ResourceSmallIcon extends Component {
  resType = EHeadResType.NONE;
  itemId = 0;
  resIcon!: Sprite;

  /** What is not given stays as it is. */
  showView(resType = this.resType, itemId = this.itemId): void {
    this.resType = resType;
    this.itemId = itemId;
    if (resType !== EHeadResType.NONE) this.resIcon.path = pictureOf(new ItemIconParamsInfo(resType, itemId));
  }

  protected override start(): void {
    this.showView();
  }
}

export const resourceSmallIcon = prefab(ResourceSmallIcon, f => <Sprite bind={f.resIcon} width={SIZE} height={SIZE} />);

interface SmallIconProps extends NodeProps {
  resType?: EHeadResType;
  itemId?: number;
  size?: number;
  bind?: Ref<ResourceSmallIcon>;
}

export const SmallIcon = ({ resType, itemId, size = SIZE, ...props }: SmallIconProps) => (
  <Nested of={resourceSmallIcon} set={{ resType, itemId }} width={size} height={size} {...props} />
);

/** One coin of a shower. */
export class ResItem extends Component {
  icon!: Sprite;

  setResIcon(path: string): void {
    this.icon.path = PathUtils.realImagePath(path);
  }
}

export const resItem = prefab(ResItem, f => <Sprite bind={f.icon} width={56} height={56} />);
