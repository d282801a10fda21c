/*
 * Connects the screen with whatever drives the current wave, a running simulation or the playback
 * of a record. Signals that the screen is ready go to the playback if there is one and otherwise
 * to the simulation, while requests for skills reach the simulation only in a live fight. It also
 * holds what the screen looks up during the wave: roles, joint spells and kills. The kill entries
 * are built up here and reported to the owner after each change.
 */
import type { EFightType } from '#enums';
import type { AnsweredBattle } from '../sim/AnsweredBattle';
import { BattleConfig } from '../sim/BattleConfig';
import type { BattleLogic } from '../sim/BattleLogic';
import { BattleMaxRound } from '../sim/battleRules';
import type { BattleKillInfo } from './BattleFightMsgInfo';
import type { BattleRoleInfo } from './BattleRoleInfo';
import type { BattleServer } from './BattleServer';

/** What the bridge needs of whoever runs the battle. */
export interface BattleOwner {
  readonly fightType: EFightType;
  readonly battleLogic: BattleLogic;
  /** Set when the battle is played back. */
  readonly battleServer?: BattleServer;
  /** Whether a grid is shown on the player's side. */
  isSelfGrid(grid: number): boolean;
  restartBattle(): void;
  onKill(info: BattleKillInfo): void;
}

export interface JointSpellInfo {
  readonly skillId: number;
  readonly grid: number;
  readonly initAnger: number;
}

/** The bridge from the screen to the running wave. */
export class BattleInfo {
  /**
   * These three maps are only read in this class. The first is looked up by grid, the other two by
   * an index within their side.
   */
  readonly allRoleMap = new Map<number, BattleRoleInfo>();
  readonly playerRoleMap = new Map<number, BattleRoleInfo>();
  readonly enemyRoleMap = new Map<number, BattleRoleInfo>();
  readonly jointSpellMap = new Map<number, JointSpellInfo>();
  readonly killInfoMap = new Map<number, BattleKillInfo>();
  /**
   * Victims counted so far, whoever killed them. It keeps a second report of the same death from
   * being credited again.
   */
  private readonly killed = new Set<number>();

  constructor(private readonly owner: BattleOwner) {
    // Takes fighters on joint-spell grids that have a real skill. If a grid occurs twice, the
    // first entry wins.
    for (const { spellId, posindex: grid, anger: initAnger } of this.battleBeginMsg.otherRolelist)
      if (spellId && spellId.skillId > 0 && BattleConfig.isJoinSpellGrid(grid) && !this.jointSpellMap.has(grid))
        this.jointSpellMap.set(grid, { skillId: spellId.skillId, grid, initAnger });
  }

  get fightType(): EFightType {
    return this.owner.fightType;
  }

  get battleBeginMsg() {
    return this.owner.battleLogic.fightInfo;
  }

  get maxRound(): number {
    // Uses || so that a limit of 0, and not just a missing one, falls back to the default.
    return this.battleBeginMsg.maxRound || BattleMaxRound;
  }

  /** Number of this wave and count of waves, for battles with waves. */
  get waveInfo(): { now: number; max: number } | undefined {
    // A maximum of 0 or none means that the battle has no waves, and the result is undefined.
    const { process: now = 0, maxProcess: max = 0 } = this.battleBeginMsg;
    return max > 0 ? { now, max } : undefined;
  }

  sendClientLoadingReady(): void {
    // Goes straight to the simulation even during playback, unlike the signals below, which go
    // through driver.
    this.owner.battleLogic.clientLoadingReady();
  }

  sendClientCreaturesReady(): void {
    this.driver.clientCreaturesReady();
  }

  sendClientReady(): void {
    this.driver.clientReady();
  }

  sendActionReady(): void {
    this.driver.actionReady();
  }

  sendTurnActionReady(): void {
    this.driver.turnActionReady();
  }

  sendTurnEnd(): void {
    this.driver.turnEnd();
  }

  /** Asks for a fighter's main skill. On auto the simulation casts them itself. */
  sendUseSkill(grid: number, isForced = false): boolean {
    if (BattleConfig.IsChangeAngerSkillUse && !isForced) return false;
    // In playback the casts are fixed by the record, so the request is accepted without reaching
    // the simulation. Live, the answer tells whether the simulation took it.
    return this.owner.battleServer !== undefined || this.owner.battleLogic.usePowerSpell(grid);
  }

  sendUseJoinSKill(grid: number): boolean {
    return this.owner.battleServer !== undefined || this.owner.battleLogic.useCombinationSKill(grid);
  }

  restartBattle(): void {
    if (this.owner.battleServer) this.owner.battleServer.restartBattle();
    else this.owner.restartBattle();
  }

  getRoleInfo(grid: number): BattleRoleInfo | undefined {
    return this.allRoleMap.get(grid);
  }

  getPlayerRoleInfo(index: number): BattleRoleInfo | undefined {
    return this.playerRoleMap.get(index);
  }

  getEnemyRoleInfo(index: number): BattleRoleInfo | undefined {
    return this.enemyRoleMap.get(index);
  }

  getJointSpell(grid: number): JointSpellInfo | undefined {
    return this.jointSpellMap.get(grid);
  }

  getKillInfo(grid: number): BattleKillInfo {
    // The substitute for an unknown grid is not stored, so asking about a fighter does not make it
    // a killer.
    return this.killInfoMap.get(grid) ?? { grid, firstKill: false, killGridList: [] };
  }

  isAlreadyKill(grid: number): boolean {
    return this.killed.has(grid);
  }

  /** Counts a kill of the player's side, each victim once. Who falls unattacked, by his own doing, has no killer: -1. */
  addKillInfo(killerGrid: number, victimGrid: number): void {
    // The test for a negative grid must come first: a predicate with the sides swapped could well
    // accept -1 as the player's own.
    if (killerGrid < 0 || !this.owner.isSelfGrid(killerGrid) || this.isAlreadyKill(victimGrid)) return;
    const info = this.getKillInfo(killerGrid);
    // Must be checked before the entry is stored, as the map is empty only until then. If grid 0
    // kills first and grid 1 later, only grid 0 has firstKill set.
    if (this.killInfoMap.size === 0) info.firstKill = true;
    info.killGridList.push(victimGrid);
    this.killInfoMap.set(killerGrid, info);
    this.killed.add(victimGrid);
    // Passes the live entry with all victims so far, for example 9 and then 9 and 11. A receiver
    // that keeps it has to copy the list.
    this.owner.onKill(info);
  }

  private get driver(): AnsweredBattle {
    // Playback takes precedence, because the record and not the simulation is then waiting for the
    // screen.
    return this.owner.battleServer ?? this.owner.battleLogic;
  }
}
