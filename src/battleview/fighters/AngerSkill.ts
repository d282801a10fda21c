import { BattleConfig } from '#battle/sim/BattleConfig';
import { ESkillUseState } from '#battle/sim/ESkillUseState';
import { dal } from '#core/dal';
import type { BattleWindow } from '../scene/BattleWindow';
import type { BattleRoleItem } from './BattleRoleItem';

/** Seconds in which an enemy's full bar can be seen. */
const ENEMY_DELAY_SECONDS = 0.4;

/** Asks for a fighter's main skill where the simulation does not cast it by itself: with auto off. */
export class AngerSkill {
  private isCued = false;

  constructor(
    private readonly item: BattleRoleItem,
    private readonly window: BattleWindow,
  ) {}

  private get canAsk(): boolean {
    const { roleInfo: info, buffs } = this.item;
    const { battleLogic, isServerBattle } = dal.battle;
    const isReady = info.isAlive && info.angerSkill.skillId > 0 && info.anger >= info.costAnger;
    const isByHand = !isServerBattle && battleLogic?.isAuto === false;
    return isReady && isByHand && buffs.lock === undefined && info.skillUseState !== ESkillUseState.WAITING_USE;
  }

  ask(): boolean {
    const { item, window } = this;
    if (!this.canAsk || !dal.battle.battleInfo?.sendUseSkill(item.grid, true)) return false;
    item.roleInfo.skillUseState = ESkillUseState.WAITING_USE;
    window.updateQueue();
    // The simulation has spent the anger after all that it has computed so far: show the rest of that first.
    window.player.whenCaughtUp(() => item.spendAnger());
    return true;
  }

  /** The cast has begun. If it was not asked for here, its anger is spent only now: in a record, for instance. */
  begin(): void {
    if (this.item.roleInfo.skillUseState !== ESkillUseState.WAITING_USE) this.item.spendAnger();
    this.settle();
  }

  /** The cast that was asked for has begun, or will never come. */
  settle(): void {
    this.item.roleInfo.skillUseState = ESkillUseState.NOT_USE;
  }

  /** An enemy asks by itself, a moment after it could. */
  cueEnemy(): void {
    if (!BattleConfig.IsAutoEmeryUseSkill || this.item.roleInfo.isSelf || this.isCued || !this.canAsk) return;
    this.isCued = true;
    this.window.waits.scaled(ENEMY_DELAY_SECONDS, () => {
      this.isCued = false;
      this.ask();
    });
  }
}
