import { elements } from '#config/elements';
import { dal } from '#core/dal';
import { EFormationType } from '#enums';
import type { BattleCreateInfo } from '../setup/BattleCreateInfo';
import type { FightType } from '../setup/FightType';
import { unbannedFirst } from '../setup/unbannedFirst';

export function setBattleConfigExorcism(setUp: BattleCreateInfo, bossId: number, skip = false): void {
  const type = EFormationType.TYPE95;
  setUp.formationTypeList = [type];
  setUp.setBattleBgConfig();
  setUp.setFormationByNpcIdList(type, elements(dal.tploader.guildExorcismBossTpl.getTpl(bossId), 'bossFormation'));
  setUp.banRoleUidList = dal.exorcism.banList;
  setUp.isSkipBattle = skip;
  setUp.isShowDamageResult = true;
}

export const exorcism: FightType = {
  ground: 116,
  roles: filter => unbannedFirst(filter, dal.exorcism.banList),
  refresh() {
    dal.exorcism.refreshLastData();
    dal.exorcism.GetExorcismInfoReq();
  },
};
