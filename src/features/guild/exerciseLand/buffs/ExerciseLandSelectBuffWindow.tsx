import { space } from '#art/theme';
import { dal } from '#core/dal';
import { LocaleFormat } from '#core/text/Locale';
import { countDown } from '#core/time/countDown';
import { timestampMs } from '#core/time/serverTime';
import { SECOND } from '#core/time/units';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { type Label, type Node, prefab, Row, tween } from '#engine';
import { BuffItems, buffItem } from '#features/towers/buffs/BuffItems';
import type { ExerciseLandBuffOffer } from '#protocol/exerciseLand';
import { Popup, Text } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { buffCardOf } from './buffCards';

const TIME_TO_CHOOSE = 30 * SECOND;
const CHOICE_SECONDS = 0.5;
const PASSED_OVER_OPACITY = 60;

interface BuffChoice {
  readonly randomBuff: ExerciseLandBuffOffer;
  /** With the place of the chosen buff; without one for an empty offer. */
  callback(choice?: number): void;
}

/** The run waits for one of these buffs to be chosen, by the player or after a while by chance. */
export class ExerciseLandSelectBuffWindow extends UIBaseWindow<BuffChoice> {
  hint!: Label;
  cards!: Node;
  timeLeft!: Label;
  closeBtn!: Node;
  private _choice: number | undefined;

  protected override onLoad(): void {
    super.onLoad();
    const { process, buffIds } = this.initData.randomBuff;
    this.listen(dal.battle.evtBattleFinish, () => this.leave());
    this.hint.text = LocaleFormat('exerciseLand.buffs.choose', process);
    this.closeBtn.active = false;
    this.dealCards(buffIds);
    countDown(
      this,
      timestampMs() + TIME_TO_CHOOSE,
      left => (this.timeLeft.text = LocaleFormat('exerciseLand.buffs.countdown', Math.ceil(left / SECOND))),
      () => this.choose(Math.floor(Math.random() * buffIds.length)),
    );
  }

  /** The run must go on, also when the back key has closed the window. */
  override handleCancelCall(): void {
    this.initData.callback(this._choice);
  }

  private dealCards(buffIds: readonly number[]): void {
    const buffs = buffIds.map(buffCardOf);
    UpdateLayoutItemList(this.cards, buffItem, buffs, (node, _buff, index) => {
      const card = node.getComponent(BuffItems)!;
      node.name = `Buff${index}`;
      card.InitCallBackParam({ target: this, OnItemClick: () => this.choose(index) });
      card.InitItem(index, buffs);
    });
  }

  private choose(choice: number): void {
    if (this._choice !== undefined) return;
    this._choice = choice;
    for (const [index, node] of this.cards.children.entries()) {
      if (index === choice) node.getComponent(BuffItems)!.updateSelectState(true);
      else tween(node).to(CHOICE_SECONDS, { opacity: PASSED_OVER_OPACITY }).start();
    }
    this.after(CHOICE_SECONDS, () => this.goOn());
  }

  private goOn(): void {
    const { callback } = this.initData;
    this.leave();
    callback(this._choice);
  }
}

export default prefab(ExerciseLandSelectBuffWindow, f => (
  <Popup title="#exerciseLand.buffs.title" width={616} modal={true} bindClose={f.closeBtn}>
    <Text bind={f.hint} bold={true} align="center" />
    <Row name="Buffs" bindNode={f.cards} gap={space.small} justify="center" />
    <Text name="TimeLeft" bind={f.timeLeft} size="small" tone="soft" align="center" />
  </Popup>
));
