import { BattleConfig } from '#battle/sim/BattleConfig';
import { BattleMaxAnger } from '#battle/sim/battleRules';
import { dal } from '#core/dal';
import { UserDefault } from '#core/storage/UserDefault';

/** What a designer has set for one grid. */
export interface GridSettings {
  readonly roleLevel: number;
  readonly weaponId: number;
  readonly weaponLevel: number;
  readonly angerNum: number;
  /** 0 is full. */
  readonly nowHp: number;
  readonly hasSkillAttr: boolean;
  readonly scale: number;
  /** In the order of a fighter record. Without one the role has its own. */
  readonly attrList: readonly number[] | undefined;
  readonly extraSkillStr: string;
}

const USUAL_LEVEL = 100;

const keyOf = (name: string) => `preview.battle.${name}`;
const ROLE_LIST = keyOf('saveRoleList');
const SERVER_TOGGLE = keyOf('saveServerToggle');
const SPEED_RATE = keyOf('saveSpeedRate');
const REPLAY_ID = keyOf('replayID');

const gridKeys = (grid: number) => ({
  roleLevel: keyOf(`saveRoleLevel.${grid}`),
  weaponId: keyOf(`saveWeaponId.${grid}`),
  weaponLevel: keyOf(`saveWeaponLevel.${grid}`),
  angerNum: keyOf(`saveAngerNum.${grid}`),
  nowHp: keyOf(`saveNowHp.${grid}`),
  notSkillAttr: keyOf(`saveNotSkillAttr.${grid}`),
  scale: keyOf(`saveRoleScale.${grid}`),
  attrList: keyOf(`saveAttrList.${grid}`),
  extraSkillStr: keyOf(`saveExtraSkillStr.${grid}`),
});

export function readGrid(grid: number): GridSettings {
  const keys = gridKeys(grid);
  return {
    roleLevel: UserDefault.getNumberForKey(keys.roleLevel, USUAL_LEVEL),
    weaponId: UserDefault.getNumberForKey(keys.weaponId),
    weaponLevel: UserDefault.getNumberForKey(keys.weaponLevel),
    angerNum: UserDefault.getNumberForKey(keys.angerNum, BattleMaxAnger),
    nowHp: UserDefault.getNumberForKey(keys.nowHp),
    hasSkillAttr: !UserDefault.getBooleanForKey(keys.notSkillAttr),
    scale: UserDefault.getNumberForKey(keys.scale, 1),
    attrList: UserDefault.getObjectForKey<number[]>(keys.attrList),
    extraSkillStr: UserDefault.getStringForKey(keys.extraSkillStr),
  };
}

export function writeGrid(grid: number, settings: GridSettings): void {
  const keys = gridKeys(grid);
  for (const name of ['roleLevel', 'weaponId', 'weaponLevel', 'angerNum', 'nowHp', 'scale'] as const)
    UserDefault.setNumberForKey(keys[name], settings[name]);
  UserDefault.setBooleanForKey(keys.notSkillAttr, !settings.hasSkillAttr);
  UserDefault.setStringForKey(keys.extraSkillStr, settings.extraSkillStr);
  if (settings.attrList) UserDefault.setObjectForKey(keys.attrList, settings.attrList);
  else UserDefault.remove(keys.attrList);
}

export function resetGrid(grid: number): void {
  for (const key of Object.values(gridKeys(grid))) UserDefault.remove(key);
}

export function resetAllGrids(): void {
  const { SelfRoleGridList, EmeryRoleGridList, XytBattleBuffGrid } = BattleConfig;
  const { SelfJoinSpellGrid, SelfJoinSpellGrid2, EmeryJoinSpellGrid, EmeryJoinSpellGrid2 } = BattleConfig;
  const beside = [SelfJoinSpellGrid, SelfJoinSpellGrid2, EmeryJoinSpellGrid, EmeryJoinSpellGrid2, XytBattleBuffGrid];
  for (const grid of [...SelfRoleGridList, ...EmeryRoleGridList, ...beside]) resetGrid(grid);
}

/** By grid, as text: the id of a role, or beside the field that of a skill. */
export type RoleList = readonly (string | null | undefined)[];

/** What the workbench keeps on the device for the whole fight. */
export const workbench = {
  get roleList(): RoleList {
    const list = UserDefault.getObjectForKey(ROLE_LIST);
    return Array.isArray(list) ? list : [];
  },
  set roleList(list: RoleList) {
    UserDefault.setObjectForKey(ROLE_LIST, list);
  },

  get isServerBattle(): boolean {
    return UserDefault.getBooleanForKey(SERVER_TOGGLE);
  },
  set isServerBattle(isOn: boolean) {
    UserDefault.setBooleanForKey(SERVER_TOGGLE, isOn);
  },

  get speedRate(): number {
    return UserDefault.getNumberForKey(SPEED_RATE, 1);
  },
  set speedRate(rate: number) {
    UserDefault.setNumberForKey(SPEED_RATE, rate);
  },

  get replayId(): string {
    return UserDefault.getStringForKey(REPLAY_ID);
  },
  set replayId(id: string) {
    UserDefault.setStringForKey(REPLAY_ID, id);
  },
};

export const idOnGrid = (grid: number): number => Number(workbench.roleList[grid]) || 0;

export function putOnGrid(grid: number, id: number): void {
  const list = [...workbench.roleList];
  list[grid] = id > 0 ? String(id) : null;
  workbench.roleList = list;
}

/** How large the figure on a grid is drawn. Players see each at its own size. */
export const previewScaleOf = (grid: number): number =>
  dal.battle.switches.isBattlePreviewMode ? readGrid(grid).scale : 1;
