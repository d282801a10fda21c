import { setImmediate } from 'node:timers/promises';
import { beforeEach, expect, test, vi } from 'vitest';
import type { UserInfoResult, WxPlatform } from './WxPlatform';
import { wxSDK } from './wxSDK';

/** The mini-game platform in memory: it fails at what `refused` names. */
class MemoryWx implements WxPlatform {
  readonly refused = new Set<string>();
  /** The button that covers the window, until it is gone. */
  button: { readonly options: object; tap(result: UserInfoResult): void } | undefined;
  shared: object | undefined;

  private reply<T>(
    name: string,
    { success, fail }: { success?(result: T): void; fail?(error: unknown): void },
    result: T,
  ) {
    queueMicrotask(() => (this.refused.has(name) ? fail?.(`${name}:fail`) : success?.(result)));
  }
  login = (options: Parameters<WxPlatform['login']>[0]) => this.reply('login', options, { code: 'secret' });
  checkSession = (options: Parameters<WxPlatform['checkSession']>[0]) => this.reply('checkSession', options, {});
  getUserInfo = (options: Parameters<WxPlatform['getUserInfo']>[0]) =>
    this.reply('getUserInfo', options, { errMsg: 'getUserInfo:ok' });
  showShareMenu = ({ withShareTicket, menus, ...options }: Parameters<WxPlatform['showShareMenu']>[0]) => {
    this.shared = { withShareTicket, menus };
    this.reply('showShareMenu', options, {});
  };
  createUserInfoButton = (options: object) => ({
    onTap: (tap: (result: UserInfoResult) => void) => void (this.button = { options, tap }),
    destroy: () => void (this.button = undefined),
  });
  getMenuButtonBoundingClientRect = () => ({ left: 280, top: 20, right: 360, bottom: 50, width: 80, height: 30 });
  getSystemInfoSync = () => ({ windowWidth: 375, windowHeight: 667, screenWidth: 375, screenHeight: 700 });
}

let wx: MemoryWx;
let log: ReturnType<typeof vi.spyOn>;

beforeEach(() => {
  wx = new MemoryWx();
  log = vi.spyOn(console, 'log').mockImplementation(() => {});
  Object.assign(globalThis, { wx });
  return () => {
    vi.restoreAllMocks();
    Object.assign(globalThis, { wx: undefined });
  };
});

test.each([
  ['getUserInfo:ok', '已经授权'],
  ['getUserInfo:fail auth deny', '拒绝授权'],
])('the first tap after a login answers %s, and the button goes', async (errMsg, outcome) => {
  const login = wxSDK.login();
  while (!wx.button) await setImmediate();
  expect(wx.button!.options).toEqual({ type: 'text', text: '', style: { left: 0, top: 0, width: 375, height: 667 } });
  wx.button!.tap({ errMsg });
  expect(await login).toEqual({ errMsg });
  expect(wx.button).toBeUndefined();
  expect(log).toHaveBeenLastCalledWith(outcome);
  expect(JSON.stringify(log.mock.calls)).not.toContain('secret');
});

test('only the login fails with the platform', async () => {
  expect([await wxSDK.checkWXSession(), await wxSDK.showShareMenu(true)]).toEqual([true, true]);
  expect(wx.shared).toEqual({ withShareTicket: true, menus: ['shareAppMessage', 'shareTimeline'] });
  for (const name of ['login', 'checkSession', 'showShareMenu']) wx.refused.add(name);
  expect([await wxSDK.checkWXSession(), await wxSDK.showShareMenu(false)]).toEqual([false, false]);
  await expect(wxSDK.login()).rejects.toBe('login:fail');
  expect(wx.button).toBeUndefined();
});
