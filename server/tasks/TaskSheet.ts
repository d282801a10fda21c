import { Trigger } from '#content/ids';
import { type TaskEnum, WealType } from '#enums';
import type { TaskInfo } from '#protocol/mission';
import type { Player } from '../frame/Player';
import { playerState } from '../frame/state';
import { deedsOf, isUsedUp } from '../rules/deeds';
import { isOpen } from '../rules/opening';
import type { Task, TaskList } from './TaskList';

/** For each task of a kind that was ever claimed, the round in which that was last. */
const claimsOf = (player: Player, kind: TaskEnum) =>
  playerState(`tasks/${kind}`, (): { [id: number]: number } => ({}))(player);

/** How a player stands in the tasks of one list. Only claims are stored: all else follows from the deeds. */
export class TaskSheet {
  readonly tasks: readonly Task[];

  constructor(
    readonly player: Player,
    readonly list: TaskList,
  ) {
    this.tasks = list.tasks(player);
  }

  find(id: number | undefined): Task | undefined {
    return this.tasks.find(task => task.id === id);
  }

  /** Claimable or claimed. */
  isFinished(task: Task): boolean {
    return this.statusOf(task) >= WealType.FINISHED;
  }

  statusOf(task: Task): WealType {
    if (this.isClaimed(task)) return WealType.HAS_ACQUIRE;
    const before = task.beforeId ? this.find(task.beforeId) : undefined;
    const isLocked = task.functionId && !isOpen(this.player, task.functionId);
    if (task.isClosed || isLocked || (before && !this.isClaimed(before))) return WealType.NOT_OPEN;
    return !task.onlyCounts && this.amountOf(task) >= task.target ? WealType.FINISHED : WealType.UNFINISHED;
  }

  infoOf(task: Task): Partial<TaskInfo> {
    const { id, target } = task;
    const status = this.statusOf(task);
    const amount = status === WealType.HAS_ACQUIRE ? target : Math.min(this.amountOf(task), target);
    return { id, type: this.list.kind, amount, target, status };
  }

  markClaimed({ id, round = 0 }: Task): void {
    claimsOf(this.player, this.list.kind)[id] = round;
  }

  private isClaimed({ id, round = 0 }: Task): boolean {
    return (claimsOf(this.player, this.list.kind)[id] ?? -1) >= round;
  }

  private amountOf(task: Task): number {
    const { amount, trigger = 0, group } = task;
    if (amount !== undefined) return amount;
    const others = () => this.tasks.filter(other => other.trigger !== trigger && other.group === group);
    if (trigger === Trigger.OTHER_TASKS) return others().filter(other => this.isFinished(other)).length;
    if (trigger === Trigger.CLAIMED_TASKS) return others().filter(other => this.isClaimed(other)).length;
    if (task.since === 'today' && isUsedUp(this.player, trigger)) return task.target;
    return deedsOf(this.player, trigger, task);
  }
}
