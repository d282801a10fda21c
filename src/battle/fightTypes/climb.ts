import { elements } from '#config/elements';
import { dal } from '#core/dal';
import { LocaleFormat } from '#core/text/Locale';
import { ECampType, EClimbType, EFightType, EFormationType } from '#enums';
import type { BattleCreateInfo } from '../setup/BattleCreateInfo';
import type { FightType } from '../setup/FightType';

const MAIN_GROUND = 100;

/** Each mountain has a line-up of its own, and all but the first take one camp only. */
export const mountains: { readonly [Type in EClimbType]: readonly [EFormationType, ECampType] } = {
  [EClimbType.None]: [EFormationType.type_0, ECampType.NONE],
  [EClimbType.BUZHOU]: [EFormationType.Climb0, ECampType.NONE],
  [EClimbType.WARRIOR]: [EFormationType.Climb1, ECampType.WARRIOR],
  [EClimbType.ZEN]: [EFormationType.Climb2, ECampType.ZEN],
  [EClimbType.TAOISM]: [EFormationType.Climb3, ECampType.TAOISM],
  [EClimbType.CONFUCIANIST]: [EFormationType.Climb4, ECampType.CONFUCIANIST],
};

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
  refresh() {
    dal.climb.evtClimbInfoUpdate.trigger();
    dal.climb.evtClimbBoxUpdate.trigger();
  },
};
