import { RoleSkillInfo } from '#config/values';
import { CompBase } from '#core/CompBase';
import { PathConfig } from '#core/PathConfig';
import { SoundKit } from '#core/sound/SoundKit';
import { Locale } from '#core/text/Locale';
import { type ECampType, EFunctionOpenId, type EGeniusType, type EOutlineType, EQualityType } from '#enums';
import type { IRoleInfo } from '#protocol/role';
import { isFunctionOpen } from '#ui/kit/nav/functions';
import type { RoleInfo } from '../records';
import { roleRecord } from '../records/roleRecord';
import { campsMatch } from '../rules/camps';
import { highestQuality, maxLevelAt } from '../rules/levels';
import { type FightSkills, fightSkills, skillsAt, unlockLevels } from '../rules/skills';
import { campColor, geniusColor, qualityColor } from './colors';

const VOICES = 3;

/** The first layer of the role model: what holds for roles whoever owns them. */
export abstract class RoleKinds extends CompBase {
  readonly getCommonQualityColor = qualityColor;
  readonly getRoleGeniusColor = geniusColor;
  readonly getCampLabelColor = campColor;
  readonly isEquallyCamp = campsMatch;

  getRoleQualityColor(quality: EQualityType, isOutline = false): number {
    return qualityColor(quality, { isOutline });
  }

  /** For dark grounds. */
  getRoleEquipColorLight(quality: EQualityType): number {
    return qualityColor(quality);
  }

  getRoleQualityName(quality: EQualityType): string {
    return Locale(`RoleQualityStr.${quality}`);
  }

  getRoleGeniusName(genius: EGeniusType): string {
    return Locale(`RoleGeniusStr.${genius}`);
  }

  getRoleCampName(camp: ECampType): string {
    return Locale(`RoleTypeStr.${camp}`);
  }

  getRoleOutlineName(outline: EOutlineType): string {
    return Locale(`role_outline_str_${outline}`);
  }

  /** What is not given is as the role starts. */
  createIRoleInfo(fields: Partial<IRoleInfo>): IRoleInfo {
    const level = fields.level ?? 1;
    const quality =
      fields.quality || (this.dal.tploader.roleTpl.getRoleTpl(fields.id ?? 0)?.quality() ?? EQualityType.NONE);
    return roleRecord({ orginLevel: level, ...fields, level, quality });
  }

  getRoleMaxLevel(quality: EQualityType): number {
    return maxLevelAt(this.dal.tploader, quality);
  }

  /** How far a role whose row names this highest quality can rise now. */
  getQualityMax(ofRow: EQualityType): EQualityType {
    return highestQuality(ofRow, () => isFunctionOpen(EFunctionOpenId.TYPE_1057));
  }

  getSkillUnLockLevelList(genius: EGeniusType): number[][] {
    return unlockLevels(this.dal.tploader, genius);
  }

  /** The anger skill, then the passive ones; those that are locked at level 0. */
  getRoleSkillList({ tpl, level }: RoleInfo): RoleSkillInfo[] {
    const skills = tpl ? skillsAt(this.dal.tploader, tpl, level) : [];
    return skills.map((skill, slot) => new RoleSkillInfo(skill, slot, slot === 0));
  }

  getAllSkillList(roleId: number, level: number): FightSkills {
    const row = this.dal.tploader.roleTpl.getRoleTpl(roleId);
    return row ? fightSkills(this.dal.tploader, row, level) : { mainSkill: undefined, passiveSkillList: [] };
  }

  /** Any of its lines, in place of the voice that speaks; a line named by its number, from 1, waits for silence. */
  playRoleSound(roleId: number, index = 0): void {
    if (index === 0) SoundKit.instance?.stopRepeatShot();
    const row = this.dal.tploader.soundTpl.getSoundTpl(roleId);
    if (!row) {
      console.warn(`配置表t_s_sound找不到仙灵${roleId}的声音配置`);
      return;
    }
    const line = index === 0 ? Math.floor(Math.random() * VOICES) : index - 1;
    const name = [row.sound1(), row.sound2(), row.sound3()][line];
    if (name) SoundKit.instance?.playRepeatShot(PathConfig.Sound_Role.setValues(name).replace('.mp3', ''), true);
  }
}
