/*
 * Builds the labels that rise from a role when it is granted a spell. The name comes first on a
 * ribbon, followed by picture labels for the spell's effects and then for the attributes its buffs
 * change.
 */
import { art } from '#battleview/art';
import { BattleEffectDisplayUtils } from '#battleview/display/BattleEffectDisplayUtils';
import { plateLook } from '#battleview/labels/numberLooks';
import type { LabelLook } from '#battleview/labels/RisingLabel';
import { elements } from '#config/elements';
import type { RoleSkillInfo } from '#config/values/RoleSkillInfo';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';

function effectLooks({ tpl }: RoleSkillInfo): LabelLook[] {
  // Effects whose display id is 0 have no label and are dropped.
  return elements(tpl, 'effects')
    .map(effect => BattleEffectDisplayUtils.getBattleEffectDisplayInfo(effect.type()).effectDisplayId)
    .filter(id => id !== 0)
    .map(id => plateLook(PathConfig.Img_Effect_Label.setValues(id)));
}

function attributeLooks({ tpl }: RoleSkillInfo): LabelLook[] {
  const { tables, battleLogicEvents } = dal.battle;
  // Buffs without a row vanish here, because flatMap flattens the empty list to nothing. The next
  // step keeps only the buff types that change attribute values.
  return elements(tpl, 'buffs')
    .flatMap(buff => tables.buff(buff.buffId()) ?? [])
    .filter(({ buffType }) => battleLogicEvents.attrValueBuffTypes.includes(buffType))
    .flatMap(({ attributes }) => [...attributes])
    .map(([id, value]) => plateLook(PathConfig.Img_Buff_Label.setValues(`${id}_${Number(value >= 0)}`)));
}

/** What rises from a role that is granted a spell: its name, then what it does. */
export function spellLabels(spell: RoleSkillInfo): LabelLook[] {
  // The colours are passed on only when fontColorType is set; otherwise both keys are left out of
  // the look altogether.
  const { name: text, fontColor: color, fontOutlineColor: outlineColor, fontColorType } = spell;
  const name = {
    text,
    fontSize: 24,
    ...(fontColorType && { color, outlineColor }),
    ground: art.spellRibbon(fontColorType),
  };
  return [name, ...effectLooks(spell), ...attributeLooks(spell)];
}
