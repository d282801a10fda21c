/*
 * Opens the SLG battle through dal.battle, set up by setBattleConfigSlg.
 */
import { setBattleConfigSlg } from '#battle/fightTypes/leagueWar';
import { dal } from '#core/dal';
import { EFightType } from '#enums';

export const openLineUp = (): void => dal.battle.openBattle(EFightType.SLG, setBattleConfigSlg);
