import { UIRoot } from '#core/UIRoot';
import { engine } from '#engine';
import { BattleInfo, type BattleOwner } from '../flow/BattleInfo';
import { BattleRecorder } from '../flow/BattleRecorder';
import { BattleServer } from '../flow/BattleServer';
import { BattleConfig } from '../sim/BattleConfig';
import { type BattleContext, battleContext } from '../sim/BattleContext';
import { type BattleSettleInfo, EBattleWinType } from '../sim/BattleInterface';
import { BattleLogic } from '../sim/BattleLogic';
import type { BattleTables } from '../sim/BattleTables';
import type { BeginRecord } from '../sim/BeginRecord';
import { BattleMaxAnger } from '../sim/battleRules';
import { EFightRoleType } from '../sim/wireEnums';
import type { Wave } from './Waves';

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

type Surroundings = Pick<BattleContext, 'hub' | 'log' | 'isAuto' | 'isSkillPreview'> &
  Omit<BattleOwner, 'battleLogic' | 'battleServer'>;

/** A wave as it runs. One that is played back needs the simulation too, which announces the fighters. */
export class RunningWave {
  readonly battleLogic: BattleLogic;
  /** Set while a wave is played back. */
  readonly battleServer: BattleServer | undefined;
  /** The scene answers the simulation through this. */
  readonly battleInfo: BattleInfo;
  private readonly recorder: BattleRecorder | undefined;

  constructor(
    readonly wave: Wave,
    tables: BattleTables,
    around: Surroundings,
  ) {
    const beginInfo = withJointSpellPlaced(wave.beginInfo);
    const battleLogic = new BattleLogic(beginInfo, battleContext(tables, { ...around, schedule }));
    if (wave.isServerBattle) {
      const recorded = { beginInfo, round: wave.roundInfo, settleInfo: wave.settleInfo };
      this.battleServer = new BattleServer(recorded, around.hub, schedule);
    } else {
      wave.beginRecording(battleLogic.inputs);
      this.recorder = new BattleRecorder(battleLogic, wave);
    }
    this.battleLogic = battleLogic;
    this.battleInfo = new BattleInfo({ ...around, battleLogic, battleServer: this.battleServer });
  }

  /** Whether the wave is computed here, and not yet decided. */
  get canBeSkipped(): boolean {
    return !this.battleServer && !this.battleLogic.isEnded && !this.battleLogic.isBattleSettle();
  }

  /** Ends the wave's record, by the server's result where there is one. */
  saveEndServerData({ winType }: BattleSettleInfo): void {
    const { wave, battleInfo } = this;
    const fighters = this.battleLogic.creatures.map(({ grid, property }) => ({
      grid,
      hp: property.hp,
      anger: property.mp,
    }));
    wave.setEndRequest(winType === EBattleWinType.WIN, fighters, battleInfo.killInfoMap.values(), wave.settleInfo);
  }

  /** Stops the wave at once. It raises no more events. */
  stop(): void {
    this.battleLogic.finishBattle();
    this.battleServer?.finishBattle();
    this.recorder?.detach();
  }
}
