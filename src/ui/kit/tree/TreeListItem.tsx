import { Box, type Node, prefab, type Vec2 } from '#engine';
import { type EListAnimType, ListViewItem } from '../list';
import type { TreeList } from './TreeList';
import type { TreeListCell } from './TreeListCell';
import { ETreeItemType, type TreeItemInfo } from './treeUnits';

export interface TreeParam {
  readonly treeList: TreeList;
  readonly parent: unknown;
}

/** A place in a `TreeList`, which shows a title, a cell, or nothing. It keeps the nodes of both once it has them. */
export class TreeListItem extends ListViewItem<TreeItemInfo, TreeParam> {
  titleLayer!: Node;
  contentLayer!: Node;
  private _titleItem: TreeListCell | undefined;
  private _contentItem: TreeListCell | undefined;
  private _itemInfo: TreeItemInfo | undefined;

  override OnInitItem(list: readonly TreeItemInfo[], { treeList, parent }: TreeParam): void {
    const info = list[this._index];
    const isTitle = info.type === ETreeItemType.TITLE;
    const isItem = info.type === ETreeItemType.ITEM;
    this._itemInfo = info;
    // Title and cell hear touches themselves: this node is higher than its line and lies over its neighbours.
    this.disabledTouch = true;
    const { width, height } = treeList.contentItemSize!;
    this.node.setSize(width, height);
    this.titleLayer.active = isTitle;
    this.contentLayer.active = isItem;
    if (isTitle) this._titleItem ??= treeList.takeTitle(this.titleLayer);
    if (isItem) this._contentItem ??= treeList.takeContent(this.contentLayer);
    if (isTitle) this._titleItem?.init(this, info, parent);
    if (isItem) this._contentItem?.init(this, info, parent);
  }

  override _offBind(): void {
    for (const cell of [this._titleItem, this._contentItem]) if (cell) cell.bindItem = false;
  }

  /** Reports a tap on what the place shows. */
  triggerCallBack(): void {
    this.triggerCallBackParam('OnItemClick', this._itemInfo);
  }

  override InitAnim(kind: EListAnimType, offset: Vec2): void {
    if (this._itemInfo?.type !== ETreeItemType.NONE) super.InitAnim(kind, offset);
  }
}

export const treeItem = prefab(TreeListItem, f => (
  <Box name="TreeItem">
    <Box bindNode={f.titleLayer} name="TitleLayer" anchorX={0} anchorY={1} left={0} top={0} />
    <Box bindNode={f.contentLayer} name="ContentLayer" anchorX={0} anchorY={1} left={0} top={0} />
  </Box>
));
