/*
 * Keeps the record of one wave: the rounds as they are fought, who survived, who killed, and
 * whether it was won. While a simulation runs, the save methods append to the latest turn, so a
 * turn has to be opened before anything can be filed under it. The outcome comes either from the
 * client's own fighters or from a server's result, and endRequest gathers everything for sending.
 * A wave that is played back uses the same class but ignores the save calls, which keeps its
 * rounds as they were given.
 */
import type {
  FightEndRequest,
  FightHurtInfo,
  FightInput,
  FightKillInfo,
  FightLiveInfo,
  FightResultMsg,
  FightRoundInfo,
  FightRoundsInfo,
  FightSequenceInfo,
  FightUnitAnger,
} from '#protocol/fight';
import type { BattleActionInfo, BattleBuffUpdateInfo, BattleStartAttrInfo } from '../sim/BattleActionInfo';
import { type BattleQueueEntry, EBattleActionType } from '../sim/BattleInterface';
import type { BeginRecord } from '../sim/BeginRecord';
import { emptyRounds, recordAction, recordBuffUpdate } from './RecordedRounds';

/** Where the waves of a battle come from. */
export enum EBattleStartType {
  /** One wave, computed here. */
  NONE = 0,
  /**
   * Several waves, fought one after another.
   */
  MULTI = 1,
  /** Played back. */
  SERVER = 2,
}

/** What a wave's record takes from the server's result. */
export type FightResult = Pick<FightResultMsg, 'result'> &
  Partial<Pick<FightResultMsg, 'round' | 'livelist' | 'killInfo'>> & { hurtInfo?: readonly FightHurt[] };
type FightHurt = Pick<FightHurtInfo, 'posindex' | 'alive'>;

/**
 * The list and firstKill change while the fight runs, so whoever stores an entry for later has to
 * copy it, as setEndRequest does.
 */
export interface BattleKillInfo {
  readonly grid: number;
  firstKill: boolean;
  readonly killGridList: number[];
}

interface LiveFighter {
  readonly grid: number;
  readonly hp: number;
  readonly anger: number;
}

interface WaveOrigin<Result> {
  readonly startType?: EBattleStartType;
  readonly roundInfo?: FightRoundsInfo | null;
  readonly result?: Result | null;
  readonly recordIds?: readonly string[];
  readonly attacker?: number;
  readonly defender?: number;
}

const NoRound = '不存在回合数据，无法保存战斗队列';

/** One wave from its begin to its result, with the rounds as they were fought. */
export class BattleFightMsgInfo<Result extends FightResult = FightResult> {
  readonly battleStartType: EBattleStartType;
  roundInfo: FightRoundsInfo;
  isWin = false;
  isFinish = false;
  liveList: FightLiveInfo[] = [];
  killInfoList: FightKillInfo[] = [];
  /** The casts and changes of auto that the simulation has logged. */
  inputs: FightInput[] = [];
  /**
   * Kept whole, so that playedBack can hand the same result to the next instance.
   */
  settleInfo: Result | undefined;
  recordIds: readonly string[];
  readonly recordAttackPlayerId: number;
  readonly recordDefenderPlayerId: number;
  /**
   * Anger changes that no queue entry has taken yet. The next saveRoundsMsgSequence takes them
   * all.
   */
  private pendingAnger: FightUnitAnger[] = [];

  constructor(
    readonly beginInfo: BeginRecord,
    origin: WaveOrigin<Result> = {},
  ) {
    this.battleStartType = origin.startType ?? EBattleStartType.NONE;
    this.roundInfo = origin.roundInfo ?? emptyRounds();
    this.recordIds = origin.recordIds ?? [];
    this.recordAttackPlayerId = origin.attacker ?? 0;
    this.recordDefenderPlayerId = origin.defender ?? 0;
    // Has to come last, since a result that brings its own rounds replaces the roundInfo set
    // above.
    if (origin.result) this.setSettleInfo(origin.result);
  }

  get fightType() {
    return this.beginInfo.fighttype;
  }

  /** Whether the wave is only shown. Then nothing of it is recorded. */
  get isServerBattle(): boolean {
    return this.battleStartType === EBattleStartType.SERVER;
  }

