import { EWindowType } from '#enums';
import { WindowKit } from '#ui/kit/WindowKit';
import type { CommonBuff, CommonRole } from '../buffs/records';
import { XYTbuffListForCommonInfo } from './buffList';

/** Lets the player pick one of a run's offered buffs, unless the choice is open already. With no offer it closes. */
export function openBuffChoice(
  buffIds: readonly number[],
  roleList: readonly CommonRole[],
  take: (buffId: number) => void,
) {
  if (buffIds.length === 0) closeBuffChoice();
  else if (!WindowKit.instance.getWindow(EWindowType.COMMON_BUFF_SELECT))
    return WindowKit.instance.OpenWindow(EWindowType.COMMON_BUFF_SELECT, {
      type: 'event',
      buffList: XYTbuffListForCommonInfo(buffIds),
      roleList,
      sureCallBack: ({ buffID }: CommonBuff) => take(buffID),
    });
  return undefined;
}

export const closeBuffChoice = (): void => WindowKit.instance.CloseWindow(EWindowType.COMMON_BUFF_SELECT);

export const openBuffBag = (buffIds: readonly number[], roleList: readonly CommonRole[]) =>
  WindowKit.instance.OpenWindow(EWindowType.COMMON_BUFF_BAG, { buffList: XYTbuffListForCommonInfo(buffIds), roleList });
