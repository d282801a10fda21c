import { engine } from '#engine';
import { type EFightType, EWindowType } from '#enums';
import { WindowKit } from '#ui/kit/WindowKit';

/** What the result window is opened with. */
export interface ResultData {
  readonly fightType: EFightType;
  readonly isRemoveResult: boolean;
}

/** Shows a battle and its result. Must call `waves.sceneLoaded()` once it can show the fighters. */
export interface BattleScene {
  readonly isOpen: boolean;
  /** False when it could not be opened, or was closed meanwhile. */
  open(): Promise<boolean>;
  close(): void;
  /** Returns false if the result could not be opened. With `isAlone`, everything else is hidden. */
  openResult(data: ResultData, isAlone?: boolean): Promise<boolean>;
}

/** The battle's window, alone on the screen. */
export const sceneWindow: BattleScene = {
  get isOpen() {
    return WindowKit.instance.getWindow(EWindowType.BATTLE) !== undefined;
  },

  async open() {
    const kit = WindowKit.instance;
    const behind = kit.windows;
    if (!(await kit.OpenWindow(EWindowType.BATTLE))) return false;
    for (const window of behind) if (kit.windows.includes(window) && window.node.active) window.hide();
    kit.showMenuFrameAndMapContent(false);
    return true;
  },

  close: () => WindowKit.instance.CloseWindow(EWindowType.BATTLE),

  async openResult(data, isAlone = false) {
    const kit = WindowKit.instance;
    // The fight is over, so the screen may stand still until the result can be shown completely.
    engine.standstill.waitsOnlyForWindows = false;
    const result = await kit.OpenWindow(EWindowType.BATTLE_RESULT, data);
    if (result && isAlone) kit.HideAll(result);
    return result !== undefined;
  },
};
