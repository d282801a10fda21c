import { setBattleHonorHouseConfigPvp } from '#battle/fightTypes/honorHouse';
import { dal } from '#core/dal';
import { EFightType } from '#enums';

/** Opens the three line-ups, only to be saved. */
export const arrangeTeams = (): void =>
  dal.battle.openBattle(EFightType.HONOR, setUp => setBattleHonorHouseConfigPvp(setUp, undefined, undefined, true));
