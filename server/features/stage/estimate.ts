import { estimatePower } from '#battle/rules/estimate';
import { allAttributes } from '#roles/rules/attributes';
import type { Side } from '#server/fights';
import type { Player } from '#server/frame/Player';
import { bonusesOf } from '#server/owned/power';
import { findRole } from '#server/owned/roles';

/** The power of a player's team with its joint spell, as the line-up's window reckons it where it offers a sweep. */
export function estimateOf(player: Player, { slots, attributes = [] }: Side): number {
  const { content } = player.server;
  const bonuses = bonusesOf(player);
  const roles = slots.flatMap(fighter => (fighter && findRole(player, fighter.instanceId)) ?? []);
  return estimatePower(content, {
    roles: roles.map(role => ({ level: role.level, attributes: allAttributes(content, role, bonuses(role)) })),
    jointSpell: [new Map(attributes)],
  });
}
