import { CompBase } from '#core/CompBase';
import { Event, Event1 } from '#core/Event';
import { Configure } from '#core/settings/Configure';
import { SoundKit } from '#core/sound/SoundKit';
import { UIRoot } from '#core/UIRoot';
import { engine } from '#engine';
import type { EBuffType } from '#enums';
import type { FightResultMsg } from '#protocol/fight';
import { type BattleFightMsgInfo, type BattleKillInfo, EBattleStartType } from '../flow/BattleFightMsgInfo';
import { BattleInfo } from '../flow/BattleInfo';
import { BattleRecorder } from '../flow/BattleRecorder';
import { BattleServer } from '../flow/BattleServer';
import { loadedRows } from '../loadedRows';
import type { BattleCreateInfo } from '../setup/BattleCreateInfo';
import { BattleConfig, battleSwitches } from '../sim/BattleConfig';
import { battleContext } from '../sim/BattleContext';
import { type BattleLog, consoleLog } from '../sim/BattleLog';
import { BattleLogic } from '../sim/BattleLogic';
import { BattleLogicEvents } from '../sim/BattleLogicEvents';
import { BattleTables } from '../sim/BattleTables';
import type { BeginRecord } from '../sim/BeginRecord';
import { BattleMaxAnger } from '../sim/battleRules';
import { EFightRoleType } from '../sim/wireEnums';
import { type BattleScene, sceneWindow } from './BattleScene';
import { LoadingMask } from './LoadingMask';

export type Wave = BattleFightMsgInfo<FightResultMsg>;

const TICK_SECONDS = 0.1;

/** The clock outlives a restart of the game; a wave must not. */
function schedule(tick: () => void): () => void {
  const timer = engine.clock.every(TICK_SECONDS, tick, UIRoot.instance);
  return () => timer.stop();
}

/** The enemy's joint spell may come without a place. */
function withJointSpellPlaced(begin: BeginRecord): BeginRecord {
  const otherRolelist = begin.otherRolelist.map(fighter => {
    if (fighter.typeid !== EFightRoleType.JOIN_SPELL || fighter.posindex !== -1) return fighter;
    console.warn('！！！敌方合道术法位置-1? 正确应该为70');
    const grid = BattleConfig.EmeryJoinSpellGrid;
    return { ...fighter, posindex: grid, instanceId: grid, anger: BattleMaxAnger };
  });
  return { ...begin, otherRolelist };
}

/** The waves of the open battle, the one that runs, and the scene that shows it. */
export abstract class RunningBattle extends CompBase {
  /** The scene is up. */
  readonly evtBattleEnterGame = new Event(this);
  /** A wave or a replay has been started, and `battleInfo` is new. Nothing of it has been announced yet. */
  readonly evtBattleWaveStart = new Event(this);
  /** The running wave is about to begin again. */
  readonly evtBattleRestart = new Event(this);
  readonly evtBattleKillAni = new Event1<BattleKillInfo>(this);
  /** The preview has put another fighter on the grid. */
  readonly evtBattleRoleItemChange = new Event1<number>(this);
  /** Where simulation and scene meet, for all waves. */
  readonly battleLogicEvents = new BattleLogicEvents();
  readonly mask = new LoadingMask();

  /** Tests and scripted players put an `UnseenScene` here. */
  scene: BattleScene = sceneWindow;
  /** What a developer has switched on for this run. */
  switches = battleSwitches({
    isBattlePreviewMode: Configure.battlePreview !== undefined,
    isBattlePreviewServerMode: Configure.battlePreview === 'server',
    isTraced: Configure.battleTrace,
  });
  /** None while no battle is open. */
  battleCreateInfo: BattleCreateInfo | undefined;
  battleLogic: BattleLogic | undefined;
  /** Set while a wave is played back. */
  battleServer: BattleServer | undefined;
  battleInfo: BattleInfo | undefined;
  battleStartType = EBattleStartType.NONE;
  fightMsgList: readonly Wave[] = [];
  nowFightIdx = 0;

  private _tables: BattleTables | undefined;
  private _recorder: BattleRecorder | undefined;
  private _isSceneLoaded = false;

  get tables(): BattleTables {
    this._tables ??= new BattleTables(loadedRows(this.dal.tploader));
    return this._tables;
  }

  get log(): BattleLog {
    return this.switches.IsShowConsoleLog ? { ...consoleLog, trace: console.log } : consoleLog;
  }

