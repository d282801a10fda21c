/*
 * Lets a battle run without a screen by queueing an answer for each event that needs one. Events
 * only add to the queue; answer, called between ticks, empties it and sends the answers through
 * info. Joint spells are tracked by grid in a JointSkillState, which takes the anger updates and
 * asks for a cast as soon as it may.
 */
import { EBuffType } from '#enums';
import type { BattleActionInfo } from '../sim/BattleActionInfo';
import { BattleConfig } from '../sim/BattleConfig';
import type { BattleCreature } from '../sim/BattleCreature';
import { EBattleActionType } from '../sim/BattleInterface';
import type { BattleLogicEvents } from '../sim/BattleLogicEvents';
import type { BattleTables } from '../sim/BattleTables';
import { BattleMaxAnger } from '../sim/battleRules';
import type { BattleInfo } from './BattleInfo';
import { JointSkillState } from './JointSkillState';

/** Stands in for the screen: gives every answer that the battle waits for, and asks for joint spells. */
export class HeadlessDriver {
  private readonly answers: (() => void)[] = [];
  private readonly jointSkills = new Map<number, JointSkillState>();
  private creatures: readonly BattleCreature[] = [];

  constructor(
    private readonly hub: BattleLogicEvents,
    private readonly info: BattleInfo,
    tables: BattleTables,
    castsJointSpells: () => boolean = () => true,
  ) {
    // Passing this as the owner, even with arrow functions, is what lets detachForObject remove
    // these listeners later.
    hub.syncCreatureEvent.attach(this.meet, this);
    hub.attrUpEvent.attach(() => this.owe(() => info.sendClientReady()), this);
    hub.actionBroadcastEvent.attach(this.play, this);
    hub.turnEndEvent.attach(() => this.owe(() => info.sendTurnEnd()), this);
    hub.virtualHumanUpdateEvent.attach((grid, anger) => this.jointSkills.get(grid)?.updateAnger(anger), this);
    this.owe(() => info.sendClientLoadingReady());
    for (const { grid, skillId, initAnger } of info.jointSpellMap.values()) {
      // A skill that is unknown or costs 0 takes BattleMaxAnger as its cost.
      const costAnger = tables.skill(skillId)?.costAnger || BattleMaxAnger;
      const skill = new JointSkillState({
        costAnger,
        isAutomatic: castsJointSpells,
        request: () => info.sendUseJoinSKill(grid),
      });
      this.jointSkills.set(grid, skill);
      // Queued, because enough initial anger asks for the cast at once, and that must not happen
      // inside the constructor.
      this.owe(() => skill.updateAnger(initAnger));
    }
  }

  /** To be called after each tick, never from within an event. */
  answer(): void {
    // splice(0) empties the queue before the first answer runs, so answers owed meanwhile wait for
    // the next call.
    for (const answer of this.answers.splice(0)) answer();
  }

  detach(): void {
    const { syncCreatureEvent, attrUpEvent, actionBroadcastEvent, turnEndEvent, virtualHumanUpdateEvent } = this.hub;
    for (const event of [syncCreatureEvent, attrUpEvent, actionBroadcastEvent, turnEndEvent, virtualHumanUpdateEvent])
      event.detachForObject(this);
  }

  private owe(answer: () => void): void {
    this.answers.push(answer);
  }

  private meet(creatures: readonly BattleCreature[]): void {
    this.creatures = creatures;
    this.owe(() => this.info.sendClientCreaturesReady());
  }

  private play(actions: readonly BattleActionInfo[], type: EBattleActionType): void {
    // The joint skill learns of its cast at once, while the answer to the broadcast is put off.
    for (const { casterPosIndex } of actions)
      if (BattleConfig.isJoinSpellGrid(casterPosIndex)) this.jointSkills.get(casterPosIndex)?.trigger();
    this.owe(() => this.finish(type));
  }

  private finish(type: EBattleActionType): void {
    // Deaths are looked up when the answer is given, not during the event. A fallen fighter with a
    // REVIVE buff is not reported as a kill.
    for (const fighter of this.creatures)
      if (!fighter.alive && !fighter.hasBuffType(EBuffType.REVIVE))
        this.info.addKillInfo(fighter.attackGrid, fighter.grid);
    // TURN_BEGIN and NORMAL broadcasts share the same answer; the end of a turn has its own.
    if (type === EBattleActionType.TURN_END) this.info.sendTurnActionReady();
    else this.info.sendActionReady();
  }
}
