import { type ItemIconOptions, ItemIconParamsInfo } from '#config/values';
import { dal } from '#core/dal';
import { EHeadResType } from '#enums';

/** The icon of a role that need not be owned: as it comes, unless the options say otherwise. */
export function roleIcon(roleId: number, options: ItemIconOptions = {}): ItemIconParamsInfo {
  const row = dal.tploader.roleTpl.getRoleTpl(roleId);
  const roleOptions = { camp: row?.camp(), genius: row?.genius(), ...options.roleOptions };
  return new ItemIconParamsInfo(EHeadResType.ROLE, roleId, 1, { quality: row?.quality(), ...options, roleOptions });
}
