import { engine } from '#engine';
import type { SDKPayOrder } from '../SDKAdapter';
import { callActivity } from './NativeHost';
import { PublisherSDK } from './PublisherSDK';
import type { NativeMessage } from './readMessage';

/** The publisher's mainland editions: only adults who have accepted the agreement may enter. */
export class OvCnSDK extends PublisherSDK {
  override sdkReady = false;

  deleteAccount(): void {
    callActivity('accountDelete');
  }

  pay(order: SDKPayOrder): void {
    this.payWith('pay', order);
  }

  exit(): void {
    console.log('OvCnSDK exit');
    callActivity('exit');
  }

  /** "1" for accepted. */
  onAgreenSuccess(flag: string): void {
    this.sdkReady = flag === '1';
    console.log('SDK同意用户协议: ', flag);
    engine.emit('sdkReady', undefined);
  }

  protected override noticeChange(): void {
    this.restartIfChanged();
  }

  protected override takeUser(message: NativeMessage): void {
    this.sdkReady = Boolean(message.isAdult);
    super.takeUser(message);
  }
}
