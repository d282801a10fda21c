import { roles } from '#core/text/rewards';
import { ErrorCode } from '#enums';
import {
  type Blessing,
  blessingRoles,
  blessingTiers,
  isBlessingOpen,
} from '#features/recruitment/recruit/rules/blessing';
import { fitsSlot, WISH_SLOTS } from '#features/recruitment/recruit/rules/wishes';
import type { Player } from '#server/frame/Player';
import { allow } from '#server/frame/Refusal';
import { playerState } from '#server/frame/state';
import { reward } from '#server/owned/things';
import { openTime } from '#server/realms';
import { normalTotal } from './counters';

const choices = playerState('recruitWishes', () => ({
  wishRoleIds: WISH_SLOTS.map(() => 0),
  /** By tier, as is `received`. */
  blessingRoleId: [0, 0],
  received: [0, 0],
}));

/** The blessing has a point for each normal card. */
export function wishesAndBlessing(player: Player): Blessing & { readonly wishRoleIds: readonly number[] } {
  const { wishRoleIds, blessingRoleId, received } = choices(player);
  const [blessingRoleNum, blessingSeniorRoleNum] = received;
  const most = player.server.content.constantTpl.getConstantValue('recruit.blessing.max');
  const blessingValue = Math.min(normalTotal(player), most);
  return { wishRoleIds, blessingRoleId, blessingRoleNum, blessingSeniorRoleNum, blessingValue };
}

export function changeWishes(player: Player, roleIds: readonly number[]): void {
  const wished = roleIds.filter(id => id !== 0);
  allow(roleIds.length === WISH_SLOTS.length && new Set(wished).size === wished.length, ErrorCode.ERROR_PARAMETER);
  const total = normalTotal(player);
  const allFit = roleIds.every((id, slot) => id === 0 || fitsSlot(player.server.content, id, slot, total));
  allow(allFit, ErrorCode.CONDITIONS_NOT_MET);
  choices(player).wishRoleIds = [...roleIds];
}

export function chooseBlessing(player: Player, tier: number, roleId: number): void {
  const { server, realm } = player;
  const realmAge = server.now() - openTime(server, realm);
  allow(isBlessingOpen(server.content, realmAge, normalTotal(player)), ErrorCode.FUNCTION_NOT_OPEN);
  allow(blessingRoles(server.content, tier).includes(roleId), ErrorCode.ERROR_PARAMETER);
  const { blessingRoleId, received } = choices(player);
  allow(received[tier] === 0, ErrorCode.REWARD_RECEIVE);
  blessingRoleId[tier] = roleId;
}

export function receiveBlessing(player: Player, roleId: number): void {
  const tiers = blessingTiers(player.server.content, wishesAndBlessing(player));
  const tier = tiers.findIndex(one => one.roleId === roleId);
  allow(roleId !== 0 && tier >= 0, ErrorCode.ERROR_PARAMETER);
  allow(!tiers[tier].isReceived, ErrorCode.REWARD_RECEIVE);
  allow(tiers[tier].isReady, ErrorCode.CONDITIONS_NOT_MET);
  choices(player).received[tier]++;
  reward(player, [roles(roleId)]);
}
