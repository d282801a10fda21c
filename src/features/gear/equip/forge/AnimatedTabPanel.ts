import { dal } from '#core/dal';
import type { Event1 } from '#core/Event';
import { EquipTabPanel } from './EquipTabPanel';

/** A tab whose results are played. From the request until the end of that, tabs, arrows and popups wait. */
export abstract class AnimatedTabPanel extends EquipTabPanel {
  /** Told false when the work begins, and true at its end. */
  protected abstract readonly evtPlayAni: Event1<boolean>;
  private _state: 'idle' | 'waiting' | 'playing' = 'idle';

  protected override get isBusy(): boolean {
    return this._state !== 'idle';
  }

  protected override onLoad(): void {
    super.onLoad();
    this.listen(dal.general.evtNoAnswer, () => this._state === 'waiting' && this.endWork());
  }

  protected override onDestroy(): void {
    super.onDestroy();
    if (this.isBusy) dal.mq.unLock();
  }

  /** Before each request. */
  protected awaitAnswer(): void {
    this._state = 'waiting';
    dal.mq.lock();
    this.evtPlayAni.trigger(false);
    this.showStepper();
  }

  /** Whether an answer about that piece is the awaited one, which is then to be played. */
  protected takeAnswer(instanceId: number): boolean {
    if (this._state !== 'waiting' || instanceId !== this.piece?.instanceId) return false;
    this._state = 'playing';
    return true;
  }

  protected endWork(): void {
    this._state = 'idle';
    dal.mq.unLock();
    this.evtPlayAni.trigger(true);
    this.drawAnew();
  }
}
