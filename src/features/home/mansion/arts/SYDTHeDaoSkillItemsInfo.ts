import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { Locale } from '#core/text/Locale';
import { LOCKED } from '../rules';

/** An art as every list shows it. It reads the model whenever it is asked. */
export class SYDTHeDaoSkillItemsInfo {
  constructor(readonly skillID: number) {}

  get tpl() {
    return dal.tploader.homeSkillTpl.getSkillTpl(this.skillID)!;
  }

  get name(): string {
    return Locale(this.tpl.name());
  }

  get isMain(): boolean {
    return this.tpl.mainSkillId() === this.skillID;
  }

  get isUnlocked(): boolean {
    return dal.home.artLevel(this.skillID) > LOCKED;
  }

  get level(): number {
    return Math.max(dal.home.artLevel(this.skillID), 0);
  }

  get levelTpl() {
    return dal.tploader.homeSkillTpl.getSkillLevelTpl(this.skillID, this.level);
  }

  get maxLevelLen(): number {
    return this.tpl.levelLength() - 1;
  }

  /** Of its whole family. */
  get power(): number {
    return dal.home.getSkillInfoForID(this.tpl.mainSkillId())?.power ?? 0;
  }

  /** A main art's joint spell: the present one, or the first before it is learned. */
  get spell() {
    const { homeSkillTpl, roleSpellTpl } = dal.tploader;
    const id = homeSkillTpl.getSkillLevelTpl(this.skillID, Math.max(this.level, 1))?.skillId();
    return id ? roleSpellTpl.getRoleSkillTpl(id) : undefined;
  }

  /** A main art has the picture that line-ups and fights show. */
  get iconPath(): string {
    const { spell } = this;
    if (spell) return PathConfig.Img_skillIcon.setValues(spell.iconId());
    return PathConfig.Home_Skill_Img_Res.setValues(this.tpl.icon());
  }
}
