import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import { EGuiGuFreelyGiftType, ErrorCode } from '#enums';
import type { Player } from '#server/frame/Player';
import { allow } from '#server/frame/Refusal';
import { ownedRoles } from '#server/owned/roles';
import { type Run, runState } from '../runs';

/** The role whose gifts are on sale; 0 until one is confirmed. */
export const giftRole = runState('giftRole', () => ({ heroId: 0 }));

/** Once a run. */
export function confirmGiftRole(player: Player, run: Run, roleId: number): void {
  const offer = player.server.content.actChooseRoleTpl.getActTpl(run.id);
  allow(!!offer && elements(offer, 'gifts').includes(roleId), ErrorCode.ERROR_PARAMETER);
  allow(giftRole(player, run).heroId === 0, ErrorCode.CONDITIONS_NOT_MET);
  giftRole(player, run).heroId = roleId;
}

/** A role's gift is sold only for the confirmed role, to whoever has brought it far enough. */
export function checkRoleGift(player: Player, run: Run, gift: tpl.GuiGuFreelyGift): void {
  if (gift.giftType() !== EGuiGuFreelyGiftType.WISH_ROLE_GIFT) return;
  const { heroId } = giftRole(player, run);
  const packs = player.server.content.actExclusiveGiftTpl.getActGiftList(run.id, heroId);
  const isOfRole = !!packs && elements(packs, 'giftIds').includes(gift.giftId());
  const isGrown = ownedRoles(player).some(role => role.id === heroId && role.quality >= gift.roleQuality());
  allow(isOfRole && isGrown, ErrorCode.CONDITIONS_NOT_MET);
}
