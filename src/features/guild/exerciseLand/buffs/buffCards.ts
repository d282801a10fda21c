import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { EOutlineType } from '#enums';
import type { CommonBuff } from '#features/towers/buffs/records';

/** A buff as the cards of all runs show it. Its text and camp are those of its skill. */
export function buffCardOf(buffID: number): CommonBuff {
  const row = dal.tploader.exerciseLandBuffTpl.getTpl(buffID);
  const skill = dal.tploader.roleSpellTpl.getRoleSkillTpl(row?.spellID() ?? 0);
  return {
    buffID,
    name: row?.name() ?? 0,
    desc: skill.infoDes(),
    iconRes: PathConfig.Img_skillIcon.setValues(row?.icon() ?? 0),
    camp: skill.campType(),
    outline: EOutlineType.NONE,
    quality: row?.quality() ?? 0,
  };
}
