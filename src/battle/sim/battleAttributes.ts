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
  Attr.TYPE_1013, Attr.TYPE_1014, Attr.TYPE_1015, Attr.TYPE_2015, Attr.TYPE_1016, Attr.TYPE_2016,
  Attr.TYPE_1017, Attr.TYPE_2017, Attr.TYPE_1018, Attr.TYPE_2018, Attr.TYPE_1019, Attr.TYPE_2019,
  Attr.TYPE_1020, Attr.TYPE_2020, Attr.TYPE_1021, Attr.TYPE_2021,
  Attr.TYPE_4001, Attr.TYPE_4002,
  Attr.TYPE_3001, Attr.TYPE_3002, Attr.TYPE_3003, Attr.TYPE_3004, Attr.TYPE_3005, Attr.TYPE_3006, Attr.TYPE_3007,
  Attr.TYPE_5001, Attr.TYPE_5002,
];

export const indexToAttrType = (index: number): Attr | undefined => battleAttrIdxList[index];

/** −1 for an attribute that fighter records do not carry. */
export const attrTypeToIndex = (type: Attr): number => battleAttrIdxList.indexOf(type);

/** The `attr` list of a fighter record. */
export function attrList(values: ReadonlyMap<Attr, number>): number[] {
  return battleAttrIdxList.map(type => (type === undefined ? 0 : (values.get(type) ?? 0)));
}
