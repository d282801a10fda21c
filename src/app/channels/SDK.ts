import { DevSDK } from './DevSDK';
import type { SDKAdapter } from './SDKAdapter';

/** The adapter of this build's channel. A restart of the game keeps it, with the account that it has logged in. */
export let SDK: SDKAdapter = new DevSDK();

/** A fresh page, or the next test, begins without an account. Only native builds have another than the development login. */
export function renewSDK(adapter: SDKAdapter = new DevSDK()): void {
  SDK = adapter;
}

/** Elsewhere the account is the channel's: it can be bound, logged out and deleted there. */
export const isDevLogin = (): boolean => SDK instanceof DevSDK;
