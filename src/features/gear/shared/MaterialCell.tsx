import { piece } from '#art/pieces';
import { color, space } from '#art/theme';
import type { ItemIconParamsInfo } from '#config/values';
import { dal } from '#core/dal';
import { FormatCommonNum } from '#core/text/FormatCommonNum';
import { Locale } from '#core/text/Locale';
import { Box, Button, Column, Fill, type Label, type Node, prefab, Sprite } from '#engine';
import { SHORT } from '#ui/items/costs/ItemCost';
import { ICON_SIZE, Icon, type ItemIcon, iconOf, type Thing } from '#ui/items/icon';
import { Alert } from '#ui/kit/alert';
import { CostRow, Text } from '#ui/kit/look';
import { UIBasePanel } from '#ui/kit/UIBasePanel';
import { MATERIAL_SCALE, MaterialPicker, type Spare } from './MaterialPicker';

const UNPICKED_OPACITY = 110;

/** One cost, owned against needed. Where it is paid with a twin, a tap lets the player pick which. */
export class MaterialCell extends UIBasePanel {
  itemIcon!: ItemIcon;
  pickButton!: Node;
  plus!: Node;
  ownLabel!: Label;
  needLabel!: Label;
  /** Takes no taps. */
  isLocked = false;
  private _cost: ItemIconParamsInfo | undefined;
  private _spares: readonly Spare[] | undefined;
  private _picked: Spare | undefined;

  /** 0 leaves the choice to the server. */
  get pickedId(): number {
    return this._picked?.instanceId ?? 0;
  }

  /** With `spares` it is paid with one of them. The pick lasts as long as it is among them. */
  updateCost(cost: Thing, spares?: readonly Spare[]): void {
    this._cost = iconOf(cost);
    this._spares = spares;
    this.show(spares?.find(({ instanceId }) => instanceId === this.pickedId));
  }

  /** Before the next cost is shown. */
  forgetPick(): void {
    this._picked = undefined;
  }

  haveCount(): number {
    if (this._spares) return this._picked ? 1 : this._spares.length;
    return this._cost ? dal.user.purse.getResourceOrGoodsAmount(this._cost.type, this._cost.itemId) : 0;
  }

  checkHaveState(): boolean {
    return this._cost !== undefined && this.haveCount() >= this._cost.amount;
  }

  onClick_BtnPick(): void {
    if (this.isLocked) return;
    if (this._spares?.length) MaterialPicker.open({ spares: this._spares, onPick: spare => this.show(spare) });
    else Alert.show(Locale('role.equip.awaken.text.1'));
  }

  private show(picked: Spare | undefined): void {
    if (!this._cost) return;
    const takesTwin = this._spares !== undefined;
    const icon = iconOf(picked?.icon ?? this._cost, { scale: MATERIAL_SCALE, canTouch: !takesTwin });
    icon.amount = 1;
    this._picked = picked;
    this.pickButton.active = takesTwin;
    this.plus.active = takesTwin && !picked;
    this.itemIcon.updateView(icon);
    this.itemIcon.node.opacity = this.plus.active ? UNPICKED_OPACITY : 255;
    this.ownLabel.text = FormatCommonNum(this.haveCount());
    this.ownLabel.color = this.checkHaveState() ? color.jadeBright : SHORT;
    this.needLabel.text = `/${FormatCommonNum(this._cost.amount)}`;
  }
}

export const materialCell = prefab(MaterialCell, f => (
  <Column align="center" gap={space.tight / 2}>
    <Box width={ICON_SIZE * MATERIAL_SCALE} height={ICON_SIZE * MATERIAL_SCALE}>
      <Icon bind={f.itemIcon} scale={MATERIAL_SCALE} />
      <Sprite bindNode={f.plus} path={piece.button.plus} width={46} height={46} active={false} />
      <Fill name="BtnPick" bindNode={f.pickButton} add={<Button />} active={false} />
    </Box>
    <CostRow height={28} gap={0} padding={[0, 12, 0, 12]}>
      <Text name="own" bind={f.ownLabel} size="small" bold={true} wrap={false} />
      <Text name="need" bind={f.needLabel} size="small" tone="white" wrap={false} />
    </CostRow>
  </Column>
));
