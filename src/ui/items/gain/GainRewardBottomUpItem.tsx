import { piece } from '#art/pieces';
import { color, space } from '#art/theme';
import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { Component, type Label, type Node, prefab, Row, Sprite } from '#engine';
import type { EHeadResType } from '#enums';
import { Text } from '#ui/kit/look';
import { type ResourceSmallIcon, SmallIcon } from '../counters';

/** What idling brings in a minute. */
export interface IncomeRate {
  readonly type: EHeadResType;
  readonly now: number;
  readonly last?: number;
}

/** The rates of the last stage cleared, as the map shows them, with those of the stage before where they differ. */
export function incomeRates(): IncomeRate[] {
  const { fight, tploader } = dal;
  const before = fight.idleRates(tploader.stageDataTpl.getStageDataTpl(fight.stageId - 1));
  return fight.idleRates().map(({ type, number: now }) => {
    const last = before.find(rate => rate.type === type)?.number;
    return { type, now, last: last === now ? 0 : last };
  });
}

const perMinute = (amount: number) => `${amount}/${Locale('time_minute_txt')}`;

export class GainRewardBottomUpItem extends Component {
  icon!: ResourceSmallIcon;
  lastLabel!: Label;
  arrowNode!: Node;
  nextLabel!: Label;

  updateView({ type, now, last = 0 }: IncomeRate): void {
    this.icon.showView(type);
    this.nextLabel.text = perMinute(now);
    this.arrowNode.active = last !== 0;
    this.lastLabel.node.active = last !== 0;
    this.lastLabel.text = perMinute(last);
  }
}

export const bottomUpItem = prefab(GainRewardBottomUpItem, f => (
  <Row width={400} height={46} gap={space.medium}>
    <SmallIcon bind={f.icon} size={44} />
    <Text bind={f.lastLabel} tone="white" wrap={false} width={130} height={32} overflow="shrink" />
    <Sprite bindNode={f.arrowNode} path={piece.mark.next} />
    <Text bind={f.nextLabel} color={color.jadeBright} bold={true} wrap={false} />
  </Row>
));
