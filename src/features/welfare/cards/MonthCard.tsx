import { color, space } from '#art/theme';
import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import { priceText } from '#config/tables/priceLabel';
import { dal } from '#core/dal';
import { ownStanding } from '#core/opening/ownStanding';
import { Locale, LocaleDesc, LocaleFormat } from '#core/text/Locale';
import { FormatTime } from '#core/time/FormatTime';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Column, Component, type Label, type Node, prefab, Row, Sprite } from '#engine';
import { Icon, type ItemIcon, iconOf } from '#ui/items/icon';
import { Card, Progress, Text, Title } from '#ui/kit/look';
import type { ProgressBarComp } from '#ui/kit/widgets';
import { art, MONTH_FACE } from '../market/art';
import { CardId, contractOf } from './cards';

/** What a month card pays of one thing. */
export class MonthCardGain extends Component {
  icon!: ItemIcon;
  dailyAmount!: Label;
  totalAmount!: Label;

  show(thing: tpl.RewardInfo, days: number, isActive: boolean): void {
    this.icon.updateView(iconOf(thing, { canTouch: true, iconStatus: { locked: !isActive } }));
    this.dailyAmount.text = LocaleFormat('card.perDay', thing.num());
    this.totalAmount.text = `${Locale('month_card_text_1')} ${thing.num() * days}`;
  }
}

const gainRow = prefab(MonthCardGain, f => (
  <Row gap={space.small}>
    <Icon bind={f.icon} scale={0.7} />
    <Column grow={1}>
      <Text bind={f.dailyAmount} bold={true} wrap={false} />
      <Text bind={f.totalAmount} size="small" tone="cinnabar" wrap={false} />
    </Column>
  </Row>
));

/** Nobody buys a month card: it begins when the player's payments have reached its amount. */
export class MonthCard extends Component {
  face!: Sprite;
  cardName!: Label;
  gains!: Node;
  activatedPanel!: Node;
  remainingDays!: Label;
  notActivatedPanel!: Node;
  payTips!: Label;
  payProgress!: ProgressBarComp;

  show(id: CardId): void {
    const contract = contractOf(id);
    const { money = 0, endTime = 0 } = dal.recharge.getPassCardInfo(id) ?? {};
    const isActive = ownStanding.holdsCard(id);
    this.face.picture = art.monthCard(id === CardId.MONTH ? 'silver' : 'golden');
    this.cardName.text = LocaleDesc(contract.name());
    UpdateLayoutItemList(this.gains, gainRow, elements(contract, 'rewards'), (node, thing) =>
      node.getComponent(MonthCardGain)!.show(thing, contract.duration(), isActive),
    );
    this.activatedPanel.active = isActive;
    this.notActivatedPanel.active = !isActive;
    this.remainingDays.text = LocaleFormat('card.daysLeft', FormatTime(endTime).D);
    this.payTips.text = LocaleFormat('MonthlyPass_1', priceText(Math.max(contract.money() - money, 0) / 100));
    this.payProgress.showShare(money, contract.money());
  }
}

export const monthCard = prefab(MonthCard, f => (
  <Column width={MONTH_FACE.width} gap={space.tight}>
    <Sprite bind={f.face} {...MONTH_FACE}>
      <Title
        bind={f.cardName}
        fontSize={46}
        tone="light"
        outlineColor={color.ink}
        outlineWidth={3}
        wrap={false}
        centerX={0}
        top={28}
      />
    </Sprite>
    <Card>
      <Column bindNode={f.gains} height={170} gap={space.small} justify="center" />
      <Column name="Running" bindNode={f.activatedPanel} height={72} justify="center" align="center">
        <Title text="#tujian_game_71" size="heading" tone="jade" wrap={false} />
        <Text bind={f.remainingDays} size="small" tone="soft" wrap={false} />
      </Column>
      <Column name="Missing" bindNode={f.notActivatedPanel} height={72} gap={space.tight} justify="center">
        <Text bind={f.payTips} size="small" align="center" />
        <Progress bind={f.payProgress} width={242} color="gold" />
      </Column>
    </Card>
  </Column>
));