  get nowFightMsg(): Wave | undefined {
    return this.fightMsgList[this.nowFightIdx];
  }

  get isServerBattle(): boolean {
    return this.battleStartType === EBattleStartType.SERVER;
  }

  /** A record is shown in which the player was attacked. */
  get isSelfDefend(): boolean {
    return this.nowFightMsg?.isSelfDefend(this.dal.session.playerId) ?? false;
  }

  /** Whether the grid is shown on the player's side. */
  isSelfGrid(grid: number): boolean {
    return BattleConfig.isSelfGrid(grid) !== this.isSelfDefend;
  }

  hasShieldBuff(buffIds: readonly number[]): boolean {
    return buffIds.some(id => this.isBuffOf(this.battleLogicEvents.shieldBuffTypes, id));
  }

  checkReviveBuff(buffId: number): boolean {
    return this.isBuffOf(this.battleLogicEvents.reviveBuffTypes, buffId);
  }

  checkKillValueBuff(buffId: number): boolean {
    return this.isBuffOf(this.battleLogicEvents.killValueBuffTypes, buffId);
  }

  /** The waves say where they come from. */
  setFightMsgList(waves: readonly Wave[], index = 0): void {
    this.fightMsgList = waves;
    this.nowFightIdx = index;
    this.battleStartType = waves[0]?.battleStartType ?? EBattleStartType.NONE;
  }

  /** Starts the current wave. One that is played back needs the simulation too, which announces the fighters. */
  startMultiFightBegin(isSkillPreview = this.battleCreateInfo?.isSkillPreview ?? false): void {
    const { nowFightMsg: wave, battleCreateInfo: setUp, battleLogicEvents: hub, log } = this;
    if (!wave || !setUp) return;
    this.stopWave();
    const beginInfo = withJointSpellPlaced(wave.beginInfo);
    const isAuto = () => setUp.isAlwaysAuto || this.dal.general.isAuto;
    const battleLogic = new BattleLogic(
      beginInfo,
      battleContext(this.tables, { hub, log, isAuto, isSkillPreview, schedule }),
    );
    const recorded = { beginInfo, round: wave.roundInfo, settleInfo: wave.settleInfo };
    const battleServer = wave.isServerBattle ? new BattleServer(recorded, hub, schedule) : undefined;
    if (!battleServer) {
      wave.beginRecording(battleLogic.inputs);
      this._recorder = new BattleRecorder(battleLogic, wave);
    }
    this.battleLogic = battleLogic;
    this.battleServer = battleServer;
    this.battleInfo = new BattleInfo({
      fightType: setUp.fightType,
      battleLogic,
      battleServer,
      isSelfGrid: grid => this.isSelfGrid(grid),
      restartBattle: () => this.restartBattle(),
      onKill: info => this.evtBattleKillAni.trigger(info),
    });
    this.evtBattleWaveStart.trigger();
    if (this._isSceneLoaded) this.battleInfo.sendClientLoadingReady();
  }

  /** The scene listens, from now until the battle closes: this wave and each later one may announce its fighters. */
  sceneLoaded(): void {
    this._isSceneLoaded = true;
    this.battleInfo?.sendClientLoadingReady();
  }

  /** The running wave from its beginning, computed or played back. */
  restartBattle(): void {
    this.evtBattleRestart.trigger();
    this.startMultiFightBegin();
  }

  /** Stops simulation and playback at once; they raise nothing more. */
  stopWave(): void {
    this.battleLogic?.finishBattle();
    this.battleServer?.finishBattle();
    this._recorder?.detach();
    this._recorder = undefined;
  }

  /** Silences the voices and effects of the fight. */
  closeOtherSound(): void {
    SoundKit.instance?.stopOneShot();
    SoundKit.instance?.stopRepeatShot();
  }

  protected closeScene(): void {
    this._isSceneLoaded = false;
    this.scene.close();
  }

  protected dropBattle(): void {
    this.stopWave();
    this.mask.lift();
    this.battleCreateInfo = undefined;
    this.battleLogic = undefined;
    this.battleServer = undefined;
    this.battleInfo = undefined;
    this.setFightMsgList([]);
  }

  private isBuffOf(types: readonly EBuffType[], buffId: number): boolean {
    const row = this.dal.tploader.buffTpl.getBuffTpl(buffId);
    return row !== null && types.includes(row.type());
  }
}
