import { elements } from '#config/elements';
import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { EFormationType, ERankType } from '#enums';
import type { BattleCreateInfo } from '../setup/BattleCreateInfo';
import type { EnemyRow } from '../setup/BattleParam';
import type { FightType } from '../setup/FightType';
import { guiGuFreely } from './guiGuFreely';

export function setBattleConfigWishList(
  setUp: BattleCreateInfo,
  { bossIndex, kunLunTpl: row }: { bossIndex: number; kunLunTpl: EnemyRow },
): void {
  const type = EFormationType.MAIN;
  const power = dal.tploader.constantTpl.getConstantValue('xinyuan.boss.power');
  setUp.formationTypeList = [type];
  setUp.setBattleBgConfig();
  setUp.battleTitleName = Locale('boss.battle.title');
  setUp.bossIdxMap.set(type, bossIndex);
  setUp.setFormationByNpcIdList(type, elements(row, 'npc'), power);
  setUp.battleParam = { tplInfo: row };
}

/** The boss has a row in the trials' table, and is challenged by the same request as a trial. */
export const wishList: FightType = {
  ground: 116,
  isScoredByDamage: true,
  start: guiGuFreely.start,
  refresh: () => dal.rank.openRankInfoV2(ERankType.WISH_BOSS),
};
