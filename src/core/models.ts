import type { EClimbType } from '#enums';
import { dal } from './dal';
import type { Hub } from './Hub';

/** What the core reads of the models: it knows none of their classes. */
interface Models extends Pick<Hub, 'tploader' | 'session' | 'serverFunction'> {
  readonly fight: { readonly currentMapStageData?: { infos: readonly { stageId: number }[] } };
  readonly climb: { getClimbInfoByType(type: EClimbType): { climbId: number } | undefined };
  readonly endlessTower: {
    readonly endlessTowerInfo?: { level: number; layerIdList: readonly number[] };
    getEndlessTowerLayerName(level: number, layer: number, options: { isText: boolean }): string;
  };
  readonly role: {
    getAllRoleInfo(): ReadonlyMap<unknown, { info: { quality: number } }>;
    getRoleQualityName(quality: number): string;
  };
  readonly guild: {
    readonly myGuildInfo?: { level: number };
    checkGuildMadalActive(badgeId: number): { level: number };
  };
  readonly recharge: { getPassCardInfo(id: number): { beginTime: number; endTime: number } | undefined };
  readonly privilege: { readonly gmVipInfo?: { level: number } };
  readonly miniGame: { readonly stageIds: readonly number[] };
  readonly rank: {
    getRankVals(rankType: number): { rank: number } | undefined;
    readonly topRankBaseConfigDatas: readonly { rankType: number; functionId: number }[];
  };
}

/** The hub as the core sees it. */
export const models = dal as unknown as Models;
