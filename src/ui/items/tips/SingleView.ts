import { onePerRun } from '#core/util/onePer';
import type { AnyPrefab } from '#engine';
import type { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { WindowKit } from '#ui/kit/WindowKit';

/**
 * Allows one pushed view of a kind at a time. If another window covers it, the next one replaces it. One that fails to
 * open blocks nothing.
 */
export class SingleView {
  private readonly _state = onePerRun<{ isComing: boolean; view?: UIBaseWindow }>(() => ({ isComing: false }));

  /** Whether the player sees it, or is about to. */
  get isOpen(): boolean {
    const { isComing, view } = this._state();
    return isComing || (view !== undefined && view === WindowKit.instance.windows.at(-1));
  }

  async push(prefab: AnyPrefab, data: unknown): Promise<void> {
    const state = this._state();
    state.isComing = true;
    if (state.view) WindowKit.instance.CloseThisWindow(state.view);
    state.view = await WindowKit.instance.PushView(prefab, data);
    state.isComing = false;
  }
}
