import { redact } from '#core/util/redact';
import type { SDKPayOrder, SDKUser } from '../SDKAdapter';
import { logPayment } from './logPayment';
import { callActivity } from './NativeHost';
import { NativeSDK } from './NativeSDK';
import { type NativeMessage, readReport } from './readMessage';

/** What both editions of the publisher's SDK share. Its side calls the `on…` methods back, each with one text. */
export abstract class PublisherSDK extends NativeSDK {
  switchAccount(): void {
    callActivity('switchAccount');
  }

  override hideSplash(): void {
    callActivity('hideSplash');
  }

  override enterGameMain(): void {
    callActivity('enterGameMain');
  }

  protected override requestLogin(): void {
    callActivity('login');
  }

  onLoginSuccess(json: string): void {
    const message = readReport('onLoginSuccess', '解析登录数据失败!', json);
    if (!message) return;
    const { account, channel, reloadType } = message;
    console.log('NativeSDK onLoginSuccess:', account, channel, reloadType);
    this.noticeChange(message);
    if (this.isLoggingIn) this.takeUser(message);
  }

  /** The player may try again on the channel's own screen, so the pending login goes on. */
  onLoginFail(json: string): void {
    const message = readReport('onLoginFail', '解析登录失败数据失败!', json);
    if (message) console.log('登录失败:', redact(message));
  }

  onPaySuccess(json: string): void {
    logPayment('onPaySuccess', json);
  }

  onPayFail(json: string): void {
    logPayment('onPayFail', json);
  }

  onPayCancel(json: string): void {
    logPayment('onPayCancel', json);
  }

  /** A login report may say that the player has changed the account. */
  protected abstract noticeChange(message: NativeMessage): void;

  protected takeUser(message: NativeMessage): void {
    this.finishLogin(message as unknown as SDKUser);
  }

  protected payWith(method: string, order: SDKPayOrder): void {
    const text = JSON.stringify(this.signed(order));
    console.log('支付信息: ', text);
    callActivity(method, text);
  }
}
