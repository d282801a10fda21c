import type { Rectangle, SystemInfo, UserInfoResult, WxPlatform } from './WxPlatform';

const platform = () => (globalThis as unknown as { wx: WxPlatform }).wx;

/** The mini-game platform's services as completions. */
export const wxSDK = {
  /** Logs in, then asks for the player's consent with the first tap anywhere; what comes of it is the result. */
  async login(): Promise<UserInfoResult> {
    await new Promise<void>((resolve, reject) => {
      const fail = (error: unknown) => {
        console.log('登录失败：', error);
        reject(error);
      };
      platform().login({ success: () => resolve(), fail });
    });
    // The code of the login stays out of the log.
    console.log('登录成功：');
    return askConsent();
  },

  checkWXSession: (): Promise<boolean> => succeeds(answers => platform().checkSession(answers)),

  getUserInfo: (): Promise<UserInfoResult> => new Promise((success, fail) => platform().getUserInfo({ success, fail })),

  /** The place that the platform's own menu takes. */
  getWXMenuButtonBoundingClientRect: (): Rectangle => platform().getMenuButtonBoundingClientRect(),

  getSystemInfoSync: (): SystemInfo => platform().getSystemInfoSync(),

  showShareMenu: (withShareTicket: boolean): Promise<boolean> =>
    succeeds(answers =>
      platform().showShareMenu({ ...answers, withShareTicket, menus: ['shareAppMessage', 'shareTimeline'] }),
    ),
};

const succeeds = (ask: (answers: { success: () => void; fail: () => void }) => void): Promise<boolean> =>
  new Promise(resolve => ask({ success: () => resolve(true), fail: () => resolve(false) }));

/** An unseen button over the whole window, which goes with its tap. */
function askConsent(): Promise<UserInfoResult> {
  const { windowWidth: width, windowHeight: height } = platform().getSystemInfoSync();
  const button = platform().createUserInfoButton({ type: 'text', text: '', style: { left: 0, top: 0, width, height } });
  return new Promise(resolve => {
    button.onTap(result => {
      button.destroy();
      const { errMsg } = result;
      console.log('授权信息：', errMsg);
      console.log(errMsg === 'getUserInfo:ok' ? '已经授权' : '拒绝授权');
      resolve(result);
    });
  });
}
