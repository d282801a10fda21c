import { PathConfig } from '#core/PathConfig';
import { EHeadResType as Kind, EQualityType as Quality } from '#enums';
import type { Rows } from '../compiler/Feature';

const kinds: readonly [id: Kind, name: string, quality: Quality, desc: string][] = [
  [Kind.COIN, '铜钱', Quality.LIANTI, '人间与仙家都认的通宝，历练途中随手可得。'],
  [Kind.SYCEE, '元宝', Quality.ZHUHUN, '成色十足的仙铸元宝，商行里的硬通货。'],
  [Kind.EXP, '修为', Quality.LIANTI, '吐纳所得，积满便可更进一层。'],
  [Kind.ROLEEXP, '灵气', Quality.LIANTI, '天地间游离的灵气，供麾下侠客修炼。'],
  [Kind.FRIEND_RECRUIT, '情谊', Quality.NINGQI, '道友往来结下的情谊，可凭此结识新的侠客。'],
  [Kind.SELECT_CAMP, '问道香', Quality.ZHUHUN, '焚香问道，指定一派的侠客前来相会。'],
  [Kind.VIP_SCORE, '仙籍点', Quality.ZHUHUN, '记在仙籍上的善缘，积满可升仙籍。'],
  [Kind.FACTION_LING_MU, '灵木', Quality.NINGQI, '宗门药圃所产，用来供奉祖师。'],
  [Kind.FACTION_LING_YE, '灵液', Quality.ZHUHUN, '灵木凝出的甘露，用来供奉祖师。'],
  [Kind.BOUNTY_ORDER, '传奇战帖', Quality.ZHUHUN, '递出一张，便可在传奇论剑中再战一场。'],
  [Kind.CHALLENGE_RES, '论剑战帖', Quality.NINGQI, '递出一张，便可在论剑峰上再战一场。'],
  [Kind.FATE, '命格残晖', Quality.NINGQI, '命格消散时留下的微光。'],
  [Kind.DAILY_ACTIVE, '日课', Quality.LIANTI, '今日的功课做到了几分。'],
  [Kind.WEEKLY_ACTIVE, '周课', Quality.NINGQI, '这七日的功课做到了几分。'],
  [Kind.CHUAN_DAO_PING_COIN, '传道玉', Quality.ZHUHUN, '刻有道纹的白玉，用来扩建传道坪。'],
  [Kind.XYJ_POWER, '轩辕真力', Quality.NINGQI, '踏上轩辕台所需的真力，随时辰恢复。'],
  [Kind.XYT_COIN, '轩辕币', Quality.ZHUHUN, '轩辕台上的行商只收这种古币。'],
  [Kind.HE_DAO_JING_HUA, '合道精华', Quality.DONGFU, '合道之时溢出的一缕精华。'],
  [Kind.HE_DAO_JING_YUAN, '合道精元', Quality.GUANHAI, '百缕精华方能凝成一枚。'],
  [Kind.FACTION_EXP, '宗门声望', Quality.NINGQI, '宗门上下共同积攒，声望满则宗门晋级。'],
  [Kind.YIN_XIAN_GE1, '引仙灯', Quality.ZHUHUN, '点亮一盏，引仙阁便为你开一次门。'],
  [Kind.SKY_BOOK_REFING, '天书残页', Quality.DONGFU, '字迹忽隐忽现，可用来参悟天书。'],
  [Kind.LING_SHI, '灵玉', Quality.DONGFU, '灵脉深处养出的玉，凉而不冰。修行中处处用得着。'],
  [Kind.LUN_JIAN_COIN, '论剑币', Quality.NINGQI, '论剑峰上以胜绩换来的铜符。'],
  [Kind.PVE_ACTIVE, '历练点', Quality.NINGQI, '降妖伏魔的功绩。'],
  [Kind.JI_YUAN_ACTIVE, '机缘点', Quality.NINGQI, '行善结缘的功绩。'],
  [Kind.TYPE_34, '荣耀战帖', Quality.ZHUHUN, '递出一张，便可在荣耀殿再战一场。'],
  [Kind.TYPE_40, '联盟活跃', Quality.NINGQI, '盟中各宗每日奔走的成果。'],
  [Kind.TYPE_41, '宗门活跃', Quality.NINGQI, '同门每日奔走的成果，可用来开启镇山妖王。'],
  [Kind.TYPE_67, '徽章点', Quality.ZHUHUN, '佩戴徽章完成试炼所得，可在徽章阁兑换。'],
];

export const resourceType: Rows<'resourceType'> = kinds.map(([id, name, quality, desc]) => ({
  id,
  name,
  quality,
  desc,
  icon: PathConfig.Img_ResIcon.replace('{0}', String(id)),
}));
