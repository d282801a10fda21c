import { elements } from '#config/elements';
import { dal } from '#core/dal';
import { LocaleFormat } from '#core/text/Locale';
import { type EClimbType, EFightType } from '#enums';
import { mountains } from '../rules/mountains';
import type { BattleCreateInfo } from '../setup/BattleCreateInfo';
import type { FightType } from '../setup/FightType';

const MAIN_GROUND = 100;

export function setBattleConfigClimb(
  setUp: BattleCreateInfo,
  climbId: number,
  climbType: EClimbType,
  skip = false,
): void {
  const [type, camp] = mountains[climbType];
  setUp.formationTypeList = [type];
  setUp.formationCampType = camp;
  const row = dal.tploader.climbTpl.getTplById(climbId);
  if (!row?.id()) {
    console.warn('找不到climbTpl', climbType, climbId);
    return;
  }
  dal.climb.fightClimbType = climbType;
  setUp.setBattleBgConfig(EFightType.CLIMB, climbId);
  setUp.battleTitleName = LocaleFormat('buzhou_layer', row.layer());
  setUp.bossIdxMap.set(type, row.bossIndex() - 1);
  setUp.setFormationByNpcIdList(type, elements(row, 'npc'));
  setUp.battleParam = { climbId };
  setUp.isSkipBattle = skip;
}

export const climb: FightType = {
  ground: climbId => dal.tploader.climbTpl.getTplById(climbId)?.fightBg() || MAIN_GROUND,
  isStillThere: () => dal.climb.isInOpenTime(dal.climb.fightClimbType),
  start({ battleParam, isSkipBattle }) {
    const climbId = battleParam?.climbId;
    if (!climbId) return false;
    if (isSkipBattle) dal.climb.climbService.FastChallengeClimbRequest({ climbId });
    else dal.climb.climbService.ChallengeClimbRequest({ climbId });
    return true;
  },
  refresh() {
    dal.climb.evtClimbInfoUpdate.trigger();
    dal.climb.prizes.evtClimbBoxUpdate.trigger();
  },
};
