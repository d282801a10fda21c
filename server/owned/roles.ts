import type { tpl } from '#config/schema';
import { Trigger } from '#content/ids';
import { EQualityType, ErrorCode } from '#enums';
import { RoleService } from '#protocol/role';
import type { Grown, TalentAttr } from '#roles/rules/Grown';
import type { Player } from '../frame/Player';
import { allow } from '../frame/Refusal';
import { playerState } from '../frame/state';
import { reachDeed } from '../rules/deeds';
import { enterInCodex } from './codex';
import { gainIcon } from './heads';

export interface OwnedRole extends Grown {
  readonly instanceId: number;
  level: number;
  /** The level that was paid for, whatever the preaching platform makes of it. */
  orginLevel: number;
  /** 1 while the platform raises the level. */
  area: number;
  quality: EQualityType;
  talentIds: number[];
  talentAttrs: TalentAttr[];
}

/**
 * The first id of a role. It is above the item ids of spirit bodies, since the request of a rise names both in one
 * list. No id is used twice.
 */
export const FIRST_INSTANCE_ID = 100_001;

/** In the order in which they came. */
export const roster = playerState('roles', ({ server }) => ({
  nextId: FIRST_INSTANCE_ID,
  packNum: server.content.constantTpl.getConstantValue('role.pack.init.num'),
  roles: [] as OwnedRole[],
}));

export const ownedRoles = (player: Player): readonly OwnedRole[] => roster(player).roles;

export const findRole = (player: Player, instanceId: number): OwnedRole | undefined =>
  ownedRoles(player).find(role => role.instanceId === instanceId);

/** Refuses an id that is not the player's. */
export function ownedRole(player: Player, instanceId: number): OwnedRole {
  const role = findRole(player, instanceId);
  allow(role !== undefined, ErrorCode.ERROR_PARAMETER);
  return role;
}

export function rowOfRole({ server }: Player, roleId: number): tpl.RoleTpl {
  const row = server.content.roleTpl.getRoleTpl(roleId);
  allow(row !== null, ErrorCode.ERROR_CONFIG);
  return row;
}

/** Only summons ask: every other gain may overfill the bag. */
export const roomForRoles = (player: Player): number => Math.max(0, roster(player).packNum - ownedRoles(player).length);

export const rolesOfQuality = (player: Player, quality: EQualityType): number =>
  ownedRoles(player).filter(role => role.quality >= quality).length;

/**
 * Use `gain`, which also sends the power. All roles must come in one call: the client shows as new only what its latest
 * message has brought.
 */
export function gainRoles(player: Player, roleIds: readonly number[]): OwnedRole[] {
  const state = roster(player);
  const roles = roleIds.map(
    (id): OwnedRole => ({
      instanceId: state.nextId++,
      id,
      level: 1,
      orginLevel: 1,
      area: 0,
      quality: rowOfRole(player, id).quality(),
      talentIds: [],
      talentAttrs: [],
    }),
  );
  state.roles.push(...roles);
  player.service(RoleService).GetNewRoleMsg({ infos: roles });
  for (const id of roleIds) gainIcon(player, id);
  noteQualities(player, roles);
  return roles;
}

/** Tells the codex and the tasks of roles that came or rose. */
export function noteQualities(player: Player, roles: readonly OwnedRole[]): void {
  enterInCodex(player, roles);
  const highest = Math.max(...roles.map(role => role.quality));
  for (let quality = EQualityType.FANTI; quality <= highest; quality++) {
    reachDeed(player, Trigger.ROLES_OF_QUALITY, rolesOfQuality(player, quality), quality);
  }
}
