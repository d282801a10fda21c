import type { ECampType, EGeniusType, EOutlineType } from '#enums';
import type { DestinyGridItemInfo } from '#protocol/destinyGrid';
import type { GodWareItemInfo } from '#protocol/godWare';
import type { RoleEquipInfo } from '#roles/records';
import type { ItemIconParamsInfo } from './ItemIconParamsInfo';

export enum ItemIconLockType {
  NONE = 0,
  MAIN = 1,
  SMALL = 2,
  TOP = 3,
}

export enum ItemIconSelectType {
  NONE = 0,
  MAIN = 1,
  /** The role that rises. */
  FIRST = 2,
  /** A role that is spent on it. */
  SECOND = 3,
}

/** Whether a reward was claimed, can be, or lies behind a lock. */
export interface IconStatus {
  hadDraw?: boolean;
  canDraw?: boolean;
  locked?: boolean;
}

/** An animated frame, which runs on unless `isloop` is false. An empty animation shows nothing. */
export interface IconEffectInfo {
  bundle: string;
  path: string;
  animation: string;
  isloop?: boolean;
}

export interface RoleIconOptions {
  /** The icon fills it in. */
  camp?: ECampType;
  /** Shows the camp larger, where the player chooses by it. */
  campShowAll?: boolean;
  genius?: EGeniusType;
  outline?: EOutlineType;
  isBoss?: boolean;
  /** Lent by somebody else. */
  isHelp?: boolean;
  /** The preaching platform raises its level. */
  isArea?: boolean;
  lockType?: ItemIconLockType;
  selectType?: ItemIconSelectType;
  /** A few words over the darkened portrait. */
  tipsStr?: string;
  /** Any role of the quality will do: a spirit body stands for it. */
  showSpiritBody?: boolean;
}

export interface RoleEquipIconOptions {
  roleEquipInfo?: RoleEquipInfo;
  /** Leaves out the level and the other marks of the piece, where the window shows them beside the icon. */
  isBare?: boolean;
  /** Shows the head of the wearer. */
  showHead?: boolean;
  /** The icon shows what the piece is about to become. */
  isUpgradePreview?: boolean;
  /** Chosen to be taken apart. */
  decompnsing?: boolean;
  showHardeningAttr?: boolean;
}

export interface DestinyGridIconOptions {
  destinyGridInfo?: Pick<DestinyGridItemInfo, 'id' | 'instanceId' | 'level' | 'quality' | 'roleId'> & {
    readonly awakenLevel?: number;
  };
  showHead?: boolean;
  isLock?: boolean;
  selected?: boolean;
}

export interface SkyBookIconOptions {
  godWareInfo?: Pick<GodWareItemInfo, 'godwareId' | 'level' | 'roleId'>;
  showHead?: boolean;
  isLock?: boolean;
  select?: boolean;
}

/** How an icon looks and what a tap on it does. */
export interface ItemIconOptions {
  scale?: number;
  /** A tap opens the tips. */
  canTouch?: boolean;
  /** Takes the place of the quality that the table gives. */
  quality?: number;
  level?: number;
  showName?: boolean;
  /** Shows the amount of a single thing, too. */
  showAmount?: boolean;
  showRed?: boolean;
  iconStatus?: IconStatus;
  effectInfo?: IconEffectInfo;
  roleOptions?: RoleIconOptions;
  roleEquipOptions?: RoleEquipIconOptions;
  roleDestinyGridOptions?: DestinyGridIconOptions;
  roleSkyBookOptions?: SkyBookIconOptions;
  /** Called with every tap, after the tips; not for a role whose window the tap opens. */
  customTouch?: (item: ItemIconParamsInfo) => void;
  /** For whoever handles the tap. */
  customParam?: unknown;
}
