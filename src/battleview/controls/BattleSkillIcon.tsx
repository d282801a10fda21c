import type { JointSpellInfo } from '#battle/flow/BattleInfo';
import { JointSkillState } from '#battle/flow/JointSkillState';
import { BattleMaxAnger } from '#battle/sim/battleRules';
import { ESkillUseState } from '#battle/sim/ESkillUseState';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { Box, Button, Mask, prefab, Sprite } from '#engine';
import { SpineKit } from '#ui/kit/effect/SpineKit';
import { UIBasePanel } from '#ui/kit/UIBasePanel';
import type { BattleWindow } from '../scene/BattleWindow';
import { art } from './art';
import { Burst, playBurst } from './Burst';

const loops: Partial<Record<ESkillUseState, string>> = {
  [ESkillUseState.CAN_USE]: 'keshifang',
  [ESkillUseState.WAITING_USE]: 'daishifang',
};

/** A joint spell that fills with anger. It asks for its cast also while it is hidden, as the enemy's is. */
export class BattleSkillIcon extends UIBasePanel {
  skillIcon!: Sprite;
  /** Covers the share of anger that is missing. */
  progressBar!: Sprite;
  playSpine!: SpineKit;
  playShowSpine!: SpineKit;
  private _isSelfGrid = false;
  private _costAnger = BattleMaxAnger;
  private _skill: JointSkillState | undefined;
  private _shownState = ESkillUseState.NOT_USE;

  initView({ grid, skillId, initAnger }: JointSpellInfo, window: BattleWindow): void {
    const { battle, general } = dal;
    const row = dal.tploader.roleSpellTpl.getRoleSkillTpl(skillId);
    if (row.id() === 0) {
      console.warn('找不到roleSkillTpl', skillId);
      return;
    }
    this._isSelfGrid = battle.isSelfGrid(grid);
    this._costAnger = row.costAnger() || BattleMaxAnger;
    this._skill = new JointSkillState({
      costAnger: this._costAnger,
      isPlayedBack: battle.isServerBattle,
      isAutomatic: () => general.isAuto || !this._isSelfGrid,
      request() {
        const isAccepted = battle.battleInfo?.sendUseJoinSKill(grid) ?? false;
        if (isAccepted) window.updateQueue();
        return isAccepted;
      },
    });
    this.skillIcon.path = PathConfig.Img_skillIcon.setValues(row.iconId());
    this.updateAnger(initAnger);
  }

  updateAnger(anger: number): void {
    this._skill?.updateAnger(anger);
    this.draw();
  }

  triggerJoinSkill(): void {
    this._skill?.trigger();
    this.draw();
  }

  /** Asks for the cast of an own spell that is ready. */
  useSkill(): void {
    if (!this._isSelfGrid) return;
    this._skill?.use();
    this.draw();
  }

  onClick_BtnClick(): void {
    if (!dal.battle.isServerBattle) this.useSkill();
  }

  private draw(): void {
    if (!this._skill) return;
    const { anger, state } = this._skill;
    this.progressBar.fillRange = 1 - anger / this._costAnger;
    if (state === this._shownState) return;
    this._shownState = state;
    this.playSpine.animation = loops[state] ?? '';
    this.playSpine.node.active = state in loops;
    if (state === ESkillUseState.CAN_USE) playBurst(this.playShowSpine);
  }
}

export const battleSkillIcon = prefab(BattleSkillIcon, f => (
  <Box width={88} height={88}>
    <Box name="BtnClick" width={88} height={88} add={<Button pressedScale={0.94} />}>
      <Box width={76} height={76} add={<Mask shape="ellipse" />}>
        <Sprite bind={f.skillIcon} width={84} height={84} />
      </Box>
      <Sprite bind={f.progressBar} picture={art.dusk()} mode="filled" fillType="radial" fillStart={0.25} />
      <Sprite picture={art.ring()} width={88} height={88} />
      <SpineKit bind={f.playSpine} path={PathConfig.Spine_JoinSkill_Icon} isLoop={true} scale={0.9} active={false} />
      <Burst bind={f.playShowSpine} />
    </Box>
  </Box>
));
