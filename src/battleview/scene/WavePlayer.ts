import type { BattleInfo } from '#battle/flow/BattleInfo';
import type { BattleActionInfo, BattleBuffUpdateInfo, BattleStartAttrInfo } from '#battle/sim/BattleActionInfo';
import { BattleConfig } from '#battle/sim/BattleConfig';
import { type BattleQueueEntry, EBattleActionType } from '#battle/sim/BattleInterface';
import { EBattleQueueType } from '#battle/sim/wireEnums';
import { dal } from '#core/dal';
import { ActionPlayer } from './ActionPlayer';
import type { BattleWindow } from './BattleWindow';
import { showOpening } from './showOpening';
import { type Done, inTurn } from './Waits';

type Answer = keyof Pick<BattleInfo, 'sendClientReady' | 'sendActionReady' | 'sendTurnActionReady' | 'sendTurnEnd'>;

type Work = (done: Done) => void;

/**
 * Shows what the hub announces, strictly in its order: the simulation may be ahead by several batches. When nothing is
 * left to show, it gives each kind of answer that is owed.
 */
export class WavePlayer {
  private readonly actions: ActionPlayer;
  private readonly owed = new Set<Answer>();
  /** The first one is being shown. */
  private works: Work[] = [];
  /** They belong to the batch that comes next. */
  private buffUpdates: BattleBuffUpdateInfo[] = [];
  /** Who is still to come in the turn of a record. */
  private recordedQueue: BattleQueueEntry[] = [];
  private acting: BattleQueueEntry | undefined;

  constructor(private readonly window: BattleWindow) {
    this.actions = new ActionPlayer(window);
  }

  /** Who acts on the screen, and who is still to come. */
  get queue(): BattleQueueEntry[] {
    const { isServerBattle, battleLogic } = dal.battle;
    const coming = isServerBattle ? this.recordedQueue : (battleLogic?.queueEntries ?? []);
    return this.acting ? [this.acting, ...coming] : coming;
  }

  /** Calls back when all that has been announced so far has been shown. */
  whenCaughtUp(callback: Done): void {
    this.add(done => {
      callback();
      done();
    });
  }

  onStartAttr(attrs: readonly BattleStartAttrInfo[], actions: readonly BattleActionInfo[]): void {
    const playSpells = (done: Done) => this.playBatch(actions, [], done);
    this.add(done => showOpening(this.window, attrs, playSpells, done), 'sendClientReady');
  }

  onQueue(entries: readonly BattleQueueEntry[]): void {
    this.recordedQueue = [...entries];
    this.window.updateQueue();
  }

  onBuffUpdates(updates: readonly BattleBuffUpdateInfo[]): void {
    this.buffUpdates.push(...updates);
  }

  onActions(actions: readonly BattleActionInfo[], type: EBattleActionType): void {
    const updates = this.buffUpdates.splice(0);
    const entry = type === EBattleActionType.NORMAL ? this.takeQueueEntry() : undefined;
    const answer = type === EBattleActionType.TURN_END ? 'sendTurnActionReady' : 'sendActionReady';
    this.add(done => {
      this.beginEntry(entry);
      this.playBatch(actions, updates, done);
    }, answer);
  }

  onTurnEnd(): void {
    this.add(done => done(), 'sendTurnEnd');
  }

  clear(): void {
    this.actions.clear();
    this.owed.clear();
    this.works = [];
    this.buffUpdates = [];
    this.recordedQueue = [];
    this.acting = undefined;
  }

  private takeQueueEntry(): BattleQueueEntry | undefined {
    const { isServerBattle, battleLogic } = dal.battle;
    return isServerBattle ? this.recordedQueue.shift() : battleLogic?.currentQueueEntry;
  }

  private beginEntry(entry: BattleQueueEntry | undefined): void {
    this.acting = entry;
    this.window.updateQueue();
    if (entry?.type !== EBattleQueueType.ANGER_SKILL) return;
    this.window.battleRolePanel.getRoleItem(entry.grid)?.angerSkill.begin();
  }

  private playBatch(actions: readonly BattleActionInfo[], updates: readonly BattleBuffUpdateInfo[], done: Done): void {
    const { actions: player } = this;
    const end = () => {
      this.window.battleRolePanel.checkRoleAliveState();
      player.breatheAfter(
        updates.flatMap(update => update.results),
        done,
      );
    };
    const playUpdates = () => inTurn(updates, (update, next) => player.playBuffUpdate(update, next), end);
    inTurn(actions, (action, next) => player.playAction(action, next), playUpdates);
  }

  private add(work: Work, answer?: Answer): void {
    if (answer) this.owed.add(answer);
    if (this.works.push(work) === 1) this.playFirst();
  }

  private playFirst(): void {
    this.works[0](
      this.window.waits.guard(() => {
        this.works.shift();
        if (this.works.length > 0) this.playFirst();
        else this.answer();
      }),
    );
  }

  private answer(): void {
    if (!BattleConfig.IsWaitSendActionReady) for (const answer of this.owed) dal.battle.battleInfo?.[answer]();
    this.owed.clear();
  }
}
