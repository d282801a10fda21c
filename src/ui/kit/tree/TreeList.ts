import { type AnyPrefab, Component, clamp, type Node, type Prefab, type Size, type Vec2 } from '#engine';
import { ListView } from '../list';
import type { NodePoolComp } from '../pool';
import { TreeListContentItem } from './TreeListContentItem';
import { type TreeListItem, type TreeParam, treeItem } from './TreeListItem';
import { TreeListTitleItem } from './TreeListTitleItem';
import { flatten, placeOf, type TreeItemInfo, type TreeSection, type TreeUnits, treeUnits } from './treeUnits';

type TitlePrefab = AnyPrefab & Pick<Prefab<TreeListTitleItem>, 'make'>;
type ContentPrefab = AnyPrefab & Pick<Prefab<TreeListContentItem>, 'make'>;
/** Called with the screen that filled the list as `this`. */
type OnClick = (node: Node, index: number, info: TreeItemInfo) => unknown;

/**
 * Sections, each a title with a grid of cells below it, on one `ListView`: titles and cells may have different heights.
 * Settings hold from the next `updateTreeList` on.
 */
export class TreeList extends Component {
  static override readonly single = true;
  static override readonly needs = [ListView];

  /** The prefab of a title. Its class extends `TreeListTitleItem`. */
  titleItemPre: TitlePrefab | undefined;
  /** The prefab of a cell. Its class extends `TreeListContentItem`. */
  contentItemPre: ContentPrefab | undefined;
  /** Cells in a line. */
  column = 5;
  /** Between the cells of a line (x), and between lines (y). */
  contentSpacing: Vec2 = { x: 0, y: 0 };
  paddingTop = 0;
  paddingLeft = 0;
  /** Pools to take the titles and cells from, where some are to be made in advance. */
  titlePool: NodePoolComp | undefined;
  contentPool: NodePoolComp | undefined;

  private _sections: readonly TreeSection[] = [];
  private _units: TreeUnits = { title: 1, content: 1, lineGap: 0 };

  get listView(): ListView<TreeItemInfo, TreeParam> {
    return this.getComponent(ListView<TreeItemInfo, TreeParam>)!;
  }

  get titleItemSize(): Size | undefined {
    return this.titleItemPre?.size;
  }

  get contentItemSize(): Size | undefined {
    return this.contentItemPre?.size;
  }

  get itemH(): number {
    return this.contentItemSize?.height ?? 0;
  }

  /** Shows the sections. `onClick` is called for taps on titles, too; all titles and cells get `parent`. */
  updateTreeList(
    sections: readonly TreeSection[],
    onClick: OnClick | undefined,
    parent: object,
    done?: () => unknown,
  ): void {
    const { titleItemSize: title, contentItemSize: content, listView, column, contentSpacing } = this;
    if (!title) console.warn('未挂载树状列表标题预制体');
    if (!content) console.warn('未挂载树状列表子项预制体');
    if (!title || !content) {
      done?.();
      return;
    }
    this._sections = sections;
    this._units = treeUnits(title.height, content.height, contentSpacing.y);
    Object.assign(listView, {
      m_CellGameObject: listView.m_CellGameObject ?? treeItem,
      cellSize: content,
      m_Row: column,
      m_Spacing: this._units.lineGap,
      m_SpacingBetween: contentSpacing.x,
      m_PaddingTop: this.paddingTop,
      m_PaddingLeft: this.paddingLeft,
      m_Overhang: Math.max(0, title.height - content.height),
    });
    if (this.titlePool) this.titlePool.itemPre = this.titleItemPre;
    if (this.contentPool) this.contentPool.itemPre = this.contentItemPre;
    listView.InitCallBackParam({ target: parent, OnItemClick: onClick });
    const records = flatten(sections, column, this._units);
    listView.InitWithNum(records.length, records, { treeList: this, parent }, done);
  }

  /** Brings a section's title (position 0) or the line of one of its cells (counted from 1) to the top. */
  selectItemToScrollTop(section: number, position = 0, seconds = 0): void {
    const { listView } = this;
    if (this._sections.length === 0 || (listView.m_useAnim && !listView.hasInitAnim)) return;
    listView.selectItemToScrollTop(this.placeOf(section, position), seconds);
  }

  /** Opens the list at a title or cell, like `openAt` of a `ListView`. A section below 0 stands for none. */
  openAt(section: number, position = 0): void {
    const isThere = section >= 0 && this._sections.length > 0;
    this.listView.openAt(isThere ? this.placeOf(section, position) : -1);
  }

  /** The item that shows a title or cell, if that one is in view. */
  getCellItem(section: number, position = 0): TreeListItem | undefined {
    if (this._sections.length === 0) return undefined;
    return this.listView.getCellItem<TreeListItem>(this.placeOf(section, position));
  }

  scrollTo(offset: number, seconds = 0): void {
    this.listView.scrollTo(offset, seconds);
  }

  scrollToTop(seconds = 0): void {
    this.listView.scrollToTop(seconds);
  }

  scrollToBottom(seconds = 0): void {
    this.listView.scrollToBottom(seconds);
  }

  stopAutoScroll(): void {
    this.listView.stopAutoScroll();
  }

  setEnable(isEnabled: boolean): void {
    this.listView.setEnable(isEnabled);
  }

  /** @internal */
  takeTitle(layer: Node): TreeListTitleItem | undefined {
    return take(this.titlePool, this.titleItemPre, layer).getComponent(TreeListTitleItem);
  }

  /** @internal */
  takeContent(layer: Node): TreeListContentItem | undefined {
    return take(this.contentPool, this.contentItemPre, layer).getComponent(TreeListContentItem);
  }

  private placeOf(section: number, position: number): number {
    const index = clamp(section, 0, this._sections.length - 1);
    return placeOf(this._sections, this.column, this._units, index, position);
  }
}

/** Puts a title or cell into its layer, with its top left corner at the layer's place whatever its anchor is. */
function take(pool: NodePoolComp | undefined, prefab: AnyPrefab | undefined, layer: Node): Node {
  const node = pool?.getItem() ?? prefab!.make().node;
  const { width, height } = prefab!.size;
  node.position = { x: node.anchorX * width, y: (node.anchorY - 1) * height };
  layer.addChild(node);
  return node;
}
