import { UIRoot } from '#core/UIRoot';
import { EUILayers } from '#enums';
import { ConfirmWindow } from '#ui/kit/alert';
import { WindowKit } from '#ui/kit/WindowKit';

/** Says why the game cannot go on; the only way out is to start it anew. */
export function offerRestart(content: string): ConfirmWindow {
  UIRoot.instance.onLoadingCancelAll();
  const onOK = () => WindowKit.instance.restart();
  return ConfirmWindow.open(
    { content, onOK, hideClose: true, hideCancel: true, notAutoClose: true },
    EUILayers.SYSTEM_TIPS,
  );
}
