import { space } from '#art/theme';
import { priceText } from '#config/tables/priceLabel';
import { Configure } from '#core/settings/Configure';
import { LocaleFormat } from '#core/text/Locale';
import { type Color, Component, Label, type Node, prefab, Row } from '#engine';
import { Strike, Tag } from '../look/marks';
import { Text } from '../look/Text';

/** The full price in the discount edition, as a multiple of the current one. */
const FULL_PRICE_FACTOR = 10;

export interface GiftPriceOptions {
  showDiscountIcon?: boolean;
  showOriginal?: boolean;
  /** A text for the current price, such as "free"; it may have a place for the price itself. */
  currentTextI18nKey?: string;
  colorFix?: { originalColor?: Color; currentColor?: Color };
}

/** The price of a gift; in the discount edition with a crossed-out full price and a discount mark. */
export class GiftPriceTextComp extends Component {
  /** Its children are labels; the second one holds the price. */
  originalPriceView!: Node;
  currentPriceText!: Label;
  /** A label in it holds the discount. */
  discountView!: Node;

  /** `price` in currency units, or a row of the price table. */
  updateView(price: number | { price(): number } | null | undefined, options: GiftPriceOptions = {}): void {
    const { showDiscountIcon = true, showOriginal = true, currentTextI18nKey = '', colorFix } = options;
    const units = typeof price === 'number' ? price : (price?.price() ?? 0) / 100;
    const multiplier = Configure.isAI ? FULL_PRICE_FACTOR : 0;
    const { originalPriceView, discountView, currentPriceText } = this;
    const labels = originalPriceView.children.map(child => child.getComponent(Label));
    originalPriceView.active = multiplier > 0 && showOriginal;
    discountView.active = multiplier > 0 && showDiscountIcon;
    if (originalPriceView.active) labels[1]!.text = priceText(units * multiplier);
    if (discountView.active) {
      const discount = LocaleFormat('base.common.discount.text', multiplier / 10);
      discountView.getComponentInChildren(Label)!.text = discount;
    }
    const current = priceText(units);
    currentPriceText.text = currentTextI18nKey ? LocaleFormat(currentTextI18nKey, current) : current;
    if (colorFix?.currentColor !== undefined) currentPriceText.color = colorFix.currentColor;
    if (colorFix?.originalColor === undefined) return;
    for (const label of labels) if (label) label.color = colorFix.originalColor;
  }
}

export const giftPriceText = prefab(GiftPriceTextComp, f => (
  <Row gap={space.small}>
    <Row bindNode={f.originalPriceView} gap={space.tight}>
      <Text text="#common.fullPrice" size="small" tone="soft" />
      <Text size="small" tone="soft" />
      <Strike />
    </Row>
    <Text bind={f.currentPriceText} size="heading" tone="cinnabar" bold={true} />
    <Tag bindNode={f.discountView} />
  </Row>
));
