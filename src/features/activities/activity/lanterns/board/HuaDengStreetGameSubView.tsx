/*
 * Runs the board screen: it checks whether a die can be rolled, sends the request, plays the
 * answer on the street and then lets the record's news show. One phase field steers this, and a
 * lock on the message queue is held for as long as the phase is not idle. A roll goes from
 * fetchRollDice to handleStartChressPlay, land and endRoll, and endRoll is also the way out when
 * no answer comes or the panel is disabled. Record updates during a roll refresh the dice counts
 * but leave the board alone, so the piece does not jump ahead of its walk.
 */
import { color, space } from '#art/theme';
import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { Box, Column, type Label, Nested, type Node, prefab, Row, type Timer, whole } from '#engine';
import { EActHuaDengStreetRandomEventType as Card, EWindowType, EActHuaDengStreetGridType as Kind } from '#enums';
import type { RollDiceResp } from '#protocol/activity';
import { Alert } from '#ui/kit/alert';
import { DarkStrip, RedDot, SmallButton } from '#ui/kit/look';
import type { RedPointComponent } from '#ui/kit/RedPointComponent';
import { WindowKit } from '#ui/kit/WindowKit';
import { playerSkip, type SkipSwitch, skipSwitch } from '#ui/kit/widgets/SkipSwitch';
import { ActivityPanel } from '../../frame';
import type { WitchAdventureActivityInfo } from '../../records';
import { type RoundStrip, roundStrip } from '../awards/RoundStrip';
import { RollButton } from '../dice/RollButton';
import { ANY_FACE, Dice, diceFor, walkFrom } from '../rules';
import { StreetTab } from '../StreetTab';
import { gridTips } from './HuaDengStreetGridItemTips';
import { type Street, street } from './Street';

/** Seconds after a walk until the next roll is taken. */
const CLICK_DELAY = 0.5;

const owned = (dice: number): number => dal.goods.getGoodsAmount(dice);

/** The text about a special rule for the next roll; empty if there is none. */
function omenOf(record: WitchAdventureActivityInfo): string {
  const { pos, posEvent } = record.advInfo;
  // The turning grid comes first: if the piece stands on one, an event that is also pending is not
  // mentioned.
  if (record.gridAt(pos)?.type() === Kind.TURN_ROUND) return Locale('huaDengStreet.omen.back');
  return posEvent === Card.NONE ? '' : Locale(`huaDengStreet.omen.${posEvent}`);
}

/** The board: sends a roll, and keeps the record's news and the popups back until the piece has landed. */
export class HuaDengStreetGameSubView extends ActivityPanel<WitchAdventureActivityInfo> {
  strip!: RoundStrip;
  street!: Street;
  omen!: Node;
  omenText!: Label;
  operationBtnView!: Node;
  normalDiceAmount!: Label;
  luckyDiceAmount!: Label;
  toggle!: SkipSwitch;
  buyDot!: RedPointComponent;
  /**
   * Goes to waiting with the request, walking with the answer, landed at the end of the walk, and
   * back to idle after CLICK_DELAY. The queue lock is taken on leaving idle and given back in
   * endRoll, so a new way out of a roll has to go through endRoll too.
   */
  private _phase: 'idle' | 'waiting' | 'walking' | 'landed' = 'idle';
  private _landing: Timer | undefined;
  private _isCardOpen = false;

  protected override onLoad(): void {
    super.onLoad();
    this.toggle.setUp({ choice: playerSkip('huaDengSkip'), text: 'huaDengStreet.skip' });
    this.toggle.toggle.title.color = color.paper;
    this.street.onGridTap = (gridIdx, node) => this.showTips(gridIdx, node);
    this.listen(dal.activity.evtHuaDengGetStarUpdate, this.updateTurnAward);
    this.listen(dal.activity.evtHuaDengSelectFinalStarAward, this.updateTurnAward);
    this.listen(dal.activity.evtHuaDengUseDiceUpdate, this.handleStartChressPlay);
    // Matters just while a roll waits for its answer. Later phases already have theirs, and ending
    // them here would release the lock in the middle of the walk.
    this.listen(dal.general.evtNoAnswer, () => this._phase === 'waiting' && this.endRoll());
  }

  protected override onDisable(): void {
    super.onDisable();
    // The street stops first, which drops its pending callbacks, so land cannot run after endRoll
    // has set the phase back to idle.
    this.street.stop();
    this.endRoll();
  }

  protected override show(record: WitchAdventureActivityInfo): void {
    this.buyDot.updateTypeList([`huaDengStreet-${record.actId}-${StreetTab.BOARD}-dice`]);
    this.updateItemIcon();
    // The dice counts above are refreshed even in the middle of a roll. The board and the card
    // window have to wait, since the record already holds the result that the walk has yet to
    // show.
    if (this._phase !== 'idle') return;
    this.updateBoard();
    this.checkEvent();
  }

  onClick_BtnRoll(): void {
    this.fetchRollDice(ANY_FACE);
  }

  onClick_BtnLucky(): void {
    if (!this.checkRoll(Dice.LUCKY)) return;
    // fetchRollDice checks again once a face is picked, because the state may have changed while
    // the window was open.
    WindowKit.instance.OpenWindow(EWindowType.HUA_DENG_STREET_USE_DICE, (face: number) => this.fetchRollDice(face));
  }

