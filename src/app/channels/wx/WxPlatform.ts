/** What every call of the mini-game platform takes: one of the two is called when it answers. */
interface Answers<Result> {
  readonly success?: (result: Result) => void;
  readonly fail?: (error: unknown) => void;
}

/** What the platform tells about the player. */
export interface UserInfoResult {
  /** "getUserInfo:ok" when the player has agreed. */
  readonly errMsg: string;
  readonly userInfo?: Readonly<Record<string, unknown>>;
}

export interface SystemInfo {
  readonly windowWidth: number;
  readonly windowHeight: number;
  readonly screenWidth: number;
  readonly screenHeight: number;
  readonly safeArea?: Rectangle;
}

/** In the platform's own space: from the upper left corner. */
export interface Rectangle {
  readonly left: number;
  readonly top: number;
  readonly right: number;
  readonly bottom: number;
  readonly width: number;
  readonly height: number;
}

/** A button of the platform's own, which alone may ask for the player's consent. */
export interface UserInfoButton {
  onTap(callback: (result: UserInfoResult) => void): void;
  destroy(): void;
}

interface UserInfoButtonOptions {
  readonly type: 'text';
  readonly text: string;
  readonly style: { readonly left: number; readonly top: number; readonly width: number; readonly height: number };
}

/** The mini-game platform, as far as the game uses it. It offers itself under the global name `wx`. */
export interface WxPlatform {
  login(options: Answers<{ readonly code: string }>): void;
  checkSession(options: Answers<unknown>): void;
  getUserInfo(options: Answers<UserInfoResult>): void;
  createUserInfoButton(options: UserInfoButtonOptions): UserInfoButton;
  getMenuButtonBoundingClientRect(): Rectangle;
  getSystemInfoSync(): SystemInfo;
  showShareMenu(
    options: Answers<unknown> & { readonly withShareTicket: boolean; readonly menus: readonly string[] },
  ): void;
}
