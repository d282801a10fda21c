import { dal } from '#core/dal';
import type { FightResultMsg } from '#protocol/fight';
import type { Battle } from '../Battle';
import { fightTypeOf } from '../fightTypes';
import { type BattleFightMsgInfo, EBattleStartType } from '../flow/BattleFightMsgInfo';
import { endsAtLostWave, hasLivingEnemy } from '../rules/waves';
import type { BattleCreateInfo } from '../setup/BattleCreateInfo';
import { RunningWave } from './RunningWave';

export type Wave = BattleFightMsgInfo<FightResultMsg>;

const hasEnemy = ({ beginInfo }: Wave) => hasLivingEnemy(beginInfo);

/** The waves of a battle, and the one that runs. */
export class Waves {
  list: readonly Wave[] = [];
  index = 0;
  /** It stays after its end, until the next one starts. */
  running: RunningWave | undefined;
  private isSceneLoaded = false;

  constructor(
    private readonly model: Battle,
    private readonly setUp: BattleCreateInfo,
  ) {}

  get current(): Wave | undefined {
    return this.list[this.index];
  }

  /** Where the waves come from. It is the same for all of them. */
  get battleStartType(): EBattleStartType {
    return this.list[0]?.battleStartType ?? EBattleStartType.NONE;
  }

  /** Whether another wave is to be fought. Ask this only when the running one has its end data. */
  hasNextBattle(): boolean {
    return this.next >= 0;
  }

  setFightMsgList(waves: readonly Wave[], index = 0): void {
    this.list = waves;
    this.index = index;
  }

  /** Leading waves without an enemy are won already. */
  begin(waves: readonly Wave[]): void {
    const first = waves.findIndex(hasEnemy);
    this.setFightMsgList(waves, Math.max(first, 0));
    this.passOverTo(first);
  }

  /** Starts the current wave, be it once more. */
  startMultiFightBegin(): void {
    const { model, setUp, current } = this;
    if (!current) return;
    this.running?.stop();
    this.running = new RunningWave(current, model.tables, {
      fightType: setUp.fightType,
      hub: model.battleLogicEvents,
      log: model.log,
      isSkillPreview: setUp.isSkillPreview,
      isAuto: () => setUp.isAlwaysAuto || dal.general.isAuto,
      isSelfGrid: grid => model.isSelfGrid(grid),
      restartBattle: () => model.restartBattle(),
      onKill: info => model.evtBattleKillAni.trigger(info),
    });
    model.evtBattleWaveStart.trigger();
    if (this.isSceneLoaded) this.running.battleInfo.sendClientLoadingReady();
  }

  startNextFight(): void {
    const { next, running } = this;
    const goOn = () => {
      if (this.running !== running) return;
      this.passOverTo(next);
      this.index = next;
      this.startMultiFightBegin();
    };
    const { betweenWaves } = fightTypeOf(this.setUp.fightType);
    if (betweenWaves) betweenWaves(goOn);
    else goOn();
  }

  /** The scene listens: the running wave and each later one may announce its fighters. */
  sceneLoaded(): void {
    this.isSceneLoaded = true;
    this.running?.battleInfo.sendClientLoadingReady();
  }

  /** Returns all waves that have ended, also those that were won without a fight. */
  finish(): Wave[] {
    if (!this.isCutShort) this.passOverTo(this.list.length);
    return this.list.filter(wave => wave.isFinish);
  }

  /** The wave's number for the server: from 1, or 0 in a battle of one wave. */
  numberOf(wave: Wave): number {
    return this.battleStartType === EBattleStartType.MULTI ? this.list.indexOf(wave) + 1 : 0;
  }

  clear(): void {
    this.running?.stop();
    this.running = undefined;
    this.setFightMsgList([]);
  }

  private get next(): number {
    return this.isCutShort ? -1 : this.list.findIndex((wave, index) => index > this.index && hasEnemy(wave));
  }

  private get isCutShort(): boolean {
    const wave = this.current;
    return wave?.isFinish === true && !wave.isWin && endsAtLostWave(wave.fightType);
  }

  private passOverTo(end: number): void {
    for (const [index, wave] of this.list.entries()) if (index < end && !wave.isFinish) wave.setEndRequest(true);
  }
}
