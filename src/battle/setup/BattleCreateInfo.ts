import { airOver } from '#art/grounds';
import { BOSS_LIGHT } from '#art/grounds/Ground';
import { color } from '#art/theme';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { ECampType, type EFightType, type EFormationType, EOutlineType } from '#enums';
import type { PlayerFormation } from '#protocol/general';
import { passes } from '#roles/lists';
import type { AttrMap, RoleInfo } from '#roles/records';
import type { Thing } from '#ui/items/icon';
import { fightTypeOf } from '../fightTypes';
import type { OpenBattle } from '../model/OpenBattle';
import { fixedRolesOf, SLOTS } from '../rules/enemies';
import { BattleConfig } from '../sim/BattleConfig';
import type { BattleParam } from './BattleParam';
import type { FightType } from './FightType';
import { bySlot, npcRole, shownRole } from './npcRoles';

/** Roles by slot. */
export type Team = ReadonlyMap<number, RoleInfo>;

export interface DamageStep {
  readonly damage: number;
  readonly rewards: readonly Thing[];
}

/** Stands for an unknown power of an enemy team: the power of its roles is added up. */
const SUMMED_POWER = -1;
const USUAL_GROUND = 105;

/** How one battle is set up. Its fight type's `setBattleConfig…` fills it; line-up, scene and result read it. */
export class BattleCreateInfo {
  readonly bgAsset = '{0}';
  readonly effectAsset = 'spine/fight/bg/{0}';

  /** Only roles of this camp are offered. */
  formationCampType = ECampType.NONE;
  fightMusic = 'fight';
  /** The music that played before the battle. */
  saveLastMusicSound: string | undefined;
  /** Whether there was a real fight, even if only its replay runs now. */
  isFought = false;
  /** Records are played one after the other. */
  isReplayAll = false;
  nowReplayIdx: number | undefined;
  recordIds: readonly string[] = [];
  isSkillPreview = false;
  maxSpeedIndex = 2;
  /** Higher speeds are available even if the player has not opened their function yet. */
  speedUnconditional = false;
  isShowRoleBlood = false;
  /** A team whose enemies are all beaten cannot be chosen. */
  isLockWinTeam = false;
  /** Fought on auto, whatever the player has chosen. */
  isAlwaysAuto = false;
  /** One for each own team, and so for each wave. */
  formationTypeList: readonly EFormationType[] = [];
  /** The line-up types of those enemy teams that the server has sent. */
  readonly emeryFormationTypeList: EFormationType[] = [];
  maxFightRoleNum = SLOTS;
  /** Own slots that take no role. */
  stopIndexList: readonly number[] = [];
  stopJoinSpell = false;
  /** The player fights with lent roles only. */
  isTeamLent = false;
  banRoleUidList: readonly number[] = [];
  readonly battleBgData = { bgPath: '', bgEffectPtah: '', bgEffectTag: '' };
  battleTitleName = '';
  readonly bossIdxMap = new Map<EFormationType, number>();
  readonly enemyRoleInfoAllMap = new Map<EFormationType, Team>();
  readonly enemyPowerAllMap = new Map<EFormationType, number>();
  battleParam: BattleParam | undefined;
  /** The line-up is saved, and nothing is fought. */
  onlySaveFormation = false;
  /** Only the result is asked for. */
  isSkipBattle = false;
  /** The first turn in which the battle may be skipped. */
  canSkipRound = 0;
  /** The boss that is introduced before a wave. */
  readonly showBossRoleInfoMap = new Map<EFormationType, RoleInfo>();
  /** Whom the mode puts into the own teams. */
  readonly fixRoleInfoAllMap = new Map<EFormationType, Team>();
  /**
   * Reward boxes for dealt damage, the lowest first. If there are any, the result shows how far the fight has come
   * towards the next one.
   */
  damageSteps: readonly DamageStep[] = [];
  /** Damage of the player's earlier fights, which also counts towards `damageSteps`. */
  earlierDamage = 0;
  isHideMultiTab = false;
  /** Divides the own power that the line-up shows. */
  selfPowerRate = 1;
  /** What the mode adds to each own role. */
  extraAttributeMap: AttrMap = new Map();
  /** How far a tournament has come. */
  progress = 0;

  private readonly rules: FightType;

  constructor(
    readonly fightType: EFightType,
    private readonly battle: Pick<OpenBattle, 'askForFight'>,
    /** A record plays, or has played last. */
    public isReplay = false,
  ) {
    this.rules = fightTypeOf(fightType);
  }

  /** The damage dealt is the result, and it counts as a win: also in a record. */
  get isShowDamageResult(): boolean {
    return this.rules.isScoredByDamage ?? false;
  }

  /** Divides the durations of the scene. */
  get speedNum(): number {
    const { speedIndex, speedRate } = dal.general;
    const speed = BattleConfig.BattleSpeeds[Math.min(speedIndex, this.maxSpeedIndex)];
    return speed * BattleConfig.BattleSpeedRate * speedRate || 1;
  }

  /** The path of the background's picture; empty without one. */
  get backgroundPath(): string {
    return this.battleBgData.bgPath && `${PathConfig.FIGHT_MAP}/${this.battleBgData.bgPath}`;
  }

