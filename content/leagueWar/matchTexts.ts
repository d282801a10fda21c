import { ErrorCode } from '#enums';
import { buildingNames } from './map/buildings';

/** What the server's side of a match says: its refusals, the rows of the settlement, and the map's names. */
export const matchTexts: Readonly<Record<string, string>> = {
  ...buildingNames,

  'slg.settle.leagueRank': '宗门名次',
  'slg.settle.leagueScore': '宗门积分',
  'slg.settle.rank': '个人名次',
  'slg.settle.score': '个人积分',
  'slg.settle.kills': '击败敌军',
  'slg.settle.captures': '攻下建筑',

  [`ErrorCode.${ErrorCode.WAR_NO_MATCH}`]: '眼下没有你能上场的盟战',
  [`ErrorCode.${ErrorCode.WAR_NOT_BEGUN}`]: '战鼓还没有响',
  [`ErrorCode.${ErrorCode.WAR_KNOCKED_OUT}`]: '大营已失，只能观战了',
  [`ErrorCode.${ErrorCode.WAR_NO_LINE_UP}`]: '请先让六位侠客上阵',
  [`ErrorCode.${ErrorCode.WAR_ARMY_BUSY}`]: '队伍眼下腾不出手',
  [`ErrorCode.${ErrorCode.WAR_BAD_PATH}`]: '这条路走不通',
  [`ErrorCode.${ErrorCode.WAR_SAFE_TIME}`]: '护营未撤，攻不得大营',
  [`ErrorCode.${ErrorCode.WAR_NOT_MARCHING}`]: '队伍不在行军途中',
  [`ErrorCode.${ErrorCode.WAR_TOO_SOON}`]: '刚催过一回，让大家喘口气',
  [`ErrorCode.${ErrorCode.WAR_NO_ENERGY}`]: '体力不足，回大营歇一歇',
  [`ErrorCode.${ErrorCode.WAR_OWN_SIDE}`]: '那是自己人的',
  [`ErrorCode.${ErrorCode.WAR_DEFENDED}`]: '先击败守军，才能攻打建筑',
  [`ErrorCode.${ErrorCode.WAR_NOT_THERE}`]: '到了同一处建筑才能交手',
  [`ErrorCode.${ErrorCode.WAR_ENEMY_BUSY}`]: '对方正在交战，稍等片刻',
  [`ErrorCode.${ErrorCode.WAR_NOT_BEATEN}`]: '队伍好好的，不必重生',
};
