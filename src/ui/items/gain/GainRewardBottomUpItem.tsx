import { piece } from '#art/pieces';
import { color, space } from '#art/theme';
import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { Component, type Label, type Node, prefab, Row, Sprite } from '#engine';
import { EHeadResType } from '#enums';
import { Text } from '#ui/kit/look';
import { type ResourceSmallIcon, SmallIcon } from '../counters';

/** What idling brings in a minute. */
export interface IncomeRate {
  readonly type: EHeadResType;
  readonly now: number;
  readonly last?: number;
}

/** The rates of the last stage cleared, with those of the stage before where they differ. */
export function incomeRates(): IncomeRate[] {
  const { stageDataTpl } = dal.tploader;
  const stage = stageDataTpl.getStageDataTpl(dal.fight.stageId);
  const before = stageDataTpl.getStageDataTpl(dal.fight.stageId - 1);
  if (!stage) return [];
  const rates = [
    { type: EHeadResType.COIN, now: stage.hangupMoney(), last: before?.hangupMoney() },
    { type: EHeadResType.ROLEEXP, now: stage.hangupRoleExp(), last: before?.hangupRoleExp() },
    { type: EHeadResType.EXP, now: stage.hangupExp(), last: before?.hangupExp() },
  ];
  return rates.map(rate => (rate.last === rate.now ? { ...rate, last: 0 } : rate));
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
