import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { EWindowType } from '#enums';
import type { CommonBuff, CommonRole } from '#features/towers/buffs/records';
import { WindowKit } from '#ui/kit/WindowKit';
import type { RoleInfo } from './records';

// The buffs that last for one run of the platform, the ruins or the era.

const XYTbuffListForCommonInfo = (buffIds: readonly number[]): CommonBuff[] =>
  buffIds
    .flatMap(id => dal.tploader.xuanYuanBuffTpl.getBuffTplForID(id) ?? [])
    .map(row => ({
      buffID: row.id(),
      name: row.name(),
      desc: row.desciption(),
      iconRes: PathConfig.Img_skillIcon.setValues(row.icon()),
      camp: row.camp(),
      outline: row.outline(),
      quality: row.quality(),
    }));

/** For the buff windows, the finest first. */
export const commonRoles = (roles: readonly RoleInfo[]): CommonRole[] =>
  roles
    .map(({ instanceId, id, quality, level, camp, outline }) => ({
      instanceID: instanceId,
      roleID: id,
      quality,
      level,
      camp,
      outline,
    }))
    .sort((a, b) => b.quality - a.quality || b.level - a.level);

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
