import { space } from '#art/theme';
import { dal } from '#core/dal';
import { LocaleDesc, LocaleFormat } from '#core/text/Locale';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Column, type Label, Nested, type Node, prefab, Row } from '#engine';
import { EHeadResType, EQualityType } from '#enums';
import { ESoundType } from '#ui/kit/ESoundType';
import { TipsCard, Title } from '#ui/kit/look';
import { playSound } from '#ui/kit/playSound';
import type { GainedItem, MessageGainFrame, MessageGainReward } from '#ui/kit/queue/messages';
import { WindowKit } from '#ui/kit/WindowKit';
import { type PlayerHead, playerHead } from '#ui/people/PlayerHead';
import { FlyGainRewardsView } from '../fly/FlyGainRewardsView';
import { FlyItemView } from '../fly/FlyItemView';
import { gainedEffect, Icon, type ItemIcon, iconOf } from '../icon';
import { GainPopup, GainScene } from './GainPopup';
import { bottomUpItem, GainRewardBottomUpItem, incomeRates } from './GainRewardBottomUpItem';

/** Each further thing flies longer: more of them would linger over the next screen. */
const MOST_FLYING = 5;
/**
 * The new idle rates come after every stage, so they only pass by: the popup closes after these seconds, and darkens
 * the screen less.
 */
const INCOME = { seconds: 1.4, shade: 130 };

const isFine = (item: GainedItem) => iconOf(item).localQuality >= EQualityType.DONGFU;

/** Whether the idle rates may show. They never cover an offer that the same win brings: the map shows them anyway. */
const mayTellIncome = () => incomeRates().length > 0 && !WindowKit.instance.hasComingWindow;

/** Tells the player what was just gained; when it is closed, the gains fly to where they are kept. */
export class GainRewardWindow extends GainPopup {
  messageNode!: Node;
  baseItem!: ItemIcon;
  itemName!: Label;
  bottomUpNode!: Node;
  headView!: Node;
  playerHead!: PlayerHead;
  headName!: Label;
  private _fly: (() => void) | undefined;
  private _holdsQueue = false;

  /** After a won stage it is called without a message, and tells what idling brings from now on. */
  static show(message?: MessageGainReward, afterStage = false): void {
    if (message && message.result.items.length > 0) gainRewardPre.make().showGains(message);
    else if (afterStage && mayTellIncome()) gainRewardPre.make().showIncome(message);
    else message?.finish();
  }

  static showFrame(message: MessageGainFrame): void {
    gainRewardPre.make().showGainedFrame(message);
  }

  protected override close(): void {
    super.close();
    this._fly?.();
  }

  protected override onDestroy(): void {
    super.onDestroy();
    if (this._holdsQueue) dal.mq.unLock();
  }

  private showGains(message: MessageGainReward): void {
    const { items, simple } = message.result;
    playSound(items.some(isFine) ? ESoundType.GAINREWARDHIGH : ESoundType.GAINREWARDNORMAL);
    this.present('gain.title', message);
    if (simple && items.length === 1) {
      this.showOneLine(items[0]);
      return;
    }
    this.showThings(items, () => ({ effectInfo: gainedEffect }));
    const flying = items.filter(({ type }) => type !== EHeadResType.ROLE).slice(0, MOST_FLYING);
    this._fly = () => FlyGainRewardsView.show(flying.map(item => iconOf(item)));
  }

  private showOneLine(item: GainedItem): void {
    const record = iconOf(item, { canTouch: true, effectInfo: gainedEffect });
    this.showOnly(this.messageNode);
    this.baseItem.updateView(record);
    this.itemName.text = record.name;
  }

  private showIncome(message?: MessageGainReward): void {
    playSound(ESoundType.GAINREWARDNORMAL);
    this.present('gain.incomeTitle', message);
    // Without a message, this has not come through the queue, which would show the next popup at the same time.
    this._holdsQueue = !message;
    if (this._holdsQueue) dal.mq.lock();
    this.closeNode.opacity = INCOME.shade;
    this.closeAfter(INCOME.seconds);
    this.showOnly(this.bottomUpNode);
    UpdateLayoutItemList(this.bottomUpNode, bottomUpItem, incomeRates(), (line, rate) =>
      line.getComponent(GainRewardBottomUpItem)!.updateView(rate),
    );
  }

  private showGainedFrame(message: MessageGainFrame): void {
    const frame = dal.tploader.headTpl.getHeadTplDataById(message.id);
    playSound(ESoundType.GAINREWARDHIGH);
    this.present('gain.title', message);
    this.showOnly(this.headView);
    this.playerHead.showOnlyFrame(message.id);
    this.headName.text = frame ? LocaleFormat('gain.frameName', LocaleDesc(frame.name())) : '';
    this._fly = () => FlyItemView.show(message);
  }

  private showOnly(part: Node): void {
    this.showThings([]);
    part.active = true;
  }
}

export const gainRewardPre = prefab(GainRewardWindow, f => (
  <GainScene f={f}>
    <Row bindNode={f.messageNode} y={-12} gap={space.large} active={false}>
      <Icon bind={f.baseItem} />
      <Title bind={f.itemName} tone="light" />
    </Row>
    <TipsCard
      bindNode={f.bottomUpNode}
      y={-16}
      width={500}
      gap={space.tight}
      align="center"
      padding={[22, 20, 16, 20]}
      active={false}
    />
    <Column bindNode={f.headView} y={-20} gap={space.medium} align="center" active={false}>
      <Nested of={playerHead} bind={f.playerHead} scale={1.2} />
      <Title bind={f.headName} size="heading" tone="light" />
    </Column>
  </GainScene>
));
