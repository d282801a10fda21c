import { ModelPart } from '#core/CompBase';
import { Event2 } from '#core/Event';
import { EWindowType } from '#enums';
import { MessagePowerUp } from '#ui/kit/queue/messages';
import { WindowKit } from '#ui/kit/WindowKit';
import type { User } from '../User';

interface PowerChange {
  readonly old: number;
  readonly power: number;
  /** A loss is not told. */
  readonly onlyGain: boolean;
}

/** The team's power, and the popup that tells of its changes. */
export class UserPower extends ModelPart<User> {
  readonly evtUserPowerUpdate = new Event2<number, number>(this);

  userPower = 0;
  /** Changes of power then push no popup. */
  isShowPowerTips = false;
  private _powerMessage: MessagePowerUp | undefined;
  /** A change that waits until the popup queue is free. */
  private _heldPower: PowerChange | undefined;
  private _tellsOnlyGain = false;

  override onServerConnect(): void {
    this.owner.guideService.on('UserPowerUpdate', ({ power }) => this.onUserPowerUpdate(power));
  }

  /** For a rise: the power that follows lacks the roles that it has used up, and the player must not read that as a loss. */
  tellOnlyGain(): void {
    this._tellsOnlyGain = true;
  }

  /** The queue is free again: what was held back shows as one change. */
  unLockPower(): void {
    const held = this._heldPower;
    this._heldPower = undefined;
    if (held) this.tellPower(held);
  }

  /** A change that still waits is told with this one: a popup for each level would hold up all others for minutes. */
  private tellPower({ old, power, onlyGain }: PowerChange): void {
    const { mq } = this.dal;
    const last = this._powerMessage;
    const before = last && mq.withdraw(last) ? last.oldPower : old;
    const isNews = onlyGain ? power > before : power !== before;
    this._powerMessage = isNews ? new MessagePowerUp(before, power, onlyGain) : undefined;
    if (this._powerMessage) mq.push(this._powerMessage);
  }

  private onUserPowerUpdate(power: number): void {
    const { userPower: old, _tellsOnlyGain: onlyGain, _heldPower: held } = this;
    this.userPower = power;
    this._tellsOnlyGain = false;
    this.evtUserPowerUpdate.trigger(old, power);
    const isWishing = WindowKit.instance.getWindow(EWindowType.SHUI_YUE_DONG_TIAN_UPLIFT_TREE_WISH) !== undefined;
    if (old === 0 || old === power || this.isShowPowerTips || isWishing) return;
    const change = { old: held?.old ?? old, power, onlyGain: onlyGain || held?.onlyGain === true };
    if (this.dal.mq.isLock()) this._heldPower = change;
    else this.tellPower(change);
  }
}