  /** The tint of the background: a little redder where a boss is announced. */
  get groundLight(): number {
    return this.showBossRoleInfoMap.size > 0 ? BOSS_LIGHT : color.white;
  }

  /** Takes the background of a map configuration. */
  setBattleBg(mapConfigId: number): void {
    const row = dal.tploader.mapConfigTpl.getMapConfigTpl(mapConfigId);
    if (row.mapId() === 0) {
      console.warn('找不到tpl.MapConfigTpl', mapConfigId);
      return;
    }
    const effect = row.bgEffect();
    this.battleBgData.bgPath = this.bgAsset.setValues(row.fightBg() || '1');
    if (effect) this.battleBgData.bgEffectPtah = this.effectAsset.setValues(effect);
    this.battleBgData.bgEffectTag = row.tag2() ?? '';
  }

  /** Takes background and music of a fight type. */
  setBattleBgConfig(fightType = this.fightType, value = 0): void {
    const { ground = USUAL_GROUND, place, music = this.fightMusic } = fightTypeOf(fightType);
    this.fightMusic = music;
    if (typeof ground === 'string') this.battleBgData.bgPath = this.bgAsset.setValues(ground);
    else this.setBattleBg(typeof ground === 'number' ? ground : ground(value));
    if (!place) return;
    this.battleBgData.bgPath = place;
    this.battleBgData.bgEffectPtah = this.effectAsset.setValues(airOver(place));
  }

  setEnemies(type: EFormationType, team: Team, power = SUMMED_POWER): void {
    const sum = [...team.values()].reduce((all, role) => all + role.power, 0);
    this.enemyRoleInfoAllMap.set(type, team);
    this.enemyPowerAllMap.set(type, power === SUMMED_POWER ? sum : power);
  }

  /** An id of 0 leaves its slot empty. */
  setFormationByNpcIdList(type: EFormationType, npcIds: readonly number[], power?: number): void {
    const roles = npcIds.map(id => (id === 0 ? undefined : npcRole(id)));
    this.setEnemies(type, bySlot(roles.entries()), power);
  }

  /** `types` take the place of those that the message names. */
  setFormationByMsg(
    { formations }: { formations: readonly PlayerFormation[] },
    types: readonly EFormationType[] = [],
  ): void {
    for (const [index, formation] of formations.entries()) {
      const type = types[index] ?? formation.type;
      const team = formation.roles
        .filter(({ roleId }) => roleId !== 0)
        .map(
          ({ pos, roleId: id, level, quality, instanceId }) =>
            [pos, shownRole({ id, level, quality, instanceId })] as const,
        );
      this.emeryFormationTypeList.push(type);
      this.setEnemies(type, new Map(team), formation.power);
    }
  }

  /** From a text like "101_2|102_5": npcs and their slots, from 1. */
  setFixRoleInfoList(type: EFormationType, text: string | null): void {
    const fixed = Array.from(fixedRolesOf(text), ([slot, id]) => [slot, npcRole(id, { instanceId: id })] as const);
    this.fixRoleInfoAllMap.clear();
    this.fixRoleInfoAllMap.set(type, bySlot(fixed));
  }

  /** The roles that the player may place. If sorted, banned ones come last, and lent roles before own ones. */
  getRoleList(camp = ECampType.NONE, outline = EOutlineType.NONE, sort = false, withoutFixed = false): RoleInfo[] {
    const offered = this.rules.roles?.([camp, outline, sort], this) ?? dal.role.getRoleList(camp, outline, sort);
    const fixed = withoutFixed ? [] : [...(this.fixRoleInfoAllMap.get(this.formationTypeList[0])?.values() ?? [])];
    const roles = [...fixed.filter(role => passes(role.tpl, camp, outline)).reverse(), ...offered];
    if (!sort) return roles;
    const isBanned = ({ instanceId }: RoleInfo) => Number(this.banRoleUidList.includes(instanceId));
    const isOwn = ({ instanceId }: RoleInfo) => Number(instanceId >= 0);
    return roles.sort((a, b) => isBanned(a) - isBanned(b) || isOwn(a) - isOwn(b));
  }

  /** Roles have to be looked up in `getRoleList()`, not in the role model. */
  isSpecialRoleList(): boolean {
    return this.rules.hasSpecialRoles ?? false;
  }

  /** Whether the fight is still on offer. Its event may end while the player arranges the teams. */
  isStillThere(): boolean {
    return !this.rules.isStillThere || this.rules.isStillThere(this);
  }

  /** Sends the mode's challenge. Call it once the line-up is saved. Returns false if no challenge was sent. */
  startBattle(roleUids: readonly number[] = [], jointSpellUids: readonly number[] = []): boolean {
    const { start } = this.rules;
    const team = { roleUids, jointSpellUids };
    return start !== undefined && this.battle.askForFight(() => start(this, team), !this.isSkipBattle);
  }

  setNowReplayIdx(index: number): void {
    this.nowReplayIdx = index;
  }

  saveLastMusic(music: string | undefined): void {
    this.saveLastMusicSound = music;
  }

  hasNextServerBattle(): boolean {
    return this.rules.serverBattles?.hasNext() ?? false;
  }

  nextServerBattle(): void {
    this.rules.serverBattles?.next();
  }
}
