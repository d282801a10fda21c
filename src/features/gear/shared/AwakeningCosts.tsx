import { space } from '#art/theme';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { Component, Nested, prefab, Row } from '#engine';
import { iconOf } from '#ui/items/icon';
import { Alert } from '#ui/kit/alert';
import { isTwin } from './isTwin';
import { type MaterialCell, materialCell } from './MaterialCell';
import type { Spare } from './MaterialPicker';

/** What an awakening of equipment or of a destiny grid takes: a twin, and one other thing. */
export class AwakeningCosts extends Component {
  material!: MaterialCell;
  other!: MaterialCell;
  /** Whether a cost that is not shown cannot be paid: of two costs of a kind, only the later one has a cell. */
  private _lacksTwin = false;
  private _lacksOther = false;

  /** Without any cost there is no awakening to pay for. */
  get isCovered(): boolean {
    const hasCosts = this.material.node.active || this.other.node.active;
    return hasCosts && !this.lacks(this.material, this._lacksTwin) && !this.lacks(this.other, this._lacksOther);
  }

  /** `sparesOf` lists the twins of an item that may be spent. */
  updateView(costs: readonly tpl.ConsumeInfo[], sparesOf: (itemId: number) => readonly Spare[]): void {
    const twins = costs.filter(cost => isTwin(cost.type()));
    const others = costs.filter(cost => !isTwin(cost.type()));
    const [twin, other] = [twins.pop(), others.pop()];
    this._lacksTwin = twins.some(cost => sparesOf(cost.id()).length < cost.num());
    this._lacksOther = !dal.user.purse.checkCostEnough(others.map(cost => iconOf(cost)));
    this.material.node.active = twin !== undefined;
    this.other.node.active = other !== undefined;
    if (twin) this.material.updateCost(twin, sparesOf(twin.id()));
    if (other) this.other.updateCost(other);
  }

  /** Tells the player what is missing. */
  checkCostEnough(): boolean {
    if (this.lacks(this.material, this._lacksTwin)) Alert.show(Locale('role.equip.awaken.text.2'));
    else if (this.lacks(this.other, this._lacksOther)) Alert.show(Locale('role.equip.awaken.text.3'));
    return this.isCovered;
  }

  private lacks(cell: MaterialCell, lacksHidden: boolean): boolean {
    return lacksHidden || (cell.node.active && !cell.checkHaveState());
  }
}

export const awakeningCosts = prefab(AwakeningCosts, f => (
  <Row gap={space.medium} justify="center">
    <Nested of={materialCell} name="Material" bind={f.material} />
    <Nested of={materialCell} name="OtherCost" bind={f.other} />
  </Row>
));
