import { setEraBattleParam } from '#battle/fightTypes/era';
import { dal } from '#core/dal';
import { EFightType, EFunctionOpenId, EWindowType } from '#enums';
import { openBuffChoice } from '#roles/buffChoice';
import type { SupportRole } from '#roles/list/RoleHeadSupportItems';
import { openAfter } from '#ui/kit/nav';
import { WindowKit } from '#ui/kit/WindowKit';
import { deviceSkip, isSkipped } from '#ui/kit/widgets/SkipSwitch';
import type { MapCreature } from '../../map';
import { enemiesOf, SKIP_FIGHT } from '../rules';
import { eventOf, fightIdOf } from './eraObjects';

export const eraSkip = deviceSkip('eraSkip');

export const fightRowOf = (enemy: MapCreature) =>
  dal.tploader.eraFightTpl.getEraMapFightTpl(dal.era.eraMapId, fightIdOf(enemy));

/** The walk waits for the button of the enemy's window. */
export function meetEnemy(stageData: MapCreature, { canArrive }: { readonly canArrive: boolean }): void {
  const { era } = dal;
  era.evtStaetQueen.trigger();
  openAfter(
    () => era.applyEraStageInfo(fightIdOf(stageData)),
    era.evtEraNpcInfoUpdateEvent,
    () => WindowKit.instance.OpenWindow(EWindowType.ERA_ENEMY_DETAIL, { stageData, canArrive }),
  );
}

/** Against those who still stand, each in its place; against all, if the server has named none. */
export function openEraBattle(enemy: MapCreature): void {
  const row = fightRowOf(enemy);
  if (!row) return;
  const all = enemiesOf(row);
  const living = all.map((id, index) => (dal.era.eraNpcInfoList.npcs[index]?.hp > 0 ? id : 0));
  const skip = isSkipped(eraSkip, EFunctionOpenId.SKIP_DUNGEONS);
  const fight = {
    npcIds: living.some(id => id > 0) ? living : all,
    event: eventOf(enemy, skip ? SKIP_FIGHT : ''),
    skip,
    power: row.power(),
  };
  dal.battle.openBattle(EFightType.ERA, setUp => setEraBattleParam(setUp, fight));
}

/** Opens the choice of buffs that waits, or closes one that no longer does. */
export function offerBuffs(): void {
  const { era } = dal;
  openBuffChoice(era.offeredBuffIds, era.getAllRoleInfo(), id => era.applyEraBuffSelect(id));
}

/** The window stays until the server has answered. */
export function openAssistChoice(): void {
  const { list } = dal.era;
  const sureCallBack = (chosen: SupportRole) =>
    dal.era.applyEraRoleSelect(list.find(role => role === chosen)!.instanceId);
  WindowKit.instance.OpenWindow(EWindowType.ROLE_SUPPORT_VIEW, { list, sureCallBack });
}
