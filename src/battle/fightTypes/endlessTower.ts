import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { LocaleFormat } from '#core/text/Locale';
import { EFormationType } from '#enums';
import { toAttrMap } from '#roles/records';
import { GuideAIReport } from '#ui/guide/reports';
import type { BattleCreateInfo } from '../setup/BattleCreateInfo';
import type { FightType } from '../setup/FightType';

export function setBattleConfigEndlessTower(
  setUp: BattleCreateInfo,
  row: tpl.EndlessTowerTpl,
  isPowerReach: boolean,
  skip = false,
): void {
  const type = EFormationType.ENDLESS_TOWER;
  const gained = dal.endlessTower.endlessTowerInfo?.attrList ?? [];
  setUp.formationTypeList = [type];
  setUp.setBattleBgConfig();
  setUp.battleTitleName = LocaleFormat('endlessTower.layer', row.showLayer());
  setUp.bossIdxMap.set(type, row.bossIndex() - 1);
  setUp.setFormationByNpcIdList(type, elements(row, 'monster'), row.monsterPower());
  setUp.battleParam = { id: row.id(), isPowerReach };
  setUp.isSkipBattle = skip;
  setUp.selfPowerRate = row.powerRate() || 1;
  setUp.extraAttributeMap = toAttrMap(new Map(gained.map(({ attrType, attrValue }) => [attrType, attrValue])));
}

export const endlessTower: FightType = {
  ground: 116,
  roles: filter => dal.endlessTower.getBattleEndlessTowerRoleList(...filter),
  hasSpecialRoles: true,
  onBegin: () =>
    GuideAIReport.reportStage((dal.endlessTower.endlessTowerInfo?.myLayerNum ?? 0) + 1, 'endless', 'enter'),
};
