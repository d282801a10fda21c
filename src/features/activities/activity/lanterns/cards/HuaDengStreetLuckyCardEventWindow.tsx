/*
 * Lets the player turn one of several face-down cards and leave once it has been revealed. A tap
 * sends the card's index, the answer names the event and the card to flip, and the end of the flip
 * brings up the leave button. As on the board, a phase field goes together with a lock on the
 * message queue, which is held from the pick until the window closes or the request goes
 * unanswered. Closing also calls back to the opener, which may then open the window again.
 */
import { space } from '#art/theme';
import { dal } from '#core/dal';
import { Column, Fill, Nested, type Node, prefab, Row, Sprite } from '#engine';
import type { RandomEventResp } from '#protocol/activity';
import { outlined, PrimaryButton, Shade, Text, Title } from '#ui/kit/look';
import { ActivityPopup } from '../../frame';
import { art } from '../art';
import { CARDS } from '../rules';
import type { StreetData } from '../StreetWindow';
import { HuaDengStreetLuckyCardItems, luckyCard } from './HuaDengStreetLuckyCardItems';

const PASSED_OVER_OPACITY = 130;

interface LuckyCardData extends StreetData {
  /** Called when the player leaves. */
  readonly close: () => void;
}

/** The fortune teller's cards. One is turned, and only then can the player leave. */
export class HuaDengStreetLuckyCardEventWindow extends ActivityPopup<LuckyCardData> {
  cardContent!: Node;
  closeBtn!: Node;
  /**
   * The lock is held in picked and drawn, but not in open.
   */
  private _phase: 'open' | 'picked' | 'drawn' = 'open';

  protected get runId(): number {
    return this.initData.info.actId;
  }

  /**
   * The order of the children matters: a card's place in this list is the index sent with the
   * pick, and the one by which the answer's idx is looked up.
   */
  private get cards(): HuaDengStreetLuckyCardItems[] {
    return this.cardContent.getComponentsInChildren(HuaDengStreetLuckyCardItems);
  }

  protected override onLoad(): void {
    super.onLoad();
    for (const [index, card] of this.cards.entries()) card.button.onClick = () => this.pick(index);
    this.listen(dal.activity.evtActivityInfoEvent, this.closeOnceDrawn);
    this.listen(dal.activity.evtHuaDengRandomEventpdate, this.reveal);
    // Going back to open lets the player pick again after a lost answer.
    this.listen(dal.general.evtNoAnswer, () => this._phase === 'picked' && this.release());
  }

  /** Closes the window after a draw whose answer was lost with the connection. The board tells which card it was. */
  private closeOnceDrawn(): void {
    // The phase check keeps an info update that comes during a draw from closing the window before
    // the card has been seen.
    if (this._phase === 'open' && !this.initData.info.advInfo.isCardOwed) this.leave();
  }

  onClick_BtnChroose(): void {
    this.leave();
  }

  override onClose(): void {
    // In the open phase no lock is held, so there is none to give back. The opener's callback runs
    // in either case, since the board waits for it before it opens this window again.
    if (this._phase !== 'open') this.release();
    this.initData.close();
  }

  private pick(index: number): void {
    if (this._phase !== 'open') return;
    this._phase = 'picked';
    // Hold the popups back: the contents of the box are shown after the card.
    dal.mq.lock();
    dal.activity.onFetchRandomEventReq(this.runId, index);
  }

  private release(): void {
    this._phase = 'open';
    dal.mq.unLock();
  }

  private reveal({ posEvent, idx }: RandomEventResp): void {
    this._phase = 'drawn';
    // Dims the cards that were not drawn: with idx 1, card 0 goes down to 130 and card 1 keeps its
    // full opacity.
    for (const [index, { node }] of this.cards.entries()) if (index !== idx) node.opacity = PASSED_OVER_OPACITY;
    this.cards[idx].flip(posEvent, () => {
      this.closeBtn.active = true;
    });
  }
}

export default prefab(HuaDengStreetLuckyCardEventWindow, f => (
  <Fill>
    <Shade />
    <Sprite picture={art.booth()} />
    <Column centerY={210} gap={space.tight} align="center">
      <Title text="#huaDengStreet.cardTitle" fontSize={48} tone="light" {...outlined} />
      <Text text="#huaDengStreet.cardAbout" size="small" tone="white" {...outlined} />
    </Column>
    <Row bindNode={f.cardContent} centerY={-30} gap={space.small}>
      {Array.from({ length: CARDS }, (_, index) => (
        <Nested of={luckyCard} name={`Card${index}`} />
      ))}
    </Row>
    <PrimaryButton
      name="BtnChroose"
      bindNode={f.closeBtn}
      text="#huaDengStreet.cardLeave"
      centerY={-280}
      active={false}
    />
  </Fill>
));
