import type { FightHurtInfo, FightInput, FightResultMsg, FightRoundsInfo } from '#protocol/fight';
import { BattleFightMsgInfo } from './flow/BattleFightMsgInfo';
import { BattleInfo } from './flow/BattleInfo';
import { BattleRecorder } from './flow/BattleRecorder';
import { HeadlessDriver } from './flow/HeadlessDriver';
import { type InputLog, InputPlayer } from './flow/InputPlayer';
import { BattleConfig } from './sim/BattleConfig';
import { type BattleContext, battleContext } from './sim/BattleContext';
import { EBattleWinType } from './sim/BattleInterface';
import { BattleLogic } from './sim/BattleLogic';
import type { BattleTables } from './sim/BattleTables';
import type { BeginRecord } from './sim/BeginRecord';

/** The part of the server's result that follows from the fight itself. */
export interface SimulatedFight extends Pick<FightResultMsg, 'fighttype' | 'livelist' | 'killInfo'> {
  /** The own side has won. */
  readonly isWin: boolean;
  /** Turns that were begun. */
  readonly turnNum: number;
  readonly round: FightRoundsInfo;
  readonly hurtInfo: FightHurtInfo[];
  /** The casts and changes of auto that were logged. `simulateLogged` fights the same fight again from them. */
  readonly inputs: FightInput[];
}

/** A turn takes some thirty steps; a wave that needs many more hangs. */
const TicksPerTurn = 200;

/** Settings of a simulated wave. Its hub cannot be given: each wave has its own, so that no listener outlives it. */
type Given = Partial<Omit<BattleContext, 'tables' | 'hub'>> & { castsJointSpells?(): boolean };

/** A wave with everything that it needs to run without a screen. */
export function prepareWave(beginInfo: BeginRecord, tables: BattleTables, { castsJointSpells, ...given }: Given = {}) {
  const context = battleContext(tables, given);
  const battleLogic = new BattleLogic(beginInfo, context);
  const wave = new BattleFightMsgInfo(beginInfo);
  const info = new BattleInfo({
    fightType: beginInfo.fighttype,
    battleLogic,
    isSelfGrid: BattleConfig.isSelfGrid,
    restartBattle() {},
    onKill() {},
  });
  new BattleRecorder(battleLogic, wave);
  return {
    battleLogic,
    wave,
    info,
    hub: context.hub,
    driver: new HeadlessDriver(context.hub, info, tables, castsJointSpells),
  };
}

/** Fights a whole wave at once, on auto, without anybody watching. */
export function simulate(beginInfo: BeginRecord, tables: BattleTables, given: Given = {}): SimulatedFight {
  return fightToEnd(prepareWave(beginInfo, tables, given));
}

/** Fights a wave as somebody played it. Requests that the simulation would not have accepted are passed over. */
export function simulateLogged(beginInfo: BeginRecord, tables: BattleTables, log: InputLog): SimulatedFight {
  const player = new InputPlayer(log);
  const prepared: PreparedWave = prepareWave(beginInfo, tables, {
    isAuto: () => player.isAuto,
    afterStep: steps => player.follow(prepared.battleLogic, steps),
    castsJointSpells: () => false,
  });
  return fightToEnd(prepared);
}

type PreparedWave = ReturnType<typeof prepareWave>;

function fightToEnd({ battleLogic, wave, info, hub, driver }: PreparedWave): SimulatedFight {
  const beginInfo = battleLogic.fightInfo;
  let isWin = false;
  hub.settleEvent.attach(({ winType }) => {
    isWin = winType === EBattleWinType.WIN;
  });
  for (let ticks = (battleLogic.maxRound + 1) * TicksPerTurn; !battleLogic.isEnded; ticks--) {
    if (ticks === 0) throw new Error(`The wave with seed ${beginInfo.randomSeed} hangs in turn ${battleLogic.turnNum}`);
    battleLogic.tick();
    driver.answer();
  }

  const { creatures, virtualCreatures, turnNum, maxRound } = battleLogic;
  const fighters = creatures.map(({ grid, property }) => ({ grid, hp: property.hp, anger: property.mp }));
  wave.setEndRequest(isWin, fighters, info.killInfoMap.values());
  return {
    fighttype: beginInfo.fighttype,
    isWin,
    turnNum: Math.min(turnNum, maxRound),
    round: wave.roundInfo,
    livelist: wave.liveList,
    killInfo: wave.killInfoList,
    inputs: battleLogic.inputs,
    hurtInfo: [...creatures, ...virtualCreatures.values()].map(({ record, alive, damageRecord }) => {
      const { posindex, typeid, roleId, level, quality } = record;
      return { posindex, typeid, roleId, level, quality, alive, ...damageRecord };
    }),
  };
}
