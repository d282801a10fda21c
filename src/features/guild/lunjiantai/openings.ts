import { setBattleConfigLunjiantai } from '#battle/fightTypes/lunjiantai';
import { dal } from '#core/dal';
import { EFightType, EWindowType } from '#enums';
import { openAfter } from '#ui/kit/nav/openAfter';
import { WindowKit } from '#ui/kit/WindowKit';
import { EnrollType, RecordsOf } from './rules';

export function openDefence(): void {
  dal.battle.openBattle(EFightType.LUNJIANTAI, setUp => setBattleConfigLunjiantai(setUp, true));
}

export function openAttack(pos: number): void {
  dal.battle.openBattle(EFightType.LUNJIANTAI, setUp => setBattleConfigLunjiantai(setUp, false, pos));
}

export const openBattlefield = (): Promise<void> =>
  openAfter(
    () => dal.lunjiantai.EnrollReq(EnrollType.BATTLEFIELD),
    dal.lunjiantai.evtBattlefieldInfoResp,
    () => WindowKit.instance.OpenWindow(EWindowType.LUN_JIAN_TAI_BATTLEFIELD),
  );

export const openRecords = (): Promise<void> =>
  openAfter(
    () => dal.fight.onApplyFightRecordResp(EFightType.LUNJIANTAI, RecordsOf.ALL),
    dal.fight.evtFightRecordEvent,
    () => WindowKit.instance.OpenWindow(EWindowType.LUN_JIAN_TAI_BATTLEFIELD_INFO),
  );
