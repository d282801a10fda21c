import { elements } from '#config/elements';
import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { EFormationType } from '#enums';
import type { BattleCreateInfo } from '../setup/BattleCreateInfo';
import type { FightType } from '../setup/FightType';
import { unbannedFirst } from '../setup/unbannedFirst';

export function setBattleConfigExorcism(setUp: BattleCreateInfo, bossId: number, skip = false): void {
  const type = EFormationType.EXORCISM;
  const boss = dal.tploader.guildExorcismBossTpl.getTpl(bossId);
  setUp.formationTypeList = [type];
  setUp.setBattleBgConfig();
  setUp.battleTitleName = Locale('exorcism.title');
  setUp.bossIdxMap.set(type, boss.bossIndex() - 1);
  setUp.setFormationByNpcIdList(type, elements(boss, 'bossFormation'));
  setUp.banRoleUidList = dal.exorcism.banList;
  setUp.isSkipBattle = skip;
}

export const exorcism: FightType = {
  ground: 116,
  place: 'blackMirror',
  isScoredByDamage: true,
  roles: filter => unbannedFirst(filter, dal.exorcism.banList),
  isStillThere: () => dal.exorcism.canChallenge,
  start: ({ isSkipBattle }) => dal.exorcism.ChallengeBossReq(isSkipBattle),
  refresh() {
    dal.exorcism.refreshLastData();
    dal.exorcism.GetExorcismInfoReq();
  },
};
