import type { BattleRoleInfo } from '#battle/flow/BattleRoleInfo';
import { RoleSkillInfo } from '#config/values/RoleSkillInfo';
import { Component, Nested, prefab } from '#engine';
import { ESpellFontColorType } from '#enums';
import type { BattleRoleItem } from '../fighters/BattleRoleItem';
import { Point } from '../Point';
import type { BattleWindow } from '../scene/BattleWindow';
import type { Done } from '../scene/Waits';
import { JointBanner, jointBanner } from './JointBanner';
import { type MainSkillBanner, mainSkillBanner } from './MainSkillBanner';
import { RoleBanner, roleBanner } from './RoleBanner';

function skillOf(skillId: number): RoleSkillInfo | undefined {
  const skill = new RoleSkillInfo({ skillId, level: 1 });
  if (skill.tpl?.id()) return skill;
  console.warn('找不到技能', skillId);
  return undefined;
}

/** Names the skills that are cast, the greater the larger. One that has no row shows nothing and holds nobody up. */
export class BattleSkillNamePanel extends Component {
  mainSkillBanner!: MainSkillBanner;
  roleBanner!: RoleBanner;
  jointBanner!: JointBanner;
  private _window!: BattleWindow;

  init(window: BattleWindow): void {
    this._window = window;
  }

  /** Shows the name of a skill above its caster. */
  playCommonSpell(skillId: number, caster: BattleRoleItem): void {
    const skill = skillOf(skillId);
    if (skill?.name && skill.fontColorType !== ESpellFontColorType.NONE)
      this._window.battleDamagePanel.playSkillName(caster, skill);
  }

  playAngerSpell(skillId: number, caster: BattleRoleInfo): void {
    const skill = skillOf(skillId);
    if (skill) this.mainSkillBanner.play(skill.name, caster);
  }

  playAngerSpellRole(skillId: number, caster: BattleRoleInfo, done: Done): void {
    const skill = skillOf(skillId);
    if (skill) this.roleBanner.play(skill.name, caster);
    this._window.waits.fixed(skill ? RoleBanner.seconds : 0, done);
  }

  playJoinSpell(skillId: number, isSelf: boolean, done: Done): void {
    const skill = skillOf(skillId);
    if (skill) this.jointBanner.play(skill, isSelf);
    this._window.waits.fixed(skill ? JointBanner.seconds : 0, done);
  }

  clear(): void {
    for (const banner of [this.mainSkillBanner, this.roleBanner, this.jointBanner]) banner.stop();
  }
}

export const battleSkillNamePanel = prefab(BattleSkillNamePanel, f => (
  <Point>
    <Nested of={mainSkillBanner} bind={f.mainSkillBanner} />
    <Nested of={roleBanner} bind={f.roleBanner} />
    <Nested of={jointBanner} bind={f.jointBanner} />
  </Point>
));
