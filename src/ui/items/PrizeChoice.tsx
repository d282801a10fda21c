import { piece } from '#art/pieces';
import { Box, type NodeProps, prefab, type Ref, Sprite } from '#engine';
import { ChoiceItem, ListView } from '#ui/kit/list';
import { Inset } from '#ui/kit/look';
import { chosenMark, Icon, type ItemIcon, iconOf, type Thing } from './icon';

const SLOT = 90;
const OPTION = 108;
const COLUMNS = 4;

/** An empty place until its icon shows. */
export const PrizeSlot = ({ bind, ...props }: NodeProps & { bind: Ref<ItemIcon> }) => (
  <Box width={SLOT} height={SLOT} {...props}>
    <Sprite path={piece.mark.slot} width={SLOT} height={SLOT} />
    <Icon name="Chosen" bind={bind} scale={0.8} />
  </Box>
);

/** Filled with the options and the place of the picked one. */
export type PrizeOptionList = ListView<Thing, number | undefined>;

export class PrizeOption extends ChoiceItem<Thing, number | undefined> {
  icon!: ItemIcon;
  mark!: Sprite;

  override OnInitItem(options: readonly Thing[], picked: number | undefined): void {
    const record = iconOf(options[this._index]);
    this.icon.updateView(record);
    this.mark.picture = chosenMark(record);
    this.mark.node.active = this._index === picked;
  }
}

const prizeOption = prefab(PrizeOption, f => (
  <Box width={OPTION} height={OPTION}>
    <Sprite name="Picked" bind={f.mark} width={102} height={102} />
    <Icon bind={f.icon} scale={0.75} />
  </Box>
));

/** Things to pick one from, in a popup. The list's owner hears a tap as `OnItemClick`. */
export const PrizeOptions = ({ bind }: { bind: Ref<PrizeOptionList> }) => (
  <Inset>
    <ListView name="Options" bind={bind} m_CellGameObject={prizeOption} m_Row={COLUMNS} height={OPTION} />
  </Inset>
);
