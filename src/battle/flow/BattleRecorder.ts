import type { BattleActionInfo, BattleBuffUpdateInfo } from '../sim/BattleActionInfo';
import { type BattleTurnInfo, EBattleActionType } from '../sim/BattleInterface';
import type { BattleLogic } from '../sim/BattleLogic';
import type { BattleFightMsgInfo } from './BattleFightMsgInfo';

/**
 * Writes a wave into its record as it is computed. It listens to the simulation and not to the screen, so that the
 * record is the same however fast, and whether at all, the wave is shown.
 */
export class BattleRecorder {
  private updates: BattleBuffUpdateInfo[] = [];

  constructor(
    private readonly logic: BattleLogic,
    private readonly wave: BattleFightMsgInfo,
  ) {
    const { hub } = logic;
    hub.attrUpEvent.attach(wave.saveRoundsOpenSkillMsg, wave);
    hub.turnBeginEvent.attach(this.beginTurn, this);
    hub.virtualHumanUpdateEvent.attach(wave.saveVirtualHuman, wave);
    hub.buffUpdateEvent.attach(this.collect, this);
    hub.actionBroadcastEvent.attach(this.save, this);
  }

  detach(): void {
    const { hub } = this.logic;
    hub.attrUpEvent.detachForObject(this.wave);
    hub.turnBeginEvent.detachForObject(this);
    hub.virtualHumanUpdateEvent.detachForObject(this.wave);
    hub.buffUpdateEvent.detachForObject(this);
    hub.actionBroadcastEvent.detachForObject(this);
  }

  private beginTurn({ currentTurnNum }: BattleTurnInfo): void {
    this.wave.saveRoundsMsgRoundIndex(currentTurnNum);
  }

  private collect(updates: readonly BattleBuffUpdateInfo[]): void {
    this.updates.push(...updates);
  }

  private save(actions: readonly BattleActionInfo[], type: EBattleActionType): void {
    const { wave, logic, updates } = this;
    if (type === EBattleActionType.NORMAL && logic.currentQueueEntry)
      wave.saveRoundsMsgSequence(logic.currentQueueEntry);
    for (const action of actions) wave.saveRoundsMsgAction(action, type);
    if (type === EBattleActionType.TURN_END) wave.saveTurnBuffUpdate(updates);
    else wave.saveActionBuffUpdate(updates);
    this.updates = [];
  }
}
