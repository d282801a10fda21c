import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { DemonBossStep, EFormationType } from '#enums';
import type { BattleCreateInfo } from '../setup/BattleCreateInfo';
import type { FightType } from '../setup/FightType';

export function setBattleConfigDemonBoss(
  setUp: BattleCreateInfo,
  npcIds: readonly number[],
  bossSlot: number,
  skip: boolean,
): void {
  const type = EFormationType.DEMON_BOSS;
  setUp.formationTypeList = [type];
  setUp.setBattleBgConfig();
  setUp.battleTitleName = Locale('demonBoss.title');
  setUp.bossIdxMap.set(type, bossSlot);
  setUp.setFormationByNpcIdList(type, npcIds);
  setUp.isSkipBattle = skip;
}

export const demonBoss: FightType = {
  ground: 122,
  isScoredByDamage: true,
  isStillThere: () => dal.demonBoss.currentMatchStep === DemonBossStep.ACTIVINT,
  start: ({ isSkipBattle }) => dal.demonBoss.challengeDemoBossArena(isSkipBattle),
};
