import type { TextId } from '#config/schema';
import { LocaleDesc } from '#core/text/Locale';
import { EFormationType } from '#enums';
import { getRoleListSort, passes } from '#roles/lists';
import type { RoleInfo } from '#roles/records';
import { BattleConfig } from '../sim/BattleConfig';
import type { BattleCreateInfo } from './BattleCreateInfo';
import type { RoleFilter } from './FightType';
import { npcRole } from './npcRoles';

/** A stage that is fought with its own roles, and none of the player's. */
interface LentStage {
  readonly name: TextId;
  readonly enemies: readonly number[];
  /** The open slots, from 1. */
  readonly places: readonly number[];
  readonly fixedRoles: string | null;
}

const FIRST_TURN_TO_SKIP = 4;

export function setLentStage(setUp: BattleCreateInfo, { name, enemies, places, fixedRoles }: LentStage): void {
  const type = EFormationType.NotSave;
  setUp.formationTypeList = [type];
  setUp.setBattleBgConfig();
  setUp.battleTitleName = LocaleDesc(name);
  setUp.setFormationByNpcIdList(type, enemies);
  setUp.maxFightRoleNum = places.length;
  setUp.stopIndexList = BattleConfig.SelfRoleGridList.filter(slot => !places.includes(slot + 1));
  setUp.stopJoinSpell = true;
  setUp.isTeamLent = true;
  setUp.setFixRoleInfoList(type, fixedRoles);
  setUp.canSkipRound = FIRST_TURN_TO_SKIP;
}

export function lentRoles(npcIds: readonly number[], [camp, outline, sort]: RoleFilter): RoleInfo[] {
  const roles = npcIds
    .flatMap(id => (id === 0 ? [] : (npcRole(id, { instanceId: id }) ?? [])))
    .filter(role => passes(role.tpl, camp, outline));
  return sort ? roles.sort(getRoleListSort) : roles;
}
