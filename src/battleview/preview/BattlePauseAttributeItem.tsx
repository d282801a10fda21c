/*
 * Fills one row of the attribute list: a label, the value in the running fight and a box for the
 * next one. The entries are the window's own objects, so a number typed here is written straight
 * into what the window later compares and saves.
 */
import { color, space } from '#art/theme';
import { BattleConfig } from '#battle/sim/BattleConfig';
import type { AttrInfo } from '#config/values/AttrInfo';
import { dal } from '#core/dal';
import { type EditBox, type Label, prefab, Row, Shapes } from '#engine';
import { ListViewItem } from '#ui/kit/list';
import { Text } from '#ui/kit/look';
import { Field, limitBox } from './fields';
import { numberIn } from './limits';
import { isAgility } from './previewFight';

/** An attribute of a grid: what its fighter has in the running wave, and what it is to have in the next. */
export class BattlePauseAttributeItem extends ListViewItem<AttrInfo, number> {
  bg!: Shapes;
  attrName!: Label;
  attrValue!: Label;
  editBox!: EditBox;

  override OnInitItem(entries: readonly AttrInfo[], grid: number): void {
    const entry = entries[this._index];
    const fighter = dal.battle.battleLogic?.fighterAt(grid);
    // Grids that hold no role take only agility; for their other attributes the box turns any text
    // into 0.
    const canBeSet = BattleConfig.isRoleGrid(grid) || isAgility(entry.id);
    // Shading goes by the place in the list and not by the attribute's own index, which can skip
    // numbers.
    this.bg.enabled = this._index % 2 === 0;
    this.attrName.text = `[${entry.index}]${entry.name}(${entry.id})`;
    // A grid without a fighter in the running battle shows 0.
    this.attrValue.text = String(fighter?.property.getAttributeValue(entry.id) ?? 0);
    this.editBox.text = String(entry.value);
    limitBox(
      this.editBox,
      text => (canBeSet ? numberIn(text) : 0),
      value => {
        entry.value = value;
      },
    );
  }
}

export const attributeItem = prefab(BattlePauseAttributeItem, f => (
  <Row
    width={524}
    height={48}
    gap={space.small}
    padding={[0, 6, 0, 10]}
    add={<Shapes bind={f.bg} shapes={[{ kind: 'box', fill: color.paperEdge, fillOpacity: 0.3 }]} />}
  >
    <Text bind={f.attrName} size="tiny" grow={1} />
    <Text bind={f.attrValue} size="tiny" tone="soft" />
    <Field name="Value" bind={f.editBox} width={140} />
  </Row>
));
