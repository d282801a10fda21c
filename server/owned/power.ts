import { Trigger } from '#content/ids';
import { UserService } from '#protocol/user';
import { allAttributes } from '#roles/rules/attributes';
import type { Bonus } from '#roles/rules/Bonus';
import { powerOf } from '#roles/rules/power';
import type { Player } from '../frame/Player';
import { playerState } from '../frame/state';
import { reachDeed } from '../rules/deeds';
import { type OwnedRole, ownedRoles } from './roles';

/** A player's power is that of this many roles, the strongest ones. */
const COUNTED_ROLES = 6;

export const toldPower = playerState('power', () => ({ power: 0 }));

/** What the features add to each of the player's roles, as things stand now. */
export function bonusesOf(player: Player): (role: OwnedRole) => Bonus[] {
  const sources = player.server.features.flatMap(feature => feature.roleBonus?.(player) ?? []);
  return role => sources.map(source => source(role));
}

/** The player's roles with the power of each, the strongest first. */
export function rolesByPower(player: Player): { readonly role: OwnedRole; readonly power: number }[] {
  const { content } = player.server;
  const bonuses = bonusesOf(player);
  return ownedRoles(player)
    .map(role => ({ role, power: powerOf(content, allAttributes(content, role, bonuses(role))) }))
    .sort((a, b) => b.power - a.power);
}

/** As it was last worked out: cheap, and true also for a player who is away. */
export const powerOfPlayer = (player: Player): number => toldPower(player).power;

/**
 * Works out the player's power anew and sends it. Call this once, last, after anything that may have changed a role's
 * attributes.
 */
export function pushPower(player: Player): void {
  for (const feature of player.server.features) feature.onRolesChanged?.(player);
  const strongest = rolesByPower(player).slice(0, COUNTED_ROLES);
  const power = strongest.reduce((sum, one) => sum + one.power, 0);
  toldPower(player).power = power;
  player.service(UserService).UserPowerUpdate({ power });
  reachDeed(player, Trigger.POWER, power);
  for (const feature of player.server.features) feature.onPower?.(player, power);
}
