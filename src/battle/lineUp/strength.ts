import { elements } from '#config/elements';
import { dal } from '#core/dal';
import { EFightType } from '#enums';
import { toSums } from '#roles/records';
import { amountsOf, type Sums, sumOf } from '#roles/rules/sums';
import { estimatePower } from '../rules/estimate';
import type { Arrangement } from './Arrangement';

/** What the learned levels of a He Dao skill and of its family give. */
function jointSpellAttributes(skillId: number): Sums[] {
  const family = dal.home.getSkillList().find(state => state.skillId === skillId)?.subSkill ?? [];
  const levels = family.map(({ skillId, lv }) => dal.tploader.homeSkillTpl.getSkillLevelTpl(skillId, lv));
  return levels.map(level => sumOf(amountsOf(elements(level, 'attribute'))));
}

export const powerOfTeam = ({ roles, jointSpell, setUp }: Arrangement): number =>
  estimatePower(dal.tploader, {
    roles: roles.map(({ level, allAttribute }) => ({ level, attributes: toSums(allAttribute) })),
    jointSpell: jointSpellAttributes(jointSpell),
    extra: toSums(setUp.extraAttributeMap),
    powerRate: setUp.selfPowerRate,
  });

/** The campaign's stage, where the team is strong enough to win it without a fight. */
export function stageToSweep(arrangement: Arrangement): number | undefined {
  const { fightType, formationTypeList, battleParam } = arrangement.setUp;
  // A joint spell has power without a team, but wins nothing.
  if (fightType !== EFightType.PVE || formationTypeList.length > 1 || arrangement.roles.length === 0) return undefined;
  const stageId = battleParam?.stageId || dal.fight.nextStageId;
  const row = dal.tploader.stageDataTpl.getStageDataTpl(stageId);
  return row && row.pressPower() < powerOfTeam(arrangement) ? stageId : undefined;
}
