import { space } from '#art/theme';
import type { tpl } from '#config/schema';
import { Locale } from '#core/text/Locale';
import { Component, Nested, prefab, Row } from '#engine';
import { EHeadResType } from '#enums';
import { Alert } from '#ui/kit/alert';
import { type MaterialCell, materialCell } from './MaterialCell';
import type { Spare } from './MaterialPicker';

/** What an awakening of equipment or of a destiny grid takes: a twin, and one other thing. */
export class AwakeningCosts extends Component {
  material!: MaterialCell;
  other!: MaterialCell;

  /** Without any cost there is no awakening to pay for. */
  get isCovered(): boolean {
    const cells = [this.material, this.other].filter(cell => cell.node.active);
    return cells.length > 0 && cells.every(cell => cell.checkHaveState());
  }

  /** `sparesOf` lists the twins of an item that may be spent. */
  updateView(costs: readonly tpl.ConsumeInfo[], sparesOf: (itemId: number) => readonly Spare[]): void {
    const twin = costs.findLast(cost => cost.type() === EHeadResType.GOODS);
    const other = costs.findLast(cost => cost.type() !== EHeadResType.GOODS);
    this.material.node.active = twin !== undefined;
    this.other.node.active = other !== undefined;
    if (twin) this.material.updateCost(twin, sparesOf(twin.id()));
    if (other) this.other.updateCost(other);
  }

  /** Tells the player what is missing. */
  checkCostEnough(): boolean {
    const lacks = (cell: MaterialCell) => cell.node.active && !cell.checkHaveState();
    if (lacks(this.material)) Alert.show(Locale('role.equip.awaken.text.2'));
    else if (lacks(this.other)) Alert.show(Locale('role.equip.awaken.text.3'));
    return this.isCovered;
  }
}

export const awakeningCosts = prefab(AwakeningCosts, f => (
  <Row gap={space.medium} justify="center">
    <Nested of={materialCell} name="Material" bind={f.material} />
    <Nested of={materialCell} name="OtherCost" bind={f.other} />
  </Row>
));
