import { space } from '#art/theme';
import type { ItemIconParamsInfo } from '#config/values';
import { Box, prefab } from '#engine';
import { ICON_SIZE, Icon, type ItemIcon, iconOf } from '#ui/items/icon';
import { ChoiceItem, ListView } from '#ui/kit/list';
import { Inset, Popup, Text } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { WindowKit } from '#ui/kit/WindowKit';

/** A piece of equipment or a destiny grid that may be spent on another. */
export interface Spare {
  readonly instanceId: number;
  readonly icon: ItemIconParamsInfo;
}

interface Choice {
  readonly spares: readonly Spare[];
  readonly onPick: (spare: Spare) => void;
}

export const MATERIAL_SCALE = 0.8;

class SpareItem extends ChoiceItem<Spare> {
  itemIcon!: ItemIcon;

  override OnInitItem(spares: readonly Spare[]): void {
    this.itemIcon.updateView(iconOf(spares[this._index].icon, { scale: MATERIAL_SCALE, canTouch: false }));
  }
}

const spareItem = prefab(SpareItem, f => (
  <Box width={ICON_SIZE * MATERIAL_SCALE} height={ICON_SIZE * MATERIAL_SCALE}>
    <Icon bind={f.itemIcon} scale={MATERIAL_SCALE} />
  </Box>
));

/** Lets the player say which of several twins is spent. */
export class MaterialPicker extends UIBaseWindow<Choice> {
  listView!: ListView<Spare>;

  static open(choice: Choice): void {
    WindowKit.instance.PushView(materialPicker, choice);
  }

  protected override onLoad(): void {
    super.onLoad();
    const { spares } = this.initData;
    this.listView.InitCallBackParam({ target: this, OnItemClick: (_, index) => this.pick(spares[index]) });
    this.listView.InitWithNum(spares.length, spares);
  }

  private pick(spare: Spare): void {
    this.initData.onPick(spare);
    this.leave();
  }
}

export const materialPicker = prefab(MaterialPicker, f => (
  <Popup title="#gear.pickMaterial">
    <Text text="#gear.pickMaterialHelp" size="small" tone="soft" align="center" />
    <Inset>
      <ListView
        bind={f.listView}
        m_CellGameObject={spareItem}
        m_Row={4}
        m_Spacing={space.small}
        m_SpacingBetween={space.medium}
        height={250}
      />
    </Inset>
  </Popup>
));
