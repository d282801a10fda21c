import { ModelPart } from '#core/CompBase';
import { Event2 } from '#core/Event';
import { EWindowType } from '#enums';
import { MessagePowerUp } from '#ui/kit/queue/messages';
import { WindowKit } from '#ui/kit/WindowKit';
import type { User } from '../User';

/** The team's power, and the popup that tells of its changes. */
export class UserPower extends ModelPart<User> {
  readonly evtUserPowerUpdate = new Event2<number, number>(this);

  userPower = 0;
  /** Changes of power then push no popup. */
  isShowPowerTips = false;
  private _powerMessage: MessagePowerUp | undefined;
  /** A change that waits until the popup queue is free. */
  private _heldPower: { readonly old: number; power: number } | undefined;

  override onServerConnect(): void {
    this.owner.guideService.on('UserPowerUpdate', ({ power }) => this.onUserPowerUpdate(power));
  }

  /** The queue is free again: what was held back shows as one change. */
  unLockPower(): void {
    const held = this._heldPower;
    this._heldPower = undefined;
    if (held) this.tellPower(held.old, held.power);
  }

  /** A change that still waits is told with this one: a popup for each level would hold up all others for minutes. */
  private tellPower(old: number, power: number): void {
    const { mq } = this.dal;
    const last = this._powerMessage;
    const before = last && mq.withdraw(last) ? last.oldPower : old;
    this._powerMessage = before === power ? undefined : new MessagePowerUp(before, power);
    if (this._powerMessage) mq.push(this._powerMessage);
  }

  private onUserPowerUpdate(power: number): void {
    const old = this.userPower;
    this.userPower = power;
    this.evtUserPowerUpdate.trigger(old, power);
    const isWishing = WindowKit.instance.getWindow(EWindowType.SHUI_YUE_DONG_TIAN_UPLIFT_TREE_WISH) !== undefined;
    if (old === 0 || old === power || this.isShowPowerTips || isWishing) return;
    if (!this.dal.mq.isLock()) this.tellPower(old, power);
    else if (this._heldPower) this._heldPower.power = power;
    else this._heldPower = { old, power };
  }
}
