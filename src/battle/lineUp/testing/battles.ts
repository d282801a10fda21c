import { dal } from '#core/dal';
import { EFightType } from '#enums';
import { RoleInfo } from '#roles/records';
import { setBattleConfigGuiGuFreely } from '../../fightTypes/guiGuFreely';
import { setBattleConfigMystical } from '../../fightTypes/mystical';
import { NEXT_STAGE, setBattleConfigPve } from '../../fightTypes/pve';
import { setBattleConfigOpenChaotic } from '../../fightTypes/reclaim';
import type { BattleCreateInfo } from '../../setup/BattleCreateInfo';

// Line-ups for tests and the gallery, opened as their modes' buttons do.

/** `adjust` gives the campaign's battle the limits of another mode. */
export const openStage = (stageId = NEXT_STAGE, adjust?: (setUp: BattleCreateInfo) => void): void =>
  dal.battle.openBattle(EFightType.PVE, setUp => {
    setBattleConfigPve(setUp, stageId);
    adjust?.(setUp);
  });

export function openReclaim(id: number): void {
  const kunLunTpl = dal.tploader.reclaimStageDataTpl.getReclaimStageDataTpl(id)!;
  dal.battle.openBattle(EFightType.TYPE_RECLAIM, setUp =>
    setBattleConfigOpenChaotic(setUp, { bossIndex: 1, kunLunTpl }),
  );
}

/** The first stage that has fixed roles. */
export function openMystical(): void {
  const row = dal.tploader.mysticalTpl.getAllMysticalTpl().find(row => row.fixFormation())!;
  dal.battle.openBattle(EFightType.MYSTICAL, setUp => setBattleConfigMystical(setUp, row));
}

export function openGuiGu(): void {
  const [row] = dal.tploader.guiGuFreelyFightTpl.getListForActivityId(1);
  dal.battle.openBattle(EFightType.GUI_GU_FREELY, setUp => setBattleConfigGuiGuFreely(setUp, row));
}

/** As in a mode whose wounds last: the first of every four roles has fallen. */
export function openWounded(): void {
  const wounded = dal.role.getRoleList(undefined, undefined, true).map(({ info }, index) => {
    const roleBloodState = { hp: { current: index % 4, max: 3 }, anger: { current: index % 3, max: 4 } };
    return new RoleInfo(info, { roleBloodState });
  });
  openStage(NEXT_STAGE, setUp => {
    setUp.isShowRoleBlood = true;
    setUp.getRoleList = () => wounded;
  });
}