  /**
   * Built at each call from the current fields, so it is complete only after the end has been set.
   * The lists and rounds are passed on by reference, and the wave number has to be added by the
   * sender.
   */
  get endRequest(): Omit<FightEndRequest, 'wave'> {
    const { fightType: fighttype, isWin: win, liveList: livelist, roundInfo: round, killInfoList: killInfo } = this;
    return { fighttype, win, livelist, round, killInfo, inputs: this.inputs };
  }

  isSelfDefend(playerId: number): boolean {
    // An unset defender is stored as 0. The first test keeps a player id of 0 from matching it.
    return this.recordDefenderPlayerId > 0 && this.recordDefenderPlayerId === playerId;
  }

  /** Empties the record, since a simulation computes the wave from its start, perhaps for the second time. */
  beginRecording(inputs: FightInput[]): void {
    // The caller's array is kept and not copied, so inputs logged after this call still reach
    // endRequest.
    this.inputs = inputs;
    this.roundInfo = emptyRounds();
    // Anger left over from a run that was broken off would otherwise land in the first queue entry
    // of the new run.
    this.pendingAnger = [];
    this.isFinish = false;
  }

  /** The same wave, to be shown once more. */
  playedBack(): BattleFightMsgInfo<Result> {
    // The new instance shares roundInfo with this one. Its start type blocks the save methods, so
    // showing the wave adds nothing to the shared rounds.
    return new BattleFightMsgInfo(this.beginInfo, {
      startType: EBattleStartType.SERVER,
      roundInfo: this.roundInfo,
      result: this.settleInfo,
      attacker: this.recordAttackPlayerId,
      defender: this.recordDefenderPlayerId,
    });
  }

  setRecordIds(recordIds: readonly string[] = []): void {
    this.recordIds = recordIds;
  }

  /** Takes over the server's result. */
  setSettleInfo(result: Result | null | undefined): void {
    if (!result) {
      console.warn('找不到战斗结算数据');
      return;
    }
    this.settleInfo = result;
    // Any positive result counts as a win; 0 and negative values are losses.
    this.isWin = result.result > 0;
    if (result.round) this.roundInfo = result.round;
    // Without a list in the result the earlier one stays. An empty list is different: livingOf
    // then rebuilds it.
    if (result.livelist) this.liveList = this.livingOf(result.livelist, result.hurtInfo ?? []);
    if (result.killInfo) this.killInfoList = [...result.killInfo];
  }

  /** Stores how the wave has ended on this client. If the server's result is known (`endData`), that one counts. */
  setEndRequest(
    isWin: boolean,
    fighters: readonly (LiveFighter | undefined)[] = [],
    kills: Iterable<BattleKillInfo> = [],
    endData?: Pick<FightResult, 'round' | 'livelist' | 'killInfo'>,
  ): void {
    this.isFinish = true;
    this.isWin = isWin;
    this.liveList = [];
    this.killInfoList = [];
    if (endData) {
      // Rounds missing from the server's data leave the recorded ones in place, whereas missing
      // lists become empty. The local fighters and kills are then ignored.
      this.roundInfo = endData.round ?? this.roundInfo;
      this.liveList = [...(endData.livelist ?? [])];
      this.killInfoList = [...(endData.killInfo ?? [])];
      return;
    }
    // Gaps in the fighter list are skipped.
    for (const fighter of fighters)
      if (fighter) this.liveList.push({ currhp: fighter.hp, posindex: fighter.grid, anger: fighter.anger });
    // Entries without a victim are left out, and the victims are copied because the counting side
    // goes on adding to its own list.
    for (const { grid: posindex, firstKill, killGridList } of kills)
      if (killGridList.length > 0) this.killInfoList.push({ posindex, firstKill, killPosIndexs: [...killGridList] });
  }

  saveRoundsOpenSkillMsg(attrs: readonly BattleStartAttrInfo[], actions: readonly BattleActionInfo[]): void {
    if (this.isServerBattle) return;
    // The gains are pairs of type and value, which become objects here because the message has no
    // maps.
    this.roundInfo.openAttrs = attrs.map(({ grid, attrs: gains, spellId }) => ({
      posIndex: grid,
      attrs: [...gains].map(([type, value]) => ({ type, value })),
      spellId,
    }));
    this.roundInfo.openSkill = actions.map(recordAction);
  }

