import { EHiddenSpellType as Hidden } from '#enums';
import { EBattleSpellTriggerType as Trigger } from './BattleTriggerInfo';

/** Which passives each kind of event can set off, so that fighters need not listen to what they would not answer. */
// biome-ignore format: a long family reads better in rows
export const passivesHearing: Readonly<Record<Trigger, readonly Hidden[]>> = {
  [Trigger.NORMAL_ATTACK]: [
    Hidden.TYPE_2, Hidden.TYPE_7, Hidden.TYPE_9, Hidden.TYPE_13, Hidden.TYPE_16, Hidden.TYPE_20, Hidden.TYPE_25,
    Hidden.TYPE_30, Hidden.TYPE_41,
  ],
  [Trigger.USE_ANGER_SPELL]: [
    Hidden.TYPE_7, Hidden.TYPE_9, Hidden.TYPE_10, Hidden.TYPE_13, Hidden.TYPE_16, Hidden.TYPE_19, Hidden.TYPE_25,
    Hidden.TYPE_30, Hidden.TYPE_41, Hidden.TYPE_46,
  ],
  [Trigger.USE_SPELL]: [Hidden.TYPE_15, Hidden.TYPE_37],
  [Trigger.ACTION_BEFORE]: [Hidden.TYPE_1],
  [Trigger.REMOVE_HP_LATER]: [
    Hidden.TYPE_6, Hidden.TYPE_11, Hidden.TYPE_18, Hidden.TYPE_22, Hidden.TYPE_24, Hidden.TYPE_27, Hidden.TYPE_31,
    Hidden.TYPE_35, Hidden.TYPE_38, Hidden.TYPE_43,
  ],
  [Trigger.ADD_HP]: [Hidden.TYPE_32, Hidden.TYPE_39],
  [Trigger.MP_CHANGE]: [Hidden.TYPE_29, Hidden.TYPE_59],
};

/** All kinds of passives that are ever cast; `NONE` only grants attributes. */
// biome-ignore format: a long family reads better in rows
export const passiveKinds: ReadonlySet<Hidden> = new Set([
  Hidden.NONE,
  ...Object.values(passivesHearing).flat(),
  Hidden.TYPE_3, Hidden.TYPE_4, Hidden.TYPE_5, Hidden.TYPE_8, Hidden.TYPE_12, Hidden.TYPE_28, Hidden.TYPE_40,
  Hidden.TYPE_48, Hidden.TYPE_54, Hidden.TYPE_55, Hidden.TYPE_56,
]);
