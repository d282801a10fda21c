import { dal } from '#core/dal';
import { EHeadResType } from '#enums';
import { WindowKit } from '#ui/kit/WindowKit';
import type { SDKPayOrder } from '../SDKAdapter';
import { NativeSDK } from './NativeSDK';
import { type NativeMessage, readMessage } from './readMessage';

/** What the channel's adapters for Android and iOS share: the same requests and reports go different ways. */
export abstract class KXAdapter extends NativeSDK {
  override isInit = false;

  override initSDK(): Promise<boolean> {
    this.call('initSDK');
    return Promise.resolve(true);
  }

  switchAccount(): void {
    this.call('switchAccount');
  }

  deleteAccount(): void {
    this.call('deleteAccount');
  }

  override setRoleInfo(json: string): void {
    this.call('setRoleInfo', json);
  }

  /** Takes reports that say in `option` what they are about. */
  onCallback(text: string): void {
    const message = readMessage(text);
    if (message) this.handle(message);
  }

  protected abstract call(name: string, argument?: string): void;

  protected override requestLogin(): void {
    this.call('login');
  }

  protected handle({ option, data }: NativeMessage): void {
    if (option === 'init') this.onInit(Boolean(data));
    else if (option === 'login') this.onLoginWithoutUser(data);
    else if (option === 'switchAccount-success') this.onSwitchAccount();
  }

  /** The order with everything that the channel wants to know of the role. */
  protected describedOrder(order: SDKPayOrder) {
    const { playerInfo } = dal.session;
    return {
      ...this.signed(order),
      roleName: playerInfo?.name,
      zoneId: playerInfo?.targetSid,
      zoneName: playerInfo?.serverName,
      partyName: dal.guild.myGuildNickname,
      roleLevel: playerInfo?.level,
      roleVipLevel: playerInfo?.vipLevel,
      balance: String(dal.general.getResourceAmountByType(EHeadResType.LING_SHI)),
    };
  }

  /** Asks again until the channel is ready. */
  private onInit(isReady: boolean): void {
    this.isInit = isReady;
    if (isReady) this.emit('init', isReady);
    else this.initSDK();
  }

  private onLoginWithoutUser(data: unknown): void {
    if (this.isLoggingIn) this.finishLogin(undefined);
    this.emit('login', data);
  }

  private onSwitchAccount(): void {
    this._user = undefined;
    this.takeLogin();
    WindowKit.instance.restart();
  }
}
