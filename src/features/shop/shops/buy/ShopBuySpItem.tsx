import { space } from '#art/theme';
import { Locale } from '#core/text/Locale';
import { parseRewardItem, type RewardItem } from '#core/text/rewards';
import { Column, Component, type Label, prefab, Scroll } from '#engine';
import { type RewardRow, Rewards } from '#ui/items/RewardRow';
import { Text } from '#ui/kit/look';

/** For certain, one at random, with some luck. */
const SECTIONS = [1, 2, 3];

export interface GiftSection {
  readonly section: number;
  readonly things: readonly RewardItem[];
}

/** Reads "kind_id_amount_section" joined by "|". Sections that hold nothing are left out. */
export function giftSections(giftShow: string): GiftSection[] {
  const entries = giftShow.split('|');
  return SECTIONS.map(section => ({
    section,
    things: entries.filter(entry => Number(entry.split('_')[3]) === section).map(parseRewardItem),
  })).filter(({ things }) => things.length > 0);
}

/** A part of what a gift holds. */
export class ShopBuySpItem extends Component {
  titleLabel!: Label;
  things!: RewardRow;

  updateView({ section, things }: GiftSection): void {
    this.titleLabel.text = Locale(`shop.buy.sp.title.${section}`);
    this.things.show(things);
  }
}

export const spItem = prefab(ShopBuySpItem, f => (
  <Column gap={space.tight}>
    <Text bind={f.titleLabel} size="small" tone="gold" bold={true} />
    <Scroll horizontal={true} vertical={false} height={72}>
      <Rewards bind={f.things} scale={0.6} />
    </Scroll>
  </Column>
));
