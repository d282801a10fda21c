/** What the build runs in. */
export enum EPlatform {
  BROWSER = 0,
  ANDROID = 1,
  IOS = 2,
  WECHAT_GAME = 3,
}
