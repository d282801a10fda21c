import { EAttributeType as Attr } from '#enums';
import type { Row, Rows } from '../compiler/Feature';

/** In the order of the window of attributes, which leaves out what only few fighters have. */
const listed: readonly [id: Attr, name: string, power?: number][] = [
  [Attr.BLOOD, '气血', 1000],
  [Attr.FORCE, '攻击', 10000],
  [Attr.DEFENCE, '防御', 8000],
  [Attr.AGILITY, '身法'],
  [Attr.HIT_PC, '命中率'],
  [Attr.DODGE_PC, '闪避率'],
  [Attr.CRITICAL_PC, '暴击率'],
  [Attr.RESIST_CRITICAL_PC, '抗暴率'],
  [Attr.CRITICAL_HURT_ADD_PC, '暴击伤害'],
  [Attr.CRITICAL_HURT_REDUCE_PC, '暴伤减免'],
  [Attr.ANTI_HURT_PASS_PC, '格挡率'],
  [Attr.HURT_PASS_PC, '破挡率'],
  [Attr.FINAL_HURT_ADD_PC, '最终增伤'],
  [Attr.FINAL_HURT_REDUCE_PC, '最终减伤'],
  [Attr.BLOOD_SUCKING_PC, '吸血'],
  [Attr.CURE_ADD_PC, '治疗加成'],
  [Attr.CURE_SUFFER_ADD_PC, '受疗加成'],
  [Attr.PVP_HURT_ADD_PC, '斗法增伤'],
  [Attr.PVP_HURT_REDUCE_PC, '斗法减伤'],
  [Attr.PVE_HURT_ADD_PC, '降妖增伤'],
  [Attr.PVE_HURT_REDUCE_PC, '降妖减伤'],
];

const others: readonly [id: Attr, name: string][] = [
  [Attr.BLOOD_PERCE_PERCENT, '气血加成'],
  [Attr.FORCE_PERCE_PERCENT, '攻击加成'],
  [Attr.DEFENCE_PERCE_PERCENT, '防御加成'],
  [Attr.AGILITY_PERCE_PERCENT, '身法加成'],
  [Attr.CURE_REDUCE_PC, '治疗降低'],
  [Attr.CURE_SUFFER_REDUCE_PC, '受疗降低'],
  [Attr.TYPE_1013, '普攻增伤'],
  [Attr.TYPE_1014, '绝技增伤'],
  [Attr.TYPE_1015, '持续增伤'],
  [Attr.TYPE_2015, '持续减伤'],
  [Attr.TYPE_1016, '克制增伤'],
  [Attr.TYPE_2016, '克制减伤'],
  [Attr.TYPE_1017, '对攻系增伤'],
  [Attr.TYPE_1018, '对守系增伤'],
  [Attr.TYPE_1019, '对医系增伤'],
  [Attr.TYPE_1020, '对控系增伤'],
  [Attr.TYPE_1021, '对辅系增伤'],
  [Attr.TYPE_2017, '受攻系减伤'],
  [Attr.TYPE_2018, '受守系减伤'],
  [Attr.TYPE_2019, '受医系减伤'],
  [Attr.TYPE_2020, '受控系减伤'],
  [Attr.TYPE_2021, '受辅系减伤'],
  [Attr.TYPE_3001, '眩晕抵抗'],
  [Attr.TYPE_3002, '沉默抵抗'],
  [Attr.TYPE_3003, '冻结抵抗'],
  [Attr.TYPE_3004, '惑心抵抗'],
  [Attr.TYPE_3005, '蛊毒抵抗'],
  [Attr.TYPE_3006, '夺怒抵抗'],
  [Attr.TYPE_3007, '削弱抵抗'],
  [Attr.TYPE_4001, '效果命中'],
  [Attr.TYPE_4002, '效果抵抗'],
  [Attr.TYPE_5001, '合击增伤'],
  [Attr.TYPE_5002, '合击减伤'],
];

const row = (id: Attr, name: string): Row<'attribute'> => ({ id, name, percent: id > Attr.AGILITY });

export const attribute: Rows<'attribute'> = [
  ...listed.map(([id, name, power], sort) => ({ ...row(id, name), show: true, power, sort })),
  ...others.map(([id, name]) => row(id, name)),
];
