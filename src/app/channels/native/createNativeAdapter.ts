import { Configure } from '#core/settings/Configure';
import { EChannelCode } from '#core/settings/EChannelCode';
import { EPlatform } from '#core/settings/EPlatform';
import type { SDKAdapter } from '../SDKAdapter';
import { IosKXSDK } from './IosKXSDK';
import { KXSDK } from './KXSDK';
import { OvCnSDK } from './OvCNSDK';
import { OvSDK } from './OvSDK';
import { QuickSDKAdapter } from './QuickSDK';

const adapters: { readonly [Channel in EChannelCode]?: new () => SDKAdapter } = {
  [EChannelCode.OV]: OvSDK,
  [EChannelCode.OV_CN]: OvCnSDK,
  [EChannelCode.OV_AI]: OvCnSDK,
  [EChannelCode.YQ]: OvCnSDK,
  [EChannelCode.KX]: KXSDK,
  [EChannelCode.ZR]: QuickSDKAdapter,
  [EChannelCode.ZRM]: QuickSDKAdapter,
  [EChannelCode.VK]: QuickSDKAdapter,
  [EChannelCode.JX]: QuickSDKAdapter,
  [EChannelCode.WB]: QuickSDKAdapter,
  [EChannelCode.GQ]: QuickSDKAdapter,
  [EChannelCode.PZ]: QuickSDKAdapter,
};

/** The adapter of the build's channel, which its SDK calls back under the name `nativeSDK`. */
export function createNativeAdapter(): SDKAdapter | undefined {
  const { channel, platform } = Configure;
  const Adapter = channel === EChannelCode.KX && platform === EPlatform.IOS ? IosKXSDK : adapters[channel];
  if (!Adapter) return undefined;
  const adapter = new Adapter();
  Object.assign(globalThis, { nativeSDK: adapter });
  return adapter;
}
