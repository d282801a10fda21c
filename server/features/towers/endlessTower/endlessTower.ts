import { EFormationType } from '#enums';
import { EEndlessType } from '#features/towers/endlessTower/rules';
import { EndlessTowerService } from '#protocol/endlessTower';
import type { Feature } from '#server/frame/Feature';
import { challengeLayer, claimLayer, enterNextGrade } from './layers';
import { claimBatch, costsTicket, drawBatch, endlessRecruitId, saveBatch } from './pools';
import { pushRefresh, pushTower } from './push';
import { towerList } from './ranks';
import { climbs, draws, supportersOf } from './state';

/** No function guards it: the tower edition begins here, and the server does not know a client's edition. */
export const endlessTower: Feature = {
  serve(player) {
    const service = player.service(EndlessTowerService);
    service
      .on('EndlessTowerInfoRequest', () => pushTower(player))
      .on('EndlessTowerLayerRewardRequest', ({ layerId, roleId }) => claimLayer(player, layerId, roleId))
      .on('EndlessTowerChallengeRequest', ({ layerId, skip }) => challengeLayer(player, layerId, skip))
      .on('EndlessTowerRecruitRequest', ({ type }) => {
        const newItem = drawBatch(player, type);
        service.EndlessTowerRecruitInfo({ type, newItem, useItem: costsTicket(player, type) });
      })
      .on('EndlessTowerRecruitReplaceRequest', ({ type, replaceId }) => {
        const recruit = { recruit_index: replaceId, decomposes: saveBatch(player, type, replaceId) };
        service.EndlessTowerRecruitReplace({ type, recruit });
      })
      .on('EndlessTowerRecruitRewardRequest', ({ type, replaceId }) => {
        service.EndlessTowerRecruitReward({
          type,
          decomposes: claimBatch(player, type, replaceId),
          firstRecruit: true,
          recruitId: endlessRecruitId(player),
          recruitCount: draws(player).claimed[EEndlessType.RECRUIT],
        });
        pushRefresh(player, type);
      });
    return () => {
      // The tower may have grown since the last login.
      enterNextGrade(player);
      pushTower(player);
    };
  },
  standing: player => ({ tower: () => ({ level: climbs(player).level, layers: climbs(player).layerIds.length }) }),
  lentRoles: (player, type) =>
    type === EFormationType.ENDLESS_TOWER ? supportersOf(player).map(role => ({ ...role, id: role.roleId })) : [],
  rankLists: [towerList],
};
