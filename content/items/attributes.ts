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
  [Attr.BASIC_ATTACK_HURT_ADD_PC, '普攻增伤'],
  [Attr.MAIN_SKILL_HURT_ADD_PC, '绝技增伤'],
  [Attr.OVER_TIME_HURT_ADD_PC, '持续增伤'],
  [Attr.OVER_TIME_HURT_REDUCE_PC, '持续减伤'],
  [Attr.RESTRAIN_HURT_ADD_PC, '克制增伤'],
  [Attr.RESTRAIN_HURT_REDUCE_PC, '克制减伤'],
  [Attr.VS_ATTACK_HURT_ADD_PC, '对攻系增伤'],
  [Attr.VS_DEFENSE_HURT_ADD_PC, '对守系增伤'],
  [Attr.VS_CURE_HURT_ADD_PC, '对医系增伤'],
  [Attr.VS_CONTROL_HURT_ADD_PC, '对控系增伤'],
  [Attr.VS_FEATHER_HURT_ADD_PC, '对辅系增伤'],
  [Attr.VS_ATTACK_HURT_REDUCE_PC, '受攻系减伤'],
  [Attr.VS_DEFENSE_HURT_REDUCE_PC, '受守系减伤'],
  [Attr.VS_CURE_HURT_REDUCE_PC, '受医系减伤'],
  [Attr.VS_CONTROL_HURT_REDUCE_PC, '受控系减伤'],
  [Attr.VS_FEATHER_HURT_REDUCE_PC, '受辅系减伤'],
  [Attr.RESIST_STUN_PC, '眩晕抵抗'],
  [Attr.RESIST_SILENCE_PC, '沉默抵抗'],
  [Attr.RESIST_FREEZE_PC, '冻结抵抗'],
  [Attr.RESIST_BEWITCHING_PC, '惑心抵抗'],
  [Attr.RESIST_BLOOD_LOSS_PC, '蛊毒抵抗'],
  [Attr.RESIST_ANGER_LOSS_PC, '夺怒抵抗'],
  [Attr.RESIST_WEAKENING_PC, '削弱抵抗'],
  [Attr.HARMFUL_BUFF_HIT_PC, '效果命中'],
  [Attr.RESIST_HARMFUL_BUFF_PC, '效果抵抗'],
  [Attr.JOINT_SPELL_HURT_ADD_PC, '合击增伤'],
  [Attr.JOINT_SPELL_HURT_REDUCE_PC, '合击减伤'],
];

const row = (id: Attr, name: string): Row<'attribute'> => ({ id, name, percent: id > Attr.AGILITY });

export const attribute: Rows<'attribute'> = [
  ...listed.map(([id, name, power], sort) => ({ ...row(id, name), show: true, power, sort })),
  ...others.map(([id, name]) => row(id, name)),
];