  onClick_BtnBuyDice(): void {
    if (this._record) WindowKit.instance.OpenWindow(EWindowType.HUA_DENG_STREET_BUY_DICE, { info: this._record });
  }

  private fetchRollDice(face: number): void {
    if (!this.checkRoll(diceFor(face))) return;
    // Leaving idle before the request makes checkRoll turn down a second tap.
    this._phase = 'waiting';
    dal.mq.lock();
    dal.activity.onGetRoleDiceReq(this._record.actId, face);
  }

  /** Whether such a die can be rolled now. If not, the player is led to what comes first. */
  private checkRoll(dice: number): boolean {
    if (!this.isValid || !this._record || this._phase !== 'idle') return false;
    // The order sets what the player is told first: an owed card, then a full round, then missing
    // dice. Someone without dice who still owes a card is thus led to the card.
    if (this._record.advInfo.isCardOwed) {
      this.checkEvent();
      return false;
    }
    if (this._record.isRoundFull) {
      Alert.show(Locale('hua.deng.street.text.11'));
      return false;
    }
    if (owned(dice) > 0) return true;
    Alert.show(Locale('ErrorCode.770'));
    // Just the normal die leads on to the gifts tab; for a lucky die the alert is all.
    if (dice === Dice.NORMAL) this._window.evtChangeTab.trigger(StreetTab.GIFTS);
    return false;
  }

  private handleStartChressPlay({ face, steps, isBackwards }: RollDiceResp): void {
    if (this._phase !== 'waiting') return;
    const { street } = this;
    const isSkipped = this.toggle.isOn;
    // The walk starts from the grid where the piece is seen, because the record's position may
    // already be the target. When skipped, the list is empty, so walk finishes at once and
    // updateBoard in land puts the piece in its place.
    const grids = isSkipped ? [] : walkFrom(street.id, steps, isBackwards);
    const onStar = () => this.updateTurnAward();
    this._phase = 'walking';
    // The buttons stay hidden until updateBoard brings them back on landing.
    this.operationBtnView.active = false;
    street.showDiceAnimation(face, isSkipped, () => street.walk(grids, onStar, () => this.land()));
  }

  private land(): void {
    this._phase = 'landed';
    this.updateBoard();
    // endRoll comes first so that the phase is idle again: a show that ran before it would return
    // early, without looking for an owed card.
    this._landing = this.after(CLICK_DELAY, () => {
      this.endRoll();
      this.drawAnew();
    });
  }

  private endRoll(): void {
    // Unlocks just when a roll is under way, so extra calls, such as from onDisable while idle, do
    // not give back a lock that was not taken.
    if (this._phase !== 'idle') dal.mq.unLock();
    this._phase = 'idle';
    this._landing?.stop();
  }

  /** Opens the lucky cards while one is owed. */
  private checkEvent(): void {
    if (!this._record.advInfo.isCardOwed || this._isCardOpen) return;
    // Set before the window has loaded, so that another refresh in the meantime does not open a
    // second one.
    this._isCardOpen = true;
    const close = () => {
      this._isCardOpen = false;
    };
    // If no window comes of it, close clears the flag here, and the next check can try again.
    WindowKit.instance
      .OpenWindow(EWindowType.HUA_DENG_STREET_LUCKY_CARD, { info: this._record, close })
      .then(window => window || close());
  }

  private updateBoard(): void {
    this.street.show(this._record);
    this.updateTurnAward();
    this.omenText.text = omenOf(this._record);
    this.omen.active = this.omenText.text !== '';
    this.operationBtnView.active = true;
  }

  private updateTurnAward(): void {
    // The star events can arrive before the panel has a record.
    if (this._record) this.strip.show(this._record);
  }

  private updateItemIcon(): void {
    this.normalDiceAmount.text = String(owned(Dice.NORMAL));
    this.luckyDiceAmount.text = String(owned(Dice.LUCKY));
  }

  private showTips(gridIdx: number, node: Node): void {
    const itemData = this._record.gridAt(gridIdx);
    if (!itemData || itemData.type() === Kind.NONE || this._phase !== 'idle') return;
    const screen = this._window.node;
    const tips = gridTips.make();
    screen.addChild(tips.node);
    // The stall and the tips have different parents, so the stall's world position is turned into
    // the screen's own coordinates.
    tips.updatePageView({ pos: screen.toLocal(node.worldPosition), itemData });
  }
}

export const boardPanel = prefab(HuaDengStreetGameSubView, f => (
  <Column {...whole}>
    <Nested of={roundStrip} bind={f.strip} />
    <Box grow={1}>
      <Nested of={street} name="Street" bind={f.street} />
      <DarkStrip name="Omen" bindNode={f.omen} bindText={f.omenText} y={-118} active={false} />
    </Box>
    <Box height={100}>
      <Row bindNode={f.operationBtnView} {...whole} gap={space.small} justify="center">
        <Column width={160} gap={space.tight} align="start">
          <SmallButton name="BtnBuyDice" text="#huaDengStreet.buyDice">
            <RedDot bind={f.buyDot} />
          </SmallButton>
          <Nested of={skipSwitch} name="Skip" bind={f.toggle} />
        </Column>
        <RollButton name="BtnLucky" isLucky={true} bindAmount={f.luckyDiceAmount} />
        <RollButton name="BtnRoll" isLucky={false} bindAmount={f.normalDiceAmount} />
      </Row>
    </Box>
  </Column>
));
