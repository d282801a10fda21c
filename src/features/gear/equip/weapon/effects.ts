import { dal } from '#core/dal';
import { LocaleDesc } from '#core/text/Locale';
import type { RoleWeaponInfo } from '#roles/records';
import type { LevelEffect } from '../../shared/LevelEffectItem';

const skillText = (skillId: number) => LocaleDesc(dal.tploader.roleSpellTpl.getRoleSkillTpl(skillId)?.infoDes());

/** Of the levels that bring one, the lowest first. */
export const effectsOf = (weapon: RoleWeaponInfo): LevelEffect[] =>
  weapon
    .levelListTpl()
    .filter(row => row.skillID() > 0)
    .map(row => ({ level: row.level(), text: skillText(row.skillID()) }));
