/*
 * Draws a round picture in a ring from nothing but a grid number, looked up in the current battle.
 * Role grids give the fighter's icon; other grids are looked up as joint spells and give the
 * skill's icon.
 */
import { BattleConfig } from '#battle/sim/BattleConfig';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { Component, Mask, prefab, Sprite } from '#engine';
import { art } from '../art';

function pictureOf(grid: number): string {
  const { battleInfo } = dal.battle;
  if (BattleConfig.isRoleGrid(grid)) return battleInfo?.getRoleInfo(grid)?.roleIconPath ?? '';
  // A missing joint spell asks for skill 0. A row with id 0 counts as not found and leaves the
  // picture empty.
  const row = dal.tploader.roleSpellTpl.getRoleSkillTpl(battleInfo?.getJointSpell(grid)?.skillId ?? 0);
  if (row.id() !== 0) return PathConfig.Img_skillIcon.setValues(row.iconId());
  console.warn('找不到技能', grid);
  return '';
}

/** A fighter's head or a joint spell's icon, in the ring of its side. */
export class CasterIcon extends Component {
  box!: Sprite;
  roleIcon!: Sprite;

  show(grid: number): void {
    this.box.picture = art.sideRing(dal.battle.isSelfGrid(grid));
    this.roleIcon.path = pictureOf(grid);
  }
}

export const casterIcon = prefab(CasterIcon, f => (
  <Sprite bind={f.box} width={60} height={60}>
    <Mask shape="ellipse" width={52} height={52}>
      <Sprite bind={f.roleIcon} width={52} height={52} />
    </Mask>
  </Sprite>
));
