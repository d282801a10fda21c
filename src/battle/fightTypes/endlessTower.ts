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
  const gained = dal.endlessTower.endlessTowerInfo.attrList;
  setUp.formationTypeList = [type];
  setUp.setBattleBgConfig();
  setUp.battleTitleName = LocaleFormat(
    'endlessTower.layer',
    dal.endlessTower.getEndlessTowerLayerNum(row.level(), row.showLayer() - 1),
  );
  setUp.bossIdxMap.set(type, row.bossIndex() - 1);
  setUp.setFormationByNpcIdList(type, elements(row, 'monster'), row.monsterPower());
  setUp.battleParam = { id: row.id(), isPowerReach };
  setUp.isSkipBattle = skip;
  setUp.selfPowerRate = dal.tploader.endlessTowerTpl.getEndlessTowerRate(row.level());
  setUp.extraAttributeMap = toAttrMap(new Map(gained.map(({ attrType, attrValue }) => [attrType, attrValue])));
}

export const endlessTower: FightType = {
  ground: 116,
  place: 'roundTower',
  roles: filter => dal.endlessTower.getBattleEndlessTowerRoleList(...filter),
  hasSpecialRoles: true,
  start({ battleParam, isSkipBattle }) {
    if (!battleParam?.id) return false;
    dal.endlessTower.sendEndlessTowerChallengeRequest(battleParam.id, isSkipBattle);
    return true;
  },
  onBegin: () => GuideAIReport.reportStage(dal.endlessTower.endlessTowerInfo.myLayerNum + 1, 'endless', 'enter'),
};
