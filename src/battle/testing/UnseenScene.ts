import { dal } from '#core/dal';
import { UIRoot } from '#core/UIRoot';
import { engine, type Timer } from '#engine';
import { HeadlessDriver } from '../flow/HeadlessDriver';
import { type BattleScene, type ResultData, sceneWindow } from '../model/BattleScene';
import { type BattleSettleInfo, EBattleWinType } from '../sim/BattleInterface';

/** Steps that are computed in one frame; a wave has some hundred. */
const STEPS_PER_FRAME = 40;

/**
 * Fights without a scene, for tests and scripted players: `dal.battle.scene = new UnseenScene()`. Everything else is
 * real, from the challenge to the report. No result window opens: read the stored results, then `closeBattle`.
 */
export class UnseenScene implements BattleScene {
  /** One for each result window that would have opened. */
  readonly results: ResultData[] = [];
  /** While it answers true, the wave stands still. */
  holds: () => boolean = () => false;
  private driver: HeadlessDriver | undefined;
  private timer: Timer | undefined;
  private isWin = false;

  get isOpen(): boolean {
    return this.timer !== undefined;
  }

  open(): Promise<boolean> {
    const { battle } = dal;
    battle.evtBattleWaveStart.attach(this.meetWave, this);
    battle.evtBattleSkipPlayWinAni.attach(goOn => goOn(), this);
    battle.evtBattleReadyResultComplete.attach(this.leaveWave, this);
    battle.battleLogicEvents.settleEvent.attach(this.settle, this);
    this.timer = engine.clock.every(0, () => this.work(), UIRoot.instance);
    this.meetWave();
    battle.current?.waves.sceneLoaded();
    return Promise.resolve(true);
  }

  close(): void {
    const { evtBattleWaveStart, evtBattleSkipPlayWinAni, evtBattleReadyResultComplete, battleLogicEvents } = dal.battle;
    for (const event of [evtBattleWaveStart, evtBattleSkipPlayWinAni, evtBattleReadyResultComplete])
      event.detachForObject(this);
    battleLogicEvents.settleEvent.detachForObject(this);
    this.driver?.detach();
    this.timer?.stop();
    this.timer = undefined;
  }

  openResult(data: ResultData): Promise<boolean> {
    this.results.push(data);
    return Promise.resolve(true);
  }

  private meetWave(): void {
    const { battleInfo, battleLogicEvents, tables } = dal.battle;
    this.driver?.detach();
    this.driver = battleInfo && new HeadlessDriver(battleLogicEvents, battleInfo, tables);
  }

  private work(): void {
    const { battle } = dal;
    for (let step = 0; step < STEPS_PER_FRAME && !this.holds(); step++) {
      battle.battleLogic?.tick();
      battle.battleServer?.tick();
      this.driver?.answer();
    }
  }

  private settle(settleInfo: BattleSettleInfo): void {
    // A preview stays open until somebody closes it.
    if (dal.battle.battleCreateInfo?.isSkillPreview) return;
    this.isWin = settleInfo.winType === EBattleWinType.WIN;
    if (dal.battle.current?.settleWave(settleInfo)) engine.clock.after(0, () => this.leaveWave());
  }

  private leaveWave(): void {
    dal.battle.current?.leaveWave(this.isWin);
  }
}

/** From now on battles are fought on auto, and nobody watches. */
export function fightUnseen(): UnseenScene {
  const scene = new UnseenScene();
  dal.battle.scene = scene;
  dal.general.isAuto = true;
  return scene;
}

/** The next fights have no scene, but their real window of results. */
export function showOnlyResults(): void {
  dal.battle.scene = Object.assign(new UnseenScene(), { openResult: sceneWindow.openResult });
}
