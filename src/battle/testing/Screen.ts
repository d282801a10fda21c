import { BattleRoleInfo } from '../flow/BattleRoleInfo';
import type { BattleActionInfo, BattleBuffUpdateInfo, BattleStartAttrInfo } from '../sim/BattleActionInfo';
import type { BattleCreature } from '../sim/BattleCreature';
import { EBattleActionType } from '../sim/BattleInterface';
import type { BattleLogicEvents } from '../sim/BattleLogicEvents';

/** What a screen knows of a battle: nothing but the fighters at the start and what the hub tells afterwards. */
export class Screen {
  /** Hit points and anger of all fighters after each fighter's action. */
  readonly seen: string[] = [];
  private readonly roles = new Map<number, BattleRoleInfo>();
  private updates: BattleBuffUpdateInfo[] = [];

  constructor(
    hub: BattleLogicEvents,
    private readonly onCast: (caster: BattleRoleInfo, action: BattleActionInfo) => void = () => {},
  ) {
    hub.syncCreatureEvent.attach(this.meet, this);
    hub.attrUpEvent.attach(this.open, this);
    hub.buffUpdateEvent.attach(updates => this.updates.push(...updates), this);
    hub.actionBroadcastEvent.attach(this.play, this);
  }

  private meet(creatures: readonly BattleCreature[]): void {
    for (const fighter of creatures) this.roles.set(fighter.grid, new BattleRoleInfo(fighter));
  }

  private open(attrs: readonly BattleStartAttrInfo[], actions: readonly BattleActionInfo[]): void {
    for (const { grid, attrs: gains } of attrs) this.roles.get(grid)?.addStartAttrs(gains);
    for (const action of actions) this.show(action);
  }

  private play(actions: readonly BattleActionInfo[], type: EBattleActionType): void {
    for (const action of actions) this.show(action);
    for (const { actions: casts, results } of this.updates) {
      for (const action of casts) this.show(action);
      for (const result of results) this.roles.get(result.targetPosIndex)?.applyResult(result);
    }
    this.updates = [];
    if (type === EBattleActionType.NORMAL) this.seen.push(stateOf([...this.roles.values()]));
  }

  private show(action: BattleActionInfo): void {
    const caster = this.roles.get(action.casterPosIndex);
    if (caster) this.onCast(caster, action);
    if (action.isAngerSpellCost) caster?.useAnger();
    for (const result of action.results) this.roles.get(result.targetPosIndex)?.applyResult(result);
  }
}

export const stateOf = (fighters: readonly { grid: number; hp: number; anger: number }[]): string =>
  fighters.map(({ grid, hp, anger }) => `${grid}:${hp}/${anger}`).join(' ');
