import { EFunctionOpenId, ENoticeTopRankType, ERankType } from '#enums';

const { POWER, ROLES, CAMPAIGN, CLIMB, RETURN_RUINS, RECLAIM, ENDLESS_TOWER } = ERankType;

export const RANK_PAGE_SIZE = 50;
export const PODIUM_PLACES = 3;

/** The path of a list's medallion. */
export const emblemOfRank = (type: ERankType): string => `ui/topRank/wjt_icon_${type}`;

/** The lists in which the rank hall keeps the player's standing. */
export const HALL_RANK_TYPES: readonly ERankType[] = [
  POWER,
  CAMPAIGN,
  CLIMB,
  RETURN_RUINS,
  RECLAIM,
  ROLES,
  ENDLESS_TOWER,
];

export interface RankHallEntry {
  /** The key of its text. */
  readonly title: string;
  /** The function that opens it; 0 is always open. */
  readonly openCondition: number;
  readonly rankId: ERankType;
}

export const topRankConfigDatas: readonly RankHallEntry[] = [
  { title: 'zhan.li.bang', openCondition: 0, rankId: POWER },
  { title: 'li.lian.bang', openCondition: 0, rankId: CAMPAIGN },
  { title: 'buzhou.shan.bang', openCondition: 1038, rankId: CLIMB },
  { title: 'xian.ling.bang', openCondition: 1049, rankId: ROLES },
  { title: 'guixu.zhidi.bang', openCondition: 1040, rankId: RETURN_RUINS },
  { title: 'kaituo.honghuang.bang', openCondition: 1041, rankId: RECLAIM },
];

/** A box in the ring of the hall. */
export interface RankBox {
  readonly rankType: ERankType;
  readonly smallIcon: string;
  /** Opens the box, and the privileges of its first place. */
  readonly functionId: number;
  /** From the centre of the ring. */
  readonly pos: { readonly x: number; readonly y: number };
  /** The turn of its selection effect. */
  readonly angle: number;
}

const box = (rankType: ERankType, functionId: number, x: number, y: number, angle: number): RankBox => ({
  rankType,
  smallIcon: emblemOfRank(rankType),
  functionId,
  pos: { x, y },
  angle,
});

export const topRankBaseConfigDatas: readonly RankBox[] = [
  box(POWER, 1048, -147, 155, -142),
  box(CAMPAIGN, 1051, 145, 154, 142),
  box(CLIMB, 1052, -200, 15, -96),
  box(ROLES, 1049, 200, 15, 100),
  box(RECLAIM, 1054, -175, -120, -60),
  box(RETURN_RUINS, 1053, 175, -120, 60),
];

export const boxOfRank = (type: ERankType): RankBox | undefined =>
  topRankBaseConfigDatas.find(({ rankType }) => rankType === type);

const noticeKinds: ReadonlyMap<ERankType, ENoticeTopRankType> = new Map([
  [POWER, ENoticeTopRankType.POWER],
  [CAMPAIGN, ENoticeTopRankType.LI_LIAN],
  [CLIMB, ENoticeTopRankType.BU_ZHOU_SHANG],
  [ROLES, ENoticeTopRankType.ROLE],
  [RETURN_RUINS, ENoticeTopRankType.GUI_XU_ZHI_DI],
  [RECLAIM, ENoticeTopRankType.KAI_TUO_HONG_HUANG],
  [ENDLESS_TOWER, ENoticeTopRankType.ENDLESS_TOWER],
]);

/** How system notices number a list. */
export const noticeKindOf = (type: ERankType): ENoticeTopRankType => noticeKinds.get(type) ?? ENoticeTopRankType.NONE;

/** The features behind the lists that are not open to everybody. */
export const functionOfRank: ReadonlyMap<ERankType, EFunctionOpenId> = new Map([
  [CLIMB, EFunctionOpenId.CLIMB],
  [RETURN_RUINS, EFunctionOpenId.RETURN_RUINS],
  [RECLAIM, EFunctionOpenId.RECLAIM],
]);
