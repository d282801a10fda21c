import { space } from '#art/theme';
import { FormatCommonNum } from '#core/text/FormatCommonNum';
import type { RewardItem } from '#core/text/rewards';
import { Box, type Children, Column, type Fields, type Label, Row, Sprite } from '#engine';
import { Icon, type ItemIcon, iconOf } from '#ui/items/icon';
import { pictureOf } from '#ui/items/icon/pictureOf';
import { ChoiceItem } from '#ui/kit/list';
import { Text } from '#ui/kit/look';
import type { Choice } from '../AltarPanel';

/** A piece of equipment or a grid, above the material that it would give. */
export abstract class ThingCell<Entry> extends ChoiceItem<Entry, Choice> {
  itemIcon!: ItemIcon;
  resIcon!: Sprite;
  amount!: Label;

  protected showWorth(worth: RewardItem | undefined): void {
    this.resIcon.node.active = worth !== undefined;
    this.amount.text = worth ? FormatCommonNum(worth.number) : '';
    if (worth) this.resIcon.path = pictureOf(iconOf(worth));
  }
}

interface ThingLayoutProps {
  f: Pick<Fields<ThingCell<unknown>>, 'itemIcon' | 'resIcon' | 'amount'>;
  /** Over the icon. */
  children?: Children;
}

export const ThingLayout = ({ f, children }: ThingLayoutProps) => (
  <Column width={108} height={138} align="center">
    <Box width={104} height={104}>
      <Icon bind={f.itemIcon} scale={0.9} />
      {children}
    </Box>
    <Row gap={space.tight} height={30}>
      <Sprite bind={f.resIcon} width={28} height={28} />
      <Text bind={f.amount} size="small" wrap={false} />
    </Row>
  </Column>
);
