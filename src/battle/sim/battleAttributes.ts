import { EAttributeType as Attr } from '#enums';

const NONE = undefined;

/** The attribute at each place of a fighter record's `attr`. */
// biome-ignore format: places are easier to count in rows
export const battleAttrIdxList: readonly (Attr | undefined)[] = [
  Attr.BLOOD, Attr.FORCE, Attr.DEFENCE, Attr.AGILITY, NONE, NONE, NONE, NONE, NONE,
  Attr.BLOOD_PERCE_PERCENT, Attr.FORCE_PERCE_PERCENT, Attr.DEFENCE_PERCE_PERCENT, Attr.AGILITY_PERCE_PERCENT, NONE,
  Attr.CRITICAL_PC, Attr.RESIST_CRITICAL_PC, Attr.HIT_PC, Attr.DODGE_PC,
  Attr.FINAL_HURT_ADD_PC, Attr.FINAL_HURT_REDUCE_PC, Attr.BLOOD_SUCKING_PC, Attr.BACK_HURT_PC,
  Attr.DEFALUT_ANGER, Attr.SPELL_ANGER_REDUCE,
  Attr.CURE_ADD_PC, Attr.CURE_REDUCE_PC, Attr.CURE_SUFFER_ADD_PC, Attr.CURE_SUFFER_REDUCE_PC,
  Attr.PVP_HURT_ADD_PC, Attr.PVP_HURT_REDUCE_PC, Attr.PVE_HURT_ADD_PC, Attr.PVE_HURT_REDUCE_PC,
  Attr.CRITICAL_HURT_ADD_PC, Attr.CRITICAL_HURT_REDUCE_PC, Attr.HURT_PASS_PC, Attr.ANTI_HURT_PASS_PC,
  Attr.BASIC_ATTACK_HURT_ADD_PC, Attr.MAIN_SKILL_HURT_ADD_PC,
  Attr.OVER_TIME_HURT_ADD_PC, Attr.OVER_TIME_HURT_REDUCE_PC, Attr.RESTRAIN_HURT_ADD_PC, Attr.RESTRAIN_HURT_REDUCE_PC,
  Attr.VS_ATTACK_HURT_ADD_PC, Attr.VS_ATTACK_HURT_REDUCE_PC,
  Attr.VS_DEFENSE_HURT_ADD_PC, Attr.VS_DEFENSE_HURT_REDUCE_PC,
  Attr.VS_CURE_HURT_ADD_PC, Attr.VS_CURE_HURT_REDUCE_PC,
  Attr.VS_CONTROL_HURT_ADD_PC, Attr.VS_CONTROL_HURT_REDUCE_PC,
  Attr.VS_FEATHER_HURT_ADD_PC, Attr.VS_FEATHER_HURT_REDUCE_PC,
  Attr.HARMFUL_BUFF_HIT_PC, Attr.RESIST_HARMFUL_BUFF_PC,
  Attr.RESIST_STUN_PC, Attr.RESIST_SILENCE_PC, Attr.RESIST_FREEZE_PC, Attr.RESIST_BEWITCHING_PC,
  Attr.RESIST_BLOOD_LOSS_PC, Attr.RESIST_ANGER_LOSS_PC, Attr.RESIST_WEAKENING_PC,
  Attr.JOINT_SPELL_HURT_ADD_PC, Attr.JOINT_SPELL_HURT_REDUCE_PC,
];

export const indexToAttrType = (index: number): Attr | undefined => battleAttrIdxList[index];

/** −1 for an attribute that fighter records do not carry. */
export const attrTypeToIndex = (type: Attr): number => battleAttrIdxList.indexOf(type);

/** The `attr` list of a fighter record. */
export function attrList(values: ReadonlyMap<Attr, number>): number[] {
  return battleAttrIdxList.map(type => (type === undefined ? 0 : (values.get(type) ?? 0)));
}
