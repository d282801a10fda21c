import { EHiddenSpellType as Hidden } from '#enums';
import { EBattleSpellTriggerType as Trigger } from './BattleTriggerInfo';

/** Which passives each kind of event can set off, so that fighters need not listen to what they would not answer. */
// biome-ignore format: a long family reads better in rows
export const passivesTriggeredBy: Readonly<Record<Trigger, readonly Hidden[]>> = {
  [Trigger.NORMAL_ATTACK]: [
    Hidden.BASIC_ATTACK, Hidden.AIMED_AT, Hidden.ENEMY_ACTION, Hidden.ACTION, Hidden.ACTION_ON_CARRIER,
    Hidden.FIRST_BASIC_ATTACK, Hidden.BASIC_ATTACK_OR_AIMED_AT, Hidden.COMRADE_ACTION, Hidden.ACTION_ENDED_CRITICAL,
  ],
  [Trigger.USE_ANGER_SPELL]: [
    Hidden.AIMED_AT, Hidden.ENEMY_ACTION, Hidden.MAIN_SKILL, Hidden.ACTION, Hidden.ACTION_ON_CARRIER,
    Hidden.COMRADE_MAIN_SKILL, Hidden.BASIC_ATTACK_OR_AIMED_AT, Hidden.COMRADE_ACTION, Hidden.ACTION_ENDED_CRITICAL,
    Hidden.ENEMY_MAIN_SKILL,
  ],
  [Trigger.USE_SPELL]: [Hidden.CAST, Hidden.SKILL_ON_TWO_OR_THREE],
  [Trigger.ACTION_BEFORE]: [Hidden.BEFORE_ACTION],
  [Trigger.REMOVE_HP_LATER]: [
    Hidden.FALL, Hidden.COMRADE_FALL, Hidden.ENEMY_FALL, Hidden.LOW_HP, Hidden.AFTER_ENEMY_FALL, Hidden.COMRADE_LOW_HP,
    Hidden.OTHER_FALL, Hidden.ENEMY_LOW_HP, Hidden.STRONGEST_COMRADE_LOW_HP, Hidden.ENEMY_HURT,
  ],
  [Trigger.ADD_HP]: [Hidden.ENEMY_HEALED, Hidden.HEALED],
  [Trigger.MP_CHANGE]: [Hidden.ANGER_AT_LEAST, Hidden.ANGER_GAINED],
};

/** All kinds of passives that are ever cast; `NONE` only grants attributes. */
// biome-ignore format: a long family reads better in rows
export const passiveKinds: ReadonlySet<Hidden> = new Set([
  Hidden.NONE,
  ...Object.values(passivesTriggeredBy).flat(),
  Hidden.OPENING, Hidden.TURN_BEGIN, Hidden.TURN_END, Hidden.KILLED_SOMEBODY, Hidden.BUFF_LANDED,
  Hidden.TURN_END_HAS_BUFF, Hidden.HEALED_SOMEBODY, Hidden.BEFORE_DAMAGE, Hidden.TURN_BEGIN_NO_ENEMY_HAS_BUFF,
  Hidden.TURN_BEGIN_ENEMY_HAS_BUFF, Hidden.HURT_SOMEBODY,
]);
