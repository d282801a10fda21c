import type { FightResultMsg, FightService } from '#protocol/fight';
import { fightTypeOf } from '../fightTypes';
import { EBattleStartType } from '../flow/BattleFightMsgInfo';
import { reportWave } from '../flow/reportWave';
import { endsAtLostWave, hasLivingEnemy } from '../rules/waves';
import { type BattleSettleInfo, EBattleWinType } from '../sim/BattleInterface';
import { RunningBattle, type Wave } from './RunningBattle';

/** From one wave to the next, and what the server is told of them. */
export abstract class ReportedBattle extends RunningBattle {
  /** Sends again what the server has not answered yet. */
  private _askAgain: (() => void) | undefined;
  private _wasRefused = false;

  override onInit(): void {
    this.dal.reconnectSuccessEvent.attach(() => this._askAgain?.(), this);
  }

  get battleService(): FightService {
    return this.dal.fight.battleService;
  }

  /** Another wave is to be fought. Asked when the running one has its end data. */
  hasNextBattle(): boolean {
    return this.nextIndex() >= 0;
  }

  startNextFight(): void {
    const { nowFightMsg: ended } = this;
    const index = this.nextIndex();
    if (!ended || index < 0) return;
    const goOn = () => {
      if (this.nowFightMsg !== ended) return;
      this.passOverTo(index);
      this.nowFightIdx = index;
      this.startMultiFightBegin();
    };
    const { betweenWaves } = fightTypeOf(ended.fightType);
    if (betweenWaves) betweenWaves(goOn);
    else goOn();
  }

  /** Ends the running wave's record, by the server's result where there is one. */
  saveEndServerData({ winType }: BattleSettleInfo, result = this.nowFightMsg?.settleInfo): void {
    const fighters = this.battleLogic?.creatures.map(({ grid, property }) => ({
      grid,
      hp: property.hp,
      anger: property.mp,
    }));
    this.nowFightMsg?.setEndRequest(
      winType === EBattleWinType.WIN,
      fighters,
      this.battleInfo?.killInfoMap.values(),
      result,
    );
  }

  /** Reports all waves that have ended, also those that nobody had to fight. */
  sendFightEndRequest(): void {
    if (!this.isCutShort) this.passOverTo(this.fightMsgList.length);
    const ended = this.fightMsgList.filter(wave => wave.isFinish);
    this.ask(() => {
      for (const wave of ended) reportWave(this.battleService, wave.endRequest, this.numberOf(wave));
    });
  }

  /** The wave stands still, and the server fights it on from there. */
  sendSkipBattleRequest(): void {
    const { battleLogic: logic, nowFightMsg: wave } = this;
    if (!logic || !wave || wave.isServerBattle || logic.isEnded || logic.isBattleSettle()) return;
    this.stopWave();
    const request = { inputs: logic.inputs, steps: logic.steps, wave: this.numberOf(wave) };
    this.ask(() => this.battleService.SkipBattleRequest(request));
  }

  sendQuitBattleRequest(): void {
    this.battleService.QuitBattleRequest();
  }

  /** Leading waves without an enemy are won already. */
  protected beginWaves(waves: readonly Wave[]): void {
    const first = waves.findIndex(wave => hasLivingEnemy(wave.beginInfo));
    this.setFightMsgList(waves, Math.max(first, 0));
    this.passOverTo(first);
    this.startMultiFightBegin();
  }

  /** The server has fought a skipped wave to its end: on to the next one, or to the report. */
  protected leaveSkippedWave(result: FightResultMsg): void {
    this.saveEndServerData({ winType: result.result > 0 ? EBattleWinType.WIN : EBattleWinType.FAIL }, result);
    if (this.hasNextBattle()) this.startNextFight();
    else this.sendFightEndRequest();
  }

  protected get isAsking(): boolean {
    return this._askAgain !== undefined;
  }

  /** For requests that may be sent twice: a lost line may have taken the request or its answer. */
  protected ask(send: () => void): void {
    this._askAgain = send;
    this._wasRefused = false;
    send();
  }

  /** After a refusal, which may have been a passing fault. False says that it was the second. */
  protected askOnceMore(): boolean {
    if (this._wasRefused) return false;
    this._wasRefused = true;
    this._askAgain?.();
    return true;
  }

  protected stopAsking(): void {
    this._askAgain = undefined;
  }

  protected override dropBattle(): void {
    super.dropBattle();
    this.stopAsking();
  }

  private get isCutShort(): boolean {
    const wave = this.nowFightMsg;
    return wave?.isFinish === true && !wave.isWin && endsAtLostWave(wave.fightType);
  }

  private nextIndex(): number {
    if (this.isCutShort) return -1;
    return this.fightMsgList.findIndex((wave, index) => index > this.nowFightIdx && hasLivingEnemy(wave.beginInfo));
  }

  private passOverTo(end: number): void {
    for (const [index, wave] of this.fightMsgList.entries())
      if (index < end && !wave.isFinish) wave.setEndRequest(true);
  }

  private numberOf(wave: Wave): number {
    return this.battleStartType === EBattleStartType.MULTI ? this.fightMsgList.indexOf(wave) + 1 : 0;
  }
}
