import { Event, Event1 } from '#core/Event';
import { EFightType, EWindowType } from '#enums';
import type { FightResultMsg } from '#protocol/fight';
import { WindowKit } from '#ui/kit/WindowKit';
import { fightTypeOf } from '../fightTypes';
import { BattleFightMsgInfo, EBattleStartType } from '../flow/BattleFightMsgInfo';
import { ReportedBattle } from './ReportedBattle';
import type { Wave } from './RunningBattle';

export interface ResultOptions {
  readonly fightType?: EFightType;
  readonly isRemoveResult?: boolean;
  /** The scene opens it, when its own animation has ended. */
  readonly isWaitPlayAni?: boolean;
  /** Also a skipped battle gets no animation first. */
  readonly isOnlyOpen?: boolean;
}

/** The server's results, kept by fight type, and the way to the window that shows them. */
export abstract class DecidedBattle extends ReportedBattle {
  /** The scene plays the end of a skipped wave, then goes on with what it is given. */
  readonly evtBattleSkipPlayWinAni = new Event1<() => void>(this);
  /** The result is there, for a scene that may still be playing. */
  readonly evtBattleReadyResultComplete = new Event(this);
  /** A fight has its result: marks of stages may have changed. */
  readonly evtBattleResultStarChange = new Event(this);

  private readonly _stored = new Map<EFightType, readonly Wave[]>();

  /** The waves of the type's last battle that have a result. */
  getTypeFightMsgList(fightType: EFightType): readonly Wave[] {
    return this._stored.get(fightType) ?? [];
  }

  getTypeFightResultMsgList(fightType: EFightType): FightResultMsg[] {
    return this.getTypeFightMsgList(fightType).flatMap(wave => wave.settleInfo ?? []);
  }

  saveTypeFightMsgList(waves: readonly Wave[], append = false): void {
    if (waves.length === 0) return;
    const { fightType } = waves[0];
    this._stored.set(fightType, append ? [...this.getTypeFightMsgList(fightType), ...waves] : waves);
  }

  removeTypeFightMsgList(fightType: EFightType): void {
    this._stored.delete(fightType);
  }

  openResult(options: ResultOptions = {}): void {
    const { fightType = this.battleCreateInfo?.fightType ?? EFightType.NODE, isRemoveResult = false } = options;
    if (!this.battleCreateInfo || this.getTypeFightMsgList(fightType).length === 0) {
      console.warn('无结算数据');
      return;
    }
    const open = () => this.openResultWindow(fightType, isRemoveResult);
    if (options.isWaitPlayAni) this.evtBattleReadyResultComplete.trigger();
    else if (options.isOnlyOpen || !this.nowFightMsg?.settleInfo?.skip) open();
    else if (this.scene.isOpen) this.afterWinAnimation(open);
    else this.showAlone(open());
  }

  protected onResult(result: FightResultMsg): void {
    if (result.skip && result.skipWave > 0) {
      this.onWaveSkipped(result);
      return;
    }
    if (this.takeResults([result], EBattleStartType.NONE)) this.openResult({ isWaitPlayAni: !result.skip });
    this.evtBattleResultStarChange.trigger();
  }

  protected onResults(results: readonly FightResultMsg[]): void {
    this.log.trace?.('战斗结果-多队伍客户端战斗');
    if (results.length === 0) {
      console.warn('多队伍客户端战斗无战斗结果');
      return;
    }
    if (this.takeResults(results, EBattleStartType.MULTI)) {
      // The wave that the scene showed last says whether the scene is waiting, even if the server has ended before it.
      const isSkipped = this.nowFightMsg?.settleInfo?.skip ?? false;
      if (isSkipped && !this.scene.isOpen) WindowKit.instance.HideAll();
      this.openResult({ isOnlyOpen: true, isWaitPlayAni: !isSkipped });
    }
    this.evtBattleResultStarChange.trigger();
  }

  /** False when nobody waits for them: the battle is closed, or it has them already. */
  private takeResults(results: readonly FightResultMsg[], startType: EBattleStartType): boolean {
    const [{ fighttype }] = results;
    if (this.battleCreateInfo?.fightType !== fighttype || this.getTypeFightMsgList(fighttype).length > 0) return false;
    this.stopAsking();
    this.mask.lift();
    if (this.fightMsgList.length === 0) {
      const begins = results.flatMap(({ beginInfo }) => beginInfo ?? []);
      this.setFightMsgList(begins.map(begin => new BattleFightMsgInfo(begin, { startType })));
    }
    const decided = this.fightMsgList.slice(0, results.length);
    for (const [index, wave] of decided.entries()) wave.setSettleInfo(results[index]);
    this.saveTypeFightMsgList(decided);
    return true;
  }

  private onWaveSkipped(result: FightResultMsg): void {
    const wave = this.nowFightMsg;
    if (!wave || wave.settleInfo || result.skipWave !== this.nowFightIdx + 1) return;
    this.stopAsking();
    wave.setSettleInfo(result);
    if (this.scene.isOpen) this.afterWinAnimation(() => this.leaveSkippedWave(result));
    else this.leaveSkippedWave(result);
  }

  private afterWinAnimation(goOn: () => void): void {
    const { battleCreateInfo } = this;
    this.stopWave();
    this.evtBattleSkipPlayWinAni.trigger(() => {
      if (this.battleCreateInfo === battleCreateInfo) goOn();
    });
  }

  private openResultWindow(fightType: EFightType, isRemoveResult: boolean): Promise<boolean> {
    fightTypeOf(fightType).beforeResult?.();
    return this.scene.openResult({ fightType, isRemoveResult });
  }

  /** Without a scene there is nothing but the result to look at. */
  private async showAlone(opening: Promise<boolean>): Promise<void> {
    this.mask.show();
    const isOpen = await opening;
    this.mask.lift();
    if (!isOpen) return;
    WindowKit.instance.HideAll();
    WindowKit.instance.ShowWindowByType(EWindowType.BATTLE_RESULT);
  }
}
