import type { EFightType } from '#enums';
import type { MultiBattleRecordRes, ServerFightMsg } from '#protocol/fight';
import { fightTypeOf } from '../fightTypes';
import { BattleFightMsgInfo, EBattleStartType } from '../flow/BattleFightMsgInfo';
import type { BattleCreateInfo } from '../setup/BattleCreateInfo';
import { OpenedBattle } from './OpenedBattle';
import type { Wave } from './RunningBattle';

/** Fights that are only shown: those that the server has fought, its records, and the waves just played. */
export abstract class ReplayedBattle extends OpenedBattle {
  /** Plays one fight of the server's records. */
  replayBattleRecord(fightType: EFightType, recordId: string): void {
    this.createRecordIdsBattle(fightType, [recordId], true);
    this.playServerFightMsg(fightType, 0);
  }

  /** Plays all waves that lie under a record's id, be it only one. */
  replayBattleRecordList(fightType: EFightType, recordId: string): void {
    this.mask.show();
    this.ask(() => this.battleService.MultiBattleRecordReq({ fighttype: fightType, recordId }));
  }

  /** Gives the open battle its records, or opens a battle for them. */
  createRecordIdsBattle(fightType: EFightType, recordIds: readonly string[] = [], isReplay = false): void {
    if (recordIds.length === 0) {
      console.warn('无战斗回放ID列表');
      return;
    }
    const fill = (setUp: BattleCreateInfo) => {
      setUp.setBattleBgConfig();
      fightTypeOf(fightType).setUpReplay?.(setUp);
    };
    if (this.battleCreateInfo?.fightType !== fightType) this.openBattle(fightType, fill, true, isReplay);
    if (this.battleCreateInfo) this.battleCreateInfo.recordIds = recordIds;
  }

  /** Replays the record at the index, or without records the stored wave. False when there is none. */
  playServerFightMsg(fightType: EFightType, index: number): boolean {
    const setUp = this.battleCreateInfo;
    if (!setUp) return false;
    const recordId = setUp.recordIds[index];
    const wave = setUp.recordIds.length === 0 ? this.getTypeFightMsgList(fightType)[index] : undefined;
    if (!recordId && !wave) return false;
    setUp.isReplay = true;
    if (setUp.isReplayAll) setUp.setNowReplayIdx(index);
    if (wave) {
      this.playBack(wave.playedBack());
    } else {
      this.mask.show();
      this.ask(() => this.battleService.FightReplay({ fighttype: fightType, recordId }));
    }
    return true;
  }

  protected onRecordIds({ fighttype, recordIds }: MultiBattleRecordRes): void {
    this.stopAsking();
    this.mask.lift();
    this.createRecordIdsBattle(fighttype, recordIds, true);
    if (this.battleCreateInfo && recordIds.length > 1) this.battleCreateInfo.isReplayAll = true;
    this.playServerFightMsg(fighttype, 0);
  }

  protected onServerFight({
    beginInfo,
    round: roundInfo,
    settleInfo: result,
    attacker,
    defender,
  }: ServerFightMsg): void {
    const setUp = this.battleCreateInfo;
    if (!beginInfo || setUp?.fightType !== beginInfo.fighttype) return;
    this.stopAsking();
    const startType = EBattleStartType.SERVER;
    const wave = new BattleFightMsgInfo(beginInfo, { startType, roundInfo, result, attacker, defender });
    // Records that are seen again have left their results already.
    const stored = this.getTypeFightMsgList(setUp.fightType).length;
    if (result && (!setUp.isReplay || stored < Math.max(setUp.recordIds.length, 1)))
      this.saveTypeFightMsgList([wave], true);
    this.playBack(wave);
  }

  private playBack(wave: Wave): void {
    this.log.trace?.('服务器战斗开始');
    this.setFightMsgList([wave]);
    this.startMultiFightBegin();
    this.showScene();
  }
}
