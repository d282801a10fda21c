import { space } from '#art/theme';
import type { JointSpellInfo } from '#battle/flow/BattleInfo';
import { BattleConfig } from '#battle/sim/BattleConfig';
import { dal } from '#core/dal';
import { prefab, Row } from '#engine';
import { UIBasePanel } from '#ui/kit/UIBasePanel';
import type { BattleWindow } from '../scene/BattleWindow';
import { type BattleSkillIcon, battleSkillIcon } from './BattleSkillIcon';

/** The joint spells of both sides. Only designers see the enemy's. */
export class BattleSkillPanel extends UIBasePanel {
  private readonly _skillIconMap = new Map<number, BattleSkillIcon>();

  initView(window: BattleWindow, spells: Iterable<JointSpellInfo>): void {
    const { battle } = dal;
    this.clear();
    if (!BattleConfig.IsEnableJoinSpell) return;
    for (const spell of spells) {
      const icon = battleSkillIcon.make();
      icon.node.name = `JointSpell${spell.grid}`;
      icon.node.active = battle.isSelfGrid(spell.grid) || battle.switches.IsShowEmeryJoinSpell;
      this.node.addChild(icon.node);
      this._skillIconMap.set(spell.grid, icon);
      icon.initView(spell, window);
    }
  }

  updateAnger(grid: number, anger: number): void {
    this._skillIconMap.get(grid)?.updateAnger(anger);
  }

  triggerJoinSkill(grid: number): void {
    this._skillIconMap.get(grid)?.triggerJoinSkill();
  }

  clear(): void {
    for (const icon of this._skillIconMap.values()) icon.node.destroy();
    this._skillIconMap.clear();
  }

  protected override onLoad(): void {
    super.onLoad();
    this.listen(dal.general.evtBattleSpeedAutoChanged, this.castOnAuto);
  }

  private castOnAuto(): void {
    if (dal.general.isAuto) for (const icon of this._skillIconMap.values()) icon.useSkill();
  }
}

export const battleSkillPanel = prefab(BattleSkillPanel, () => <Row gap={space.small} />);
