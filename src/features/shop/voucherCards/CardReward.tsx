import { space } from '#art/theme';
import type { tpl } from '#config/schema';
import { Locale } from '#core/text/Locale';
import { Column, Component, type Label, type Node, prefab, Row } from '#engine';
import { type ResourceSmallIcon, SmallIcon } from '#ui/items/counters';
import { Icon, type ItemIcon, iconOf } from '#ui/items/icon';
import { Inset, Text, Title } from '#ui/kit/look';

export interface CardRewardView {
  readonly thing: tpl.RewardInfo;
  /** Language keys: when it comes, and what stands before the sum. */
  readonly title: string;
  readonly caption: string;
  /** All that the card brings of it; nothing where there is no end to it. */
  readonly total: number | undefined;
  readonly isActive: boolean;
}

/** What a card gives, each day or once. A tap on the icon opens its tips. */
export class CardReward extends Component {
  icon!: ItemIcon;
  title!: Label;
  caption!: Label;
  sum!: Node;
  total!: Label;
  smallIcon!: ResourceSmallIcon;

  show({ thing, title, caption, total, isActive }: CardRewardView): void {
    const iconStatus = { hadDraw: isActive, locked: !isActive };
    this.icon.updateView(iconOf(thing, { canTouch: true, showAmount: true, iconStatus }));
    this.title.text = Locale(title);
    this.caption.text = Locale(caption);
    this.sum.active = total !== undefined;
    this.total.text = String(total ?? '');
    this.smallIcon.showView(thing.type(), thing.id());
  }
}

export const cardReward = prefab(CardReward, f => (
  <Inset>
    <Row gap={space.medium}>
      <Icon bind={f.icon} scale={0.8} />
      <Column grow={1}>
        <Title bind={f.title} size="heading" />
        <Row gap={space.tight} height={44}>
          <Text bind={f.caption} tone="soft" wrap={false} />
          <Row bindNode={f.sum} gap={space.tight}>
            <SmallIcon bind={f.smallIcon} size={36} />
            <Title bind={f.total} tone="cinnabar" wrap={false} />
          </Row>
        </Row>
      </Column>
    </Row>
  </Inset>
));
