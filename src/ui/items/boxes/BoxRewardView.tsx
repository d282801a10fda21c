import { space } from '#art/theme';
import { itemPicture } from '#art/things/itemPicture';
import type { ItemIconParamsInfo } from '#config/values';
import { PathConfig } from '#core/PathConfig';
import { Locale } from '#core/text/Locale';
import { Box, clamp, type Label, prefab, Sprite } from '#engine';
import { EQualityType } from '#enums';
import { ListView, ListViewItem } from '#ui/kit/list';
import { Inset, Popup } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { WindowKit } from '#ui/kit/WindowKit';
import { Icon, type ItemIcon } from '../icon';
import { art } from '../tips/art';

const MOST_COLUMNS = 4;
/** Half a row more tells that the list goes on. */
const ROWS_IN_VIEW = 3.5;
const OPEN_CHEST = PathConfig.Img_ItemIcon.setValues(itemPicture('treasureChest'));

export class BoxRewardIcon extends ListViewItem<ItemIconParamsInfo> {
  itemicon!: ItemIcon;

  override OnInitItem(things: readonly ItemIconParamsInfo[]): void {
    this.itemicon.updateView(things[this._index]);
  }
}

const boxRewardIcon = prefab(BoxRewardIcon, f => (
  <Box width={108} height={108}>
    <Icon bind={f.itemicon} scale={0.8} />
  </Box>
));

export interface BoxPreview {
  readonly title?: string;
  readonly boxList: readonly ItemIconParamsInfo[];
}

/** Shows what a box holds before it can be opened. */
export class BoxRewardView extends UIBaseWindow<BoxPreview> {
  title!: Label;
  listView!: ListView<ItemIconParamsInfo>;

  static open(data: BoxPreview): void {
    WindowKit.instance.PushView(boxRewardPre, data);
  }

  protected override initView(): void {
    const { title, boxList } = this.initData;
    const { listView } = this;
    this.title.text = title || Locale('box.preview.title');
    for (const thing of boxList) thing.resetOptions({ scale: 0.8, canTouch: true });
    // A short row stands in the middle.
    listView.m_Row = clamp(boxList.length, 1, MOST_COLUMNS);
    listView.node.height = Math.min(Math.ceil(boxList.length / MOST_COLUMNS), ROWS_IN_VIEW) * listView.cellSize.height;
    listView.InitWithNum(boxList.length, boxList);
  }
}

export const boxRewardPre = prefab(BoxRewardView, f => (
  <Popup bindTitle={f.title} gap={space.small}>
    <Box height={150}>
      <Sprite picture={art.halo(EQualityType.GUANHAI)} />
      <Sprite path={OPEN_CHEST} width={136} height={136} />
    </Box>
    <Inset>
      <ListView bind={f.listView} m_CellGameObject={boxRewardIcon} />
    </Inset>
  </Popup>
));
