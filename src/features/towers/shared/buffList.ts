import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import type { CommonBuff } from '../buffs/records';

/** The buffs of the platform and of the ruins, for the buff windows. */
export const XYTbuffListForCommonInfo = (buffIds: readonly number[]): CommonBuff[] =>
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
