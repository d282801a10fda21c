import { dal } from '#core/dal';
import { EWindowType } from '#enums';
import { WindowKit } from '#ui/kit/WindowKit';
import type { BattleWindow } from '../scene/BattleWindow';

export const openScene = (): BattleWindow | undefined => WindowKit.instance.getWindow(EWindowType.BATTLE);

/** For this run only: the server is not told. */
export function setPace(speedIndex: number, isAuto: boolean): void {
  Object.assign(dal.general, { speedIndex, isAuto });
}
