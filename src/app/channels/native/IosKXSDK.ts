import { redact } from '#core/util/redact';
import type { SDKPayOrder, SDKUser } from '../SDKAdapter';
import { KXAdapter } from './KXAdapter';
import { nativeHost, sendToNative } from './NativeHost';
import type { NativeMessage } from './readMessage';

/** The channel with an SDK of its own, on iOS. */
export class IosKXSDK extends KXAdapter {
  constructor() {
    super();
    const bridge = nativeHost()?.bridge;
    if (bridge) bridge.onNative = text => this.onCallback(text);
  }

  pay(order: SDKPayOrder): void {
    const described = this.describedOrder(order);
    if (!described.role_id) {
      console.error('IosKXSDK pay error: playerId为空或无效');
      return;
    }
    const text = JSON.stringify({
      ...described,
      roleName: described.roleName || 'player',
      zoneId: described.zoneId || 1,
      zoneName: described.zoneName || 'default_server',
      partyName: described.partyName || '无',
      roleLevel: described.roleLevel || 1,
      roleVipLevel: described.roleVipLevel || 0,
    });
    this.call('pay', text);
  }

  exit(): void {
    console.log('IosKXSDK exit');
    this.call('exit');
  }

  protected override call(name: string, argument?: string): void {
    sendToNative('IosKXSDK', name, argument);
  }

  protected override handle(message: NativeMessage): void {
    if (message.option === 'login-success') this.onLoginSuccess(message);
    else if (message.option === 'pay-success') console.log('IosKXSDK:', redact(message));
    else super.handle(message);
  }

  private onLoginSuccess(message: NativeMessage): void {
    const { channel, account, validateCode, platformId, platformUserId } = message;
    const user = { channel, account, validateCode, platformId, platformUserId } as unknown as SDKUser;
    const isAnswer = this.isLoggingIn;
    this.restartIfChanged();
    this.finishLogin(user);
    if (!isAnswer) this.emit('switchAccountLogin');
  }
}
