/*
 * Plays a recorded wave as a generator that triggers events on the hub and yields the name of the
 * answer it needs next. tick resumes it by one step, and only once that answer has come in. The
 * variable awaited is thus the whole state of the wait: an answer's name while the battle runs,
 * undefined once it has ended. A restart swaps the generator for a new one, and both playRound and
 * play share the answers set inherited from the base class.
 */
import type { FightBuffUpdate, FightRoundInfo, ServerFightMsg } from '#protocol/fight';
import { type Answer, AnsweredBattle } from '../sim/AnsweredBattle';
import { EBattleActionType, EBattleWinType } from '../sim/BattleInterface';
import type { BattleLogicEvents } from '../sim/BattleLogicEvents';
import type { BeginRecord } from '../sim/BeginRecord';
import { BattleMaxRound } from '../sim/battleRules';
import { playAction, playBuffUpdate } from './RecordedRounds';

/** A fight that has been fought already. */
export interface PlayedBackFight {
  readonly beginInfo: BeginRecord;
  readonly round: NonNullable<ServerFightMsg['round']>;
  readonly settleInfo?: Pick<NonNullable<ServerFightMsg['settleInfo']>, 'result'> | null;
}

/** Raises the events of a recorded wave as the simulation would, and waits for the same answers. */
export class BattleServer extends AnsweredBattle {
  /**
   * A generator runs none of its body before the first next(), so this raises no event yet and
   * listeners may still be attached after construction.
   */
  private steps = this.play();
  private awaited: Answer | undefined = 'creatures';
  private readonly stopTimer: (() => void) | undefined;

  constructor(
    private readonly fight: PlayedBackFight,
    private readonly hub: BattleLogicEvents,
    schedule?: (tick: () => void) => () => void,
  ) {
    super();
    // The schedule returns the function that stops it, which finishBattle calls. Without a
    // schedule the owner has to call tick itself.
    this.stopTimer = schedule?.(() => this.tick());
  }

  get isEnded(): boolean {
    return this.awaited === undefined;
  }

  /** Plays the record again from its beginning. It waits until the screen has its fighters ready again. */
  restartBattle(): void {
    // Answers to the earlier run must go, or an old 'creatures' would start the new run before the
    // fighters are ready.
    this.answers.clear();
    this.steps = this.play();
    this.awaited = 'creatures';
  }

  finishBattle(): void {
    this.awaited = undefined;
    this.stopTimer?.();
  }

  tick(): void {
    // The delete both tests for the answer and uses it up, so one answer releases one step and a
    // tick without it changes nothing.
    if (this.awaited === undefined || !this.answers.delete(this.awaited)) return;
    // Kept for the comparison below: if a listener restarts the battle during next(), the old
    // generator's value must not overwrite the new wait for 'creatures'.
    const { steps } = this;
    const next = steps.next();
    // A listener may have restarted or finished the battle meanwhile.
    if (this.isEnded || steps !== this.steps) return;
    if (next.done) this.finishBattle();
    else this.awaited = next.value;
  }

  private *play(): Generator<Answer, void, void> {
    const { openAttrs, openSkill, round: rounds } = this.fight.round;
    const attrs = openAttrs.map(({ posIndex, attrs: gains, spellId }) => ({
      grid: posIndex,
      attrs: new Map(gains.map(({ type, value }) => [type, value] as const)),
      spellId,
    }));
    this.hub.attrUpEvent.trigger(attrs, openSkill.map(playAction));
    yield 'client';
    for (const round of rounds) yield* this.playRound(round, round === rounds.at(-1));
    // A result above 0 is a win; 0, or no settleInfo at all, counts as a loss.
    const isWon = (this.fight.settleInfo?.result ?? 0) > 0;
    this.hub.settleEvent.trigger({ winType: isWon ? EBattleWinType.WIN : EBattleWinType.FAIL });
    this.hub.stopEvent.trigger();
  }

  private *playRound(round: FightRoundInfo, isLast: boolean): Generator<Answer, void, void> {
    const { hub } = this;
    // A maxRound of 0 also falls back to BattleMaxRound, because || is used and not ??.
    const totalTurnNum = this.fight.beginInfo.maxRound || BattleMaxRound;
    hub.turnBeginEvent.trigger({ totalTurnNum, currentTurnNum: round.roundIndex, currentAttackNum: 0 });
    hub.actionBroadcast(round.startAction.map(playAction), EBattleActionType.TURN_BEGIN);
    hub.actionQueueEvent.trigger(round.actionSequence.map(({ posIndex: grid, type }) => ({ grid, type })));
    for (const sequence of round.actionSequence) {
      // Drops an 'action' answer that is already there, such as one given during the TURN_BEGIN
      // broadcast, for which nothing waits. Left in place, it would release this sequence before
      // it has been shown.
      this.answers.delete('action');
      // Anger and buffs go out before the action, so that listeners have them when the action
      // arrives.
      for (const { posIndex, anger } of sequence.otherUnitAnger) hub.virtualHumanUpdateEvent.trigger(posIndex, anger);
      this.updateBuffs(sequence.buffs);
      hub.actionBroadcast(sequence.action.map(playAction), EBattleActionType.NORMAL);
      yield 'action';
    }
    // A wave that was decided by an action has no end of turn.
    if (isLast && round.endAction.length === 0 && round.buffs.length === 0) return;
    this.updateBuffs(round.buffs);
    hub.actionBroadcast(round.endAction.map(playAction), EBattleActionType.TURN_END);
    yield 'turnAction';
    hub.turnEndEvent.trigger();
    yield 'turnEnd';
  }

  private updateBuffs(updates: readonly FightBuffUpdate[]): void {
    // An empty list raises no event.
    if (updates.length > 0) this.hub.buffUpdateEvent.trigger(updates.map(playBuffUpdate));
  }
}
