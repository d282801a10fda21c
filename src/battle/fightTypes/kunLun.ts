import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { EFormationType, EKunLunStageType } from '#enums';
import type { BattleCreateInfo } from '../setup/BattleCreateInfo';
import type { FightType } from '../setup/FightType';

const BOSS_SLOT = 4;

export function setBattleConfigKunLun(
  setUp: BattleCreateInfo,
  { kunLunTpl, skip = false }: { kunLunTpl: tpl.KunLunTpl; skip?: boolean },
): void {
  const type = EFormationType.KUN_LUN;
  setUp.formationTypeList = [type];
  setUp.setBattleBgConfig();
  setUp.battleTitleName = Locale('kunLun_7');
  setUp.bossIdxMap.set(type, BOSS_SLOT);
  setUp.setFormationByNpcIdList(type, elements(kunLunTpl, 'formation'), kunLunTpl.power());
  setUp.isSkipBattle = skip;
  setUp.earlierDamage = dal.kunLun.kunLunInfo?.hurt ?? 0;
  setUp.damageSteps = elements(
    dal.tploader.kunLunDamageRewardTpl.getKunLunDamageRewardByBossId(kunLunTpl.bossId()),
    'damageReward',
  ).map(step => ({ damage: step.damage(), rewards: elements(step, 'rewards') }));
}

export const kunLun: FightType = {
  ground: 108,
  place: 'sealedCave',
  isScoredByDamage: true,
  isStillThere: () => dal.kunLun.kunLunInfo?.stage === EKunLunStageType.KUNLUN_BOSS_STAGE_OPEN,
  start: ({ isSkipBattle }) => dal.kunLun.KunlunBossBattleRequest(isSkipBattle),
};
