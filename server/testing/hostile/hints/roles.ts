import { EFormationRecommendType, EFormationType } from '#enums';
import { QUICK_RISE_VIP } from '#roles/rules/rise';
import { savedLineUp } from '#server/features/roles/lineUps';
import { resetTalent } from '#server/features/roles/talents';
import type { Player } from '#server/frame/Player';
import { books } from '#server/owned/codex';
import { record } from '#server/owned/record';
import { gainRoles, ownedRole } from '#server/owned/roles';
import { readyToRise } from '#server/progress/steps/roles';
import type { Hints } from '../Hints';

const SOME_ROLE = 1003;

const newRole = (player: Player) => gainRoles(player, [SOME_ROLE])[0];

/** Has a talent in the first slot, and an attribute there. */
const talented = (player: Player) => ownedRole(player, savedLineUp(player, EFormationType.MAIN).roleIds[0]);

function firstSlot(player: Player) {
  const { instanceId, talentIds } = talented(player);
  return { roleId: instanceId, pos: 1, talentId: talentIds[0] };
}

export const hints: Hints = {
  fair: {
    UpRoleLevelRequest: player => ({ roleId: newRole(player).instanceId, count: 1 }),
    UpRoleQualityRequest: player => readyToRise(player, newRole(player)),
    OneKeyUpRoleQualityRequest(player) {
      record(player).vipLevel = QUICK_RISE_VIP;
      return { infos: [readyToRise(player, newRole(player))] };
    },
    RoleTalentActiveRequest(player) {
      const slot = firstSlot(player);
      resetTalent(player, slot.roleId, slot.pos, slot.talentId);
      return slot;
    },
    RoleTalentAttrSelectReq: player => ({ ...firstSlot(player), number: [2] }),
    RoleTalentAttrLevelUpReq: firstSlot,
    RoleTalentAttrResetReq: firstSlot,
    ActiveRoleBookRequest: player => ({ roleIds: [books(player).find(book => book.level === 0)!.roleId] }),
    FormationLikeRequest: ({ server }) => ({
      id: server.content.formationRecommend.getListForType(EFormationRecommendType.RECURIT)[0].id(),
    }),
  },
};
