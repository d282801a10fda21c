import type { WxPlatform } from '#app/channels/wx/WxPlatform';
import { Configure } from '#core/settings/Configure';
import { EPlatform } from '#core/settings/EPlatform';
import { Align, Component } from '#engine';
import { notchHeight } from './notchHeight';

/** Changes the distance that the node keeps from the upper edge of its parent, if it keeps one. */
function moveDown(component: Component, distance: number): void {
  const align = component.getComponent(Align);
  if (align?.top === undefined) return;
  align.top += distance;
  align.node.layoutNow();
}

/** The mini-game platform has a menu of its own at the top and measures in pixels of its own. */
function keepFromMenu(align: Align): void {
  const { wx } = globalThis as unknown as { wx: WxPlatform };
  const { windowWidth, screenHeight, safeArea } = wx.getSystemInfoSync();
  const unit = Configure.winSize.width / windowWidth;
  align.top = notchHeight() + wx.getMenuButtonBoundingClientRect().top * unit;
  align.bottom = safeArea ? (screenHeight - safeArea.height - safeArea.top) * unit : 0;
  align.node.layoutNow();
}

/** Moves a node that is held to the top out of the notch band. For whole screens take a `SafeArea`. */
export class SafeAreaAdapter extends Component {
  static override readonly single = true;

  protected override onLoad(): void {
    const align = this.getComponent(Align);
    if (!align) console.warn('需要设置widget组件才生效');
    else if (Configure.platform === EPlatform.WECHAT_GAME) keepFromMenu(align);
    else moveDown(this, notchHeight());
  }
}

/** The same for the lower parts of a panel. */
export class BottomADjustAdapter extends Component {
  static override readonly needs = [Align];

  protected override onLoad(): void {
    moveDown(this, notchHeight());
  }
}

/** Lets a background reach up under the notch. */
export class SafeBgAreaAdapter extends Component {
  static override readonly needs = [Align];

  protected override onLoad(): void {
    moveDown(this, -notchHeight());
  }
}
