import { FIGHT_TOGETHER } from '#battle/rules/teams';
import { ErrorCode } from '#enums';
import { type LineUp, savedLineUp } from '../features/roles/lineUps';
import type { Player } from '../frame/Player';
import { allow } from '../frame/Refusal';
import { findRole } from '../owned/roles';
import { type Encounter, isAlive } from './Side';

const allowEachOnce = (roleIds: readonly number[]) =>
  allow(new Set(roleIds).size === roleIds.length, ErrorCode.ROLE_IN_OTHER_TEAM);

/** Refuses a line-up that was just saved if one of its roles, or a copy, stands in another team of its battle. */
export function checkSavedTeams(player: Player, { type }: LineUp): void {
  const teams = FIGHT_TOGETHER.find(types => types.includes(type)) ?? [];
  const instanceIds = teams.flatMap(team => savedLineUp(player, team).roleIds);
  allowEachOnce(instanceIds.flatMap(id => findRole(player, id)?.id ?? []));
}

/** Nobody fights twice, and somebody alive stands wherever an enemy does. */
export function checkOwnTeams(encounters: readonly Encounter[]): void {
  const fought = encounters.filter(({ enemy }) => enemy.slots.some(isAlive));
  const teams = fought.map(({ own }) => own.slots.filter(isAlive));
  allow(encounters.length > 0 && teams.every(team => team.length > 0), ErrorCode.NOBODY_TO_FIGHT);
  allowEachOnce(teams.flat().map(({ npcId, roleId }) => npcId ?? roleId));
}
