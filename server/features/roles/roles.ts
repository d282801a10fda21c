import { parseRewardItemList, resource } from '#core/text/rewards';
import { EFunctionOpenId, EHeadResType, ErrorCode } from '#enums';
import { RoleService } from '#protocol/role';
import { codexAttributes } from '#roles/rules/codex';
import type { Feature } from '#server/frame/Feature';
import type { Player } from '#server/frame/Player';
import { allow } from '#server/frame/Refusal';
import { books } from '#server/owned/codex';
import { pushPower } from '#server/owned/power';
import { rolesOfQuality, roster } from '#server/owned/roles';
import { gain, pay } from '#server/owned/things';
import { whileOpen } from '#server/rules/opening';
import { activateBooks, claimStoryGifts, pushCodex, raiseBook } from './codex';
import { raiseRoleLevel } from './levels';
import { pushLikes, toggleLike } from './likes';
import { pushLineUps, takeLineUp } from './lineUps';
import { raiseQualities, raiseQuality } from './rise';
import { activateTalent, chooseTalentAttr, raiseTalentAttr, resetTalent } from './talents';

function enlargeBag(player: Player, times: number): void {
  const constant = (name: string) => player.server.content.constantTpl.getConstantValue(`role.pack.${name}`);
  const state = roster(player);
  allow(times > 0, ErrorCode.ERROR_PARAMETER);
  state.packNum += times * constant('buy.num');
  allow(state.packNum <= constant('limit.num'), ErrorCode.BUY_NUMBER_NOT_ENOUGH);
  pay(player, [resource(EHeadResType.LING_SHI, times * constant('buy.sycee'))]);
  player.service(RoleService).BuyRolePackResponse({ packNum: state.packNum });
}

export const roles: Feature = {
  serve(player) {
    const service = player
      .service(RoleService)
      .on('UpRoleLevelRequest', ({ roleId, count }) => raiseRoleLevel(player, roleId, count))
      .on('BuyRolePackRequest', ({ number }) => enlargeBag(player, number))
      .on('GetRoleBookAwardReq', ({ roleId }) => claimStoryGifts(player, roleId))
      .on('RoleTalentActiveRequest', ({ roleId, talentId }) => activateTalent(player, roleId, talentId))
      .on('RoleTalentAttrSelectReq', ({ roleId, pos, number }) => chooseTalentAttr(player, roleId, pos, number))
      .on('RoleTalentAttrLevelUpReq', ({ roleId, pos }) => raiseTalentAttr(player, roleId, pos))
      .on('RoleTalentAttrResetReq', ({ roleId, pos, talentId }) => resetTalent(player, roleId, pos, talentId))
      .on('FormationRequest', request => takeLineUp(player, request))
      .on('FormationLikeRequest', ({ id }) => toggleLike(player, id))
      .on('FormationLikeInfoRequest', () => pushLikes(player));
    whileOpen(player, EFunctionOpenId.ROLE_UP_QUALITY, RoleService)
      .on('UpRoleQualityRequest', request => raiseQuality(player, request))
      .on('OneKeyUpRoleQualityRequest', ({ infos }) => raiseQualities(player, infos));
    whileOpen(player, EFunctionOpenId.ROLE_BOOKS, RoleService)
      .on('ActiveRoleBookRequest', ({ roleIds }) => activateBooks(player, roleIds))
      .on('UpLevelRoleBooksRequest', ({ roleId }) => raiseBook(player, roleId));

    return () => {
      // The codex goes first, so that the client works each role out once.
      pushCodex(player);
      service.GetRoleMsg({ infos: roster(player).roles, packNum: roster(player).packNum });
      pushLineUps(player);
      pushPower(player);
    };
  },

  /** Nobody can fight without roles, and the guide needs something for each of its first steps. */
  onNewPlayer(player) {
    gain(player, parseRewardItemList(player.server.content.constantTpl.getConstantValueStr('role.first.things')));
  },

  roleBonus(player) {
    const bonus = { attributes: codexAttributes(player.server.content, books(player)) };
    return () => bonus;
  },

  standing: player => ({ rolesOfQuality: quality => rolesOfQuality(player, quality) }),
};
