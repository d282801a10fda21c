import { EFunctionOpenId, ENoticeTopRankType, ERankType } from '#enums';

const { TYPE102, TYPE113, TYPE201, TYPE202, TYPE_237, TYPE_244, TYPE30001 } = ERankType;

/** The functions that open the board of all lists, and the rank hall. */
export const RANK_BOARD = 112;
export const RANK_HALL = 1042;

export const RANK_PAGE_SIZE = 50;
export const PODIUM_PLACES = 3;

/** The path of a list's medallion. */
export const emblemOfRank = (type: ERankType): string => `ui/topRank/wjt_icon_${type}`;

/** The lists in which the rank hall keeps the player's standing. */
export const HALL_RANK_TYPES: readonly ERankType[] = [
  TYPE102,
  TYPE201,
  TYPE202,
  TYPE_237,
  TYPE_244,
  TYPE113,
  TYPE30001,
];

export interface RankHallEntry {
  /** The key of its text. */
  readonly title: string;
  /** The function that opens it; 0 is always open. */
  readonly openCondition: number;
  readonly rankId: ERankType;
}

export const topRankConfigDatas: readonly RankHallEntry[] = [
  { title: 'zhan.li.bang', openCondition: 0, rankId: TYPE102 },
  { title: 'li.lian.bang', openCondition: 0, rankId: TYPE201 },
  { title: 'buzhou.shan.bang', openCondition: 1038, rankId: TYPE202 },
  { title: 'xian.ling.bang', openCondition: 1049, rankId: TYPE113 },
  { title: 'guixu.zhidi.bang', openCondition: 1040, rankId: TYPE_237 },
  { title: 'kaituo.honghuang.bang', openCondition: 1041, rankId: TYPE_244 },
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
  box(TYPE102, 1048, -147, 155, -142),
  box(TYPE201, 1051, 145, 154, 142),
  box(TYPE202, 1052, -200, 15, -96),
  box(TYPE113, 1049, 200, 15, 100),
  box(TYPE_244, 1054, -175, -120, -60),
  box(TYPE_237, 1053, 175, -120, 60),
];

export const boxOfRank = (type: ERankType): RankBox | undefined =>
  topRankBaseConfigDatas.find(({ rankType }) => rankType === type);

const noticeKinds: ReadonlyMap<ERankType, ENoticeTopRankType> = new Map([
  [TYPE102, ENoticeTopRankType.POWER],
  [TYPE201, ENoticeTopRankType.LI_LIAN],
  [TYPE202, ENoticeTopRankType.BU_ZHOU_SHANG],
  [TYPE113, ENoticeTopRankType.ROLE],
  [TYPE_237, ENoticeTopRankType.GUI_XU_ZHI_DI],
  [TYPE_244, ENoticeTopRankType.KAI_TUO_HONG_HUANG],
  [TYPE30001, ENoticeTopRankType.ENDLESS_TOWER],
]);

/** How system notices number a list. */
export const noticeKindOf = (type: ERankType): ENoticeTopRankType => noticeKinds.get(type) ?? ENoticeTopRankType.NONE;

/** The features behind the lists that are not open to everybody. */
export const functionOfRank: ReadonlyMap<ERankType, EFunctionOpenId> = new Map([
  [TYPE202, EFunctionOpenId.TYPE_116],
  [TYPE_237, EFunctionOpenId.TYPE_106],
  [TYPE_244, EFunctionOpenId.TYPE_1003],
]);
