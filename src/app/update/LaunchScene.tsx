import { Locale } from '#core/text/Locale';
import { UIRoot } from '#core/UIRoot';
import { Fill, Nested, prefab } from '#engine';
import { ConfirmWindow } from '#ui/kit/alert';
import { nativeHost } from '../channels/native/NativeHost';
import { SDK } from '../channels/SDK';
import { formatBytesData } from './formatBytesData';
import { EHotfixState, HotfixManager } from './HotfixManager';
import { type LaunchView, launchView } from './LaunchView';
import { launchText } from './launchText';

const figure = (bytes: number) => {
  const { bytesStr, unitStr } = formatBytesData(bytes);
  return bytesStr + unitStr;
};

/** Stands on the screen while a native build brings itself up to date. */
export class LaunchScene extends HotfixManager {
  view!: LaunchView;
  /** Called once, when the scene has gone. */
  onLeave: (() => void) | undefined;

  protected override start(): void {
    SDK.hideSplash();
  }

  override onEventCallback(state: EHotfixState): void {
    if (state === EHotfixState.CHECKING) this.view.step(0, 0, launchText('checking'));
  }

  override onProgressCallback(bytes: number, totalBytes: number): void {
    const text = launchText('updating').setValues(figure(bytes), figure(totalBytes));
    this.view.step(totalBytes > 0 ? bytes / totalBytes : 1, 0, text);
  }

  override onFailCallback(): void {
    const goOn = () => this.onFinishCallback();
    if (!this.isCanRetry) {
      goOn();
      return;
    }
    ConfirmWindow.open({
      content: launchText('incomplete'),
      okBtnStr: Locale('common.retry'),
      cancelBtnStr: launchText('goOn'),
      hideClose: true,
      onOK: () => this.retry(),
      onCancel: goOn,
    });
  }

  /** New scripts run only on a new page. */
  override onFinishCallback(isUpdated = false): void {
    const host = nativeHost();
    if (isUpdated && host?.reload) {
      host.reload();
      return;
    }
    this.node.destroy();
    this.onLeave?.();
  }
}

const launchScene = prefab(LaunchScene, f => (
  <Fill name="LaunchScene">
    <Nested of={launchView} bind={f.view} />
  </Fill>
));

/** Completes when the login screen may come. */
export const updateScripts = (): Promise<void> =>
  new Promise(resolve => {
    const scene = launchScene.make();
    scene.onLeave = resolve;
    UIRoot.instance.hub.addChild(scene.node);
  });
