/*
 * Builds the top part that a popup nests, and fills it from one item. The quality of the item
 * decides both the halo behind the picture and the colour of the name. The line for the holding is
 * left to the owner, which writes it after updateView, as ItemGainWaysTips does.
 */
import { getCommonQualityColor } from '#art/roleColors';
import { space, textSize } from '#art/theme';
import type { ItemIconParamsInfo } from '#config/values';
import { Box, Column, Component, type Label, Nested, prefab, RichText, Row, Sprite } from '#engine';
import { Inset, Text, Title } from '#ui/kit/look';
import { type BaseItem, baseItem } from '../icon';
import { art } from './art';

/** The top of a popup about one thing: its picture in a halo, its name, a line for the holding, and its story. */
export class ItemHead extends Component {
  halo!: Sprite;
  itemIcon!: BaseItem;
  itemName!: Label;
  amount!: RichText;
  desc!: Label;

  /**
   * Leaves the amount label as it is, so an owner that shows another item must write that line
   * again as well.
   */
  updateView(item: ItemIconParamsInfo): void {
    this.halo.picture = art.halo(item.localQuality);
    this.itemIcon.init(item);
    this.itemName.text = item.name;
    // The darker variant of the quality colour is asked for here, unlike on the floating cards,
    // which take the light shade.
    this.itemName.color = getCommonQualityColor(item.localQuality, { isDarkColor: true });
    this.desc.text = item.description;
  }
}

export const itemHead = prefab(ItemHead, f => (
  <Column gap={space.small}>
    <Row gap={space.medium}>
      <Box width={140} height={124}>
        <Sprite bind={f.halo} />
        <Nested of={baseItem} bind={f.itemIcon} />
      </Box>
      <Column grow={1} gap={space.tight}>
        <Title bind={f.itemName} fontSize={30} />
        <RichText name="amount" bind={f.amount} fontSize={textSize.body} color={0x495379} />
      </Column>
    </Row>
    <Inset padding={[14, 18, 16, 18]}>
      <Text name="desc" bind={f.desc} tone="soft" lineHeight={32} />
    </Inset>
  </Column>
));