  saveRoundsMsgRoundIndex(roundIndex: number): void {
    if (this.isServerBattle) return;
    // The other save methods find their turn as the last element, so this must run before anything
    // of the new turn is saved. The index itself is stored but not used for finding it.
    this.roundInfo.round.push({ roundIndex, buffs: [], actionSequence: [], startAction: [], endAction: [] });
  }

  /** The anger of a joint-spell fighter has changed. */
  saveVirtualHuman(grid: number, anger: number): void {
    if (!this.isServerBattle) this.pendingAnger.push({ posIndex: grid, anger });
  }

  saveRoundsMsgSequence({ grid, type }: BattleQueueEntry): void {
    const round = this.roundFor(NoRound);
    if (!round) return;
    // The entry takes over the pending array itself. The next line must therefore assign a new
    // array; emptying the old one would also wipe the anger just recorded.
    round.actionSequence.push({ posIndex: grid, type, action: [], buffs: [], otherUnitAnger: this.pendingAnger });
    this.pendingAnger = [];
  }

  saveRoundsMsgAction(action: BattleActionInfo, type: EBattleActionType): void {
    // Opening actions belong to no turn. They have their own place in openSkill.
    if (type === EBattleActionType.START) return;
    const round = this.roundFor(NoRound);
    if (!round) return;
    if (type === EBattleActionType.TURN_BEGIN) round.startAction.push(recordAction(action));
    else if (type === EBattleActionType.TURN_END) round.endAction.push(recordAction(action));
    else {
      // An action that neither opens nor closes the turn belongs to the fighter whose queue entry
      // was saved last. Without such an entry it is dropped with a warning.
      const sequence = round.actionSequence.at(-1);
      if (sequence) sequence.action.push(recordAction(action));
      else console.warn('不存在队列数据，无法保存战斗动作');
    }
  }

  /** Stores what buffs did after the latest action. Before a turn's first one, it belongs to the turn before. */
  saveActionBuffUpdate(updates: readonly BattleBuffUpdateInfo[]): void {
    if (updates.length === 0) return;
    const round = this.roundFor(NoRound);
    if (!round) return;
    // A queue entry and a round both have a buffs list, so either can take the updates. Before the
    // first queue entry of turn 3, at(-2) is turn 2; in turn 1 there is no such round and the
    // updates are dropped with a warning.
    const place: FightSequenceInfo | FightRoundInfo | undefined =
      round.actionSequence.at(-1) ?? this.roundInfo.round.at(-2);
    if (place) place.buffs.push(...updates.map(recordBuffUpdate));
    else console.warn('不存在上一回合数据，无法保存buff动作队列');
  }

  /** What buffs did when the turn was over. */
  saveTurnBuffUpdate(updates: readonly BattleBuffUpdateInfo[]): void {
    const round = this.roundFor('不存在回合数据，无法保存buff动作队列');
    // Replaces the list instead of extending it. It must run before the next turn is opened, as
    // later updates may be appended to this list by saveActionBuffUpdate.
    if (round) round.buffs = updates.map(recordBuffUpdate);
  }

  /**
   * Gives undefined in two cases: silently for a wave that is only shown, and with the given
   * warning when no turn has been opened. Callers just stop.
   */
  private roundFor(complaint: string): FightRoundInfo | undefined {
    if (this.isServerBattle) return undefined;
    const round = this.roundInfo.round.at(-1);
    if (!round) console.warn(complaint);
    return round;
  }

  private livingOf(liveList: readonly FightLiveInfo[], hurtInfo: readonly FightHurt[]): FightLiveInfo[] {
    const fallen = new Set(hurtInfo.filter(({ alive }) => !alive).map(({ posindex }) => posindex));
    // The hurt info outranks the list: a fighter reported dead gets 0 hit points. It is copied for
    // that, so the server's own object stays unchanged.
    if (liveList.length > 0) return liveList.map(live => (fallen.has(live.posindex) ? { ...live, currhp: 0 } : live));
    // With an empty list only the names of the survivors are known. Their true values are not, so
    // each gets half its maximum, rounded down, and 50 anger: 801 becomes 400. Fighters missing
    // from the hurt info are left out.
    const standing = new Set(hurtInfo.filter(({ alive }) => alive).map(({ posindex }) => posindex));
    return this.beginInfo.rolelist
      .filter(({ posindex }) => standing.has(posindex))
      .map(({ posindex, maxhp }) => ({ currhp: Math.floor(maxhp / 2), posindex, anger: 50 }));
  }
}
