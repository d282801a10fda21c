import type { BattleActionInfo, BattleSpellResult } from '#battle/sim/BattleActionInfo';
import { dal } from '#core/dal';
import type { Tween } from '#engine';
import { CommandType } from '../display/BattleStepDisplayEnum';
import { BattleStepDisplayUtils } from '../display/BattleStepDisplayUtils';
import type { StepCommand, StepProps } from '../display/StepCommand';
import { showResults } from '../fighters/showResult';
import type { BattleWindow } from '../scene/BattleWindow';
import type { Done } from '../scene/Waits';
import type { BBaseStep } from './BBaseStep';
import { makeStep } from './makeStep';

/** Seconds at speed 1; the longest display takes a quarter of it. */
const TIME_LIMIT = 15;

const before = (type: CommandType.START | CommandType.DAMAGE, commands: readonly StepCommand[]): StepCommand => ({
  type,
  listeners: commands.map(command => ({ event: 'end', command })),
});

const ONLY_DAMAGE = before(CommandType.START, [before(CommandType.DAMAGE, [{ type: CommandType.BACK }])]);

/**
 * Plays one tree of commands: an action's display, or what one hit sets off. However the tree is built and whatever
 * fails, it ends exactly once, and by then the action's results have been shown.
 */
export class BStepGroup {
  /** Started and not yet finished, the oldest first. */
  readonly runStepList = new Set<BBaseStep>();
  /** Nothing in a trigger group. */
  actionInfo: BattleActionInfo | undefined;
  attackPosIndex = 0;
  targetsPosIndexList: readonly number[] = [];
  /** What the first step says for the whole display. */
  switches: StepProps<CommandType.START> = {};
  onGroupCompleted: Done | undefined;

  private rootCommand: StepCommand | undefined;
  private unshownResults: readonly BattleSpellResult[] = [];
  /** The leaves that a trigger group still waits for. */
  private triggerStepNum = 0;
  private limit: Tween | undefined;
  private isOver = false;

  constructor(readonly battleWindow: BattleWindow) {}

  setGroup(action: BattleActionInfo, isOnlyDamage = false): void {
    const display = () => BattleStepDisplayUtils.getBattleDisplayConfig(action, dal.battle.battleInfo);
    this.actionInfo = action;
    this.attackPosIndex = action.casterPosIndex;
    this.targetsPosIndexList = action.targetsPosIndex;
    this.unshownResults = action.results;
    this.rootCommand = isOnlyDamage ? ONLY_DAMAGE : display()?.rootCommand;
    if (!this.rootCommand) console.warn('无法进行战斗技能解析', action);
  }

  /** Plays the commands side by side, for one hit. */
  playTriggerGroup(commands: readonly StepCommand[], hit: BattleSpellResult, done: Done): void {
    const group = new BStepGroup(this.battleWindow);
    group.attackPosIndex = hit.casterPosIndex;
    group.targetsPosIndexList = [hit.targetPosIndex];
    group.triggerStepNum = commands.length;
    group.rootCommand = before(CommandType.START, commands);
    group.onGroupCompleted = done;
    group.play();
  }

  play(): void {
    if (this.actionInfo) this.limit = this.battleWindow.waits.scaled(TIME_LIMIT, () => this.runOutOfTime());
    if (this.rootCommand) makeStep(this.rootCommand, this)?.execute();
    this.endIfIdle();
  }

  /** Abandons the display; nobody is told. */
  clear(): void {
    this.isOver = true;
    this.limit?.stop();
    this.destroySteps();
  }

  /** The results, for the first who asks: each is shown once. */
  takeResults(): readonly BattleSpellResult[] {
    const results = this.unshownResults;
    this.unshownResults = [];
    return results;
  }

  onStepCompleted(step: BBaseStep, endFlag: boolean): void {
    const children = step.command.listeners?.filter(({ event }) => event === 'end') ?? [];
    for (const { command } of children) makeStep(command, this)?.execute();
    if (children.length === 0 && (endFlag || --this.triggerStepNum === 0)) this.end();
  }

  onStepGone(step: BBaseStep): void {
    this.runStepList.delete(step);
    this.endIfIdle();
  }

  private endIfIdle(): void {
    if (this.isOver || this.runStepList.size > 0) return;
    // No step has brought the fighters home.
    if (this.actionInfo) this.battleWindow.restoreField();
    this.end();
  }

  private runOutOfTime(): void {
    console.error(`The display of spell ${this.actionInfo?.spellId} has not ended in time`);
    for (const step of this.runStepList) step.hurry();
    this.destroySteps();
  }

  private destroySteps(): void {
    for (const step of [...this.runStepList].reverse()) step.destroyStep();
  }

  private end(): void {
    if (this.isOver) return;
    this.isOver = true;
    this.limit?.stop();
    showResults(this.battleWindow, this.takeResults());
    this.onGroupCompleted?.();
  }
}
