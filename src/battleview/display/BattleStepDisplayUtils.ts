import { BattleConfig } from '#battle/sim/BattleConfig';
import { dal } from '#core/dal';
import { displayStore } from './displayStore';
import type { StepDisplayConfig } from './StepCommand';

interface Action {
  readonly casterPosIndex: number;
  readonly spellId: number;
}

/** What the lookup needs of the running battle's `BattleInfo`. */
interface Fighters {
  getRoleInfo(grid: number): { readonly roleId: number } | undefined;
}

/** A basic attack has its role's id for a spell id, and for a display id too. */
function displayIdOf(spellId: number, roleId: number): number {
  if (spellId === roleId) return spellId;
  const skill = dal.tploader.roleSpellTpl.getRoleSkillTpl(spellId);
  if (skill.id() !== 0) return skill.displayId();
  console.warn('找不到技能模板表', spellId);
  return spellId;
}

function displayOf(spellId: number, roleId: number): StepDisplayConfig | undefined {
  const displayId = displayIdOf(spellId, roleId);
  const display = displayStore.getStepDisplayConfigMap(displayId);
  if (display) return display;
  const fallbackId = BattleStepDisplayUtils.testSpellDisplayId;
  console.warn(`无动作表现 displayId: ${displayId}, spellId: ${spellId}, roleId: ${roleId}, 表现临时使用${fallbackId}`);
  const fallback = displayStore.getStepDisplayConfigMap(fallbackId);
  if (!fallback) console.warn(`无动作表现 ${fallbackId}`);
  return fallback;
}

export const BattleStepDisplayUtils = {
  /** The display that is shown if a skill has none. */
  testSpellDisplayId: 89,

  getBattleDisplayConfig(action: Action, battleInfo: Fighters | undefined): StepDisplayConfig | undefined {
    const { casterPosIndex: grid, spellId } = action;
    if (!BattleConfig.isRoleGrid(grid)) return displayOf(spellId, 0);
    if (!battleInfo) return undefined;
    const caster = battleInfo.getRoleInfo(grid);
    if (caster) return displayOf(spellId, caster.roleId);
    console.warn('找不到出手仙灵', grid);
    return undefined;
  },
};
