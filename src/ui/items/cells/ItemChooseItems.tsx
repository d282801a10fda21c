import { piece } from '#art/pieces';
import { space } from '#art/theme';
import type { tpl } from '#config/schema';
import { ItemIconParamsInfo } from '#config/values';
import { dal } from '#core/dal';
import { Column, prefab, Sprite, Toggle } from '#engine';
import { EHeadResType } from '#enums';
import { ListViewItem } from '#ui/kit/list';
import { Icon, type ItemIcon, iconOf } from '../icon';

export interface Choice {
  readonly tpl: tpl.RewardInfo;
  /** How many things the box lets the player take. */
  readonly chooseMax: number;
  /** Called at a tap on the tick box. Changes the chosen ids, or leaves them, and updates the list. */
  readonly cb: (choice: Choice) => void;
}

/** An icon that opens no tips by itself: the cell reports the tap, and the list's owner opens them. */
function iconOfChoice(goods: tpl.RewardInfo): ItemIconParamsInfo {
  const role = dal.tploader.roleTpl.getRoleTpl(goods.id());
  if (!role) return iconOf(goods);
  const options = { level: 1, roleOptions: { genius: role.genius() } };
  return new ItemIconParamsInfo(EHeadResType.ROLE, role.id(), 1, options);
}

/** One thing in a box with a choice. Cells serve many things in turn, so the list's owner keeps the chosen ids. */
export class ItemChooseItems extends ListViewItem<Choice, ReadonlySet<number>> {
  item!: ItemIcon;
  toggle!: Toggle;
  private _choice: Choice | undefined;

  override OnInitItem(choices: readonly Choice[], chosenIds: ReadonlySet<number>): void {
    const choice = choices[this._index];
    const showTick = () => (this.toggle.isOn = chosenIds.has(choice.tpl.id()));
    this._choice = choice;
    this.item.updateView(iconOfChoice(choice.tpl));
    showTick();
    this.toggle.onChange = () => {
      choice.cb(choice);
      showTick();
    };
  }

  override handleTouchEnd(): void {
    this.triggerCallBackParam('OnItemClick', this._choice?.tpl);
  }
}

export const itemChooseItems = prefab(ItemChooseItems, f => (
  <Column width={88} height={128} gap={space.tight} align="center" justify="center">
    <Icon bind={f.item} scale={0.6} />
    <Toggle name="toggle" bind={f.toggle} add={<Sprite path={piece.control.check} />}>
      <Sprite name="mark" path={piece.control.check_on} active={false} />
    </Toggle>
  </Column>
));
