import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { EFormationType } from '#enums';
import type { BattleCreateInfo } from '../setup/BattleCreateInfo';
import type { FightType } from '../setup/FightType';
import { unbannedFirst } from '../setup/unbannedFirst';

/** Who is not yet enrolled sets the line-up that defends; the others attack the enemy at `index`. */
export function setBattleConfigLunjiantai(setUp: BattleCreateInfo, isSetting: boolean, index = 0): void {
  const type = isSetting ? EFormationType.LUNJIANTAI_DEFENCE : EFormationType.LUNJIANTAI_ATTACK;
  setUp.formationTypeList = [type];
  setUp.setBattleBgConfig();
  setUp.battleTitleName = Locale('lunjiantai.title');
  setUp.battleParam = { index };
  setUp.banRoleUidList = dal.lunjiantai.banList;
  setUp.onlySaveFormation = isSetting;
  const enemy = isSetting ? undefined : dal.lunjiantai.getInfoByPos(index, false);
  if (!enemy) return;
  const power = enemy.roles.reduce((sum, role) => sum + role.power, 0);
  setUp.setFormationByMsg({ formations: [{ type, power, roles: enemy.roles }] });
}

export const lunjiantai: FightType = {
  ground: 116,
  place: 'terrace',
  roles: filter => unbannedFirst(filter, dal.lunjiantai.banList),
  isStillThere: ({ onlySaveFormation }) => onlySaveFormation !== dal.lunjiantai.isInBattle,
  start: ({ battleParam }) => dal.lunjiantai.AttackEnemyReq(battleParam?.index ?? 0),
  refresh: () => dal.lunjiantai.GetLjtInfoReq(false),
};
