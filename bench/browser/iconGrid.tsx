import { ItemIconParamsInfo } from '#config/values';
import { world } from '#content/world';
import { prefab } from '#engine';
import { EHeadResType, EWindowType } from '#enums';
import { BaseItem, baseItem } from '#ui/items/icon';
import { FullWindow } from '#ui/kit/look';
import { SuperScrollView } from '#ui/kit/scroll';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { WindowKit } from '#ui/kit/WindowKit';
import { fullWindow, windowTable } from '#ui/kit/WindowTable';

const ICONS = 500;

/** Items of all kinds, spread evenly over the table, so that new pictures and layers keep coming. */
function records(): ItemIconParamsInfo[] {
  const items = Object.values(world).flatMap(feature => feature.item ?? []);
  return Array.from({ length: ICONS }, (_, index) => {
    const { id } = items[Math.floor((index * items.length) / ICONS)];
    return new ItemIconParamsInfo(EHeadResType.GOODS, id, 1 + 37 * index, { canTouch: true });
  });
}

class IconGrid extends UIBaseWindow {
  grid!: SuperScrollView;

  protected override start(): void {
    const list = records();
    this.grid.onItemRender = (index, node) => node.getComponent(BaseItem)!.init(list[index]);
    this.grid.itemCount = list.length;
  }
}

const iconGrid = prefab(IconGrid, f => (
  <FullWindow title="500">
    <SuperScrollView bind={f.grid} itemPrefab={baseItem} spacing={{ x: 4, y: 4 }} grow={1} />
  </FullWindow>
));

/** As a full window, below which nothing goes on; it borrows the type of the sample's. */
export function openIconGrid(): Promise<unknown> {
  const type = EWindowType.SAMPLE_LEDGER;
  WindowKit.instance.addTables([windowTable('bench', { [type]: fullWindow(async () => ({ default: iconGrid })) })]);
  return WindowKit.instance.OpenWindow<EWindowType>(type);
}
