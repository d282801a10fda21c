import { EClimbType, EFunctionOpenId, ERankType } from '#enums';
import { ClimbService } from '#protocol/climb';
import type { Feature } from '#server/frame/Feature';
import { whileOpen } from '#server/rules/opening';
import { challengeLayer, checkCamp, layerRow } from './layers';
import { masteryBonusOf, takeMastery } from './mastery';
import { buySweep, claimAchievements, claimBox, sweepLayer } from './prizes';
import { layerLists } from './ranks';
import { recordsOf } from './records';
import { layersOf, openTypes, pushClimb, pushSweeps } from './state';

/** The main mountain and those of the four camps. */
export const climb: Feature = {
  serve(player) {
    const service = player.service(ClimbService);
    service
      .on('GetClimbStatusRequest', () => service.GetClimbStatusResponse({ openTypes: openTypes(player) }))
      .on('GetClimbRecordRequest', ({ climbId }) =>
        service.GetClimbRecordMsg({ climbId, infos: recordsOf(player, layerRow(player, climbId)) }),
      );

    whileOpen(player, EFunctionOpenId.CLIMB, ClimbService)
      .on('ChallengeClimbRequest', ({ climbId }) => challengeLayer(player, climbId, false))
      .on('FastChallengeClimbRequest', ({ climbId }) => challengeLayer(player, climbId, true))
      .on('ClimbBoxRewardRequest', ({ boxId }) =>
        service.ClimbBoxRewardResponse({ info: claimBox(player, layerRow(player, boxId)) }),
      )
      .on('GetClimbCampAchievementReward', ({ ids }) =>
        service.GetClimbCampAchievementRewardResponse({ ids: claimAchievements(player, ids) }),
      )
      .on('ClimbSweep', ({ climbId, isBuy }) => {
        if (isBuy) buySweep(player);
        if (!isBuy || climbId > 0) sweepLayer(player, layerRow(player, climbId));
        pushSweeps(player);
      })
      .on('ClimbAttrLevelUpReq', ({ kind, id }) => {
        takeMastery(player, kind, id);
        pushClimb(player);
        service.ClimbAttrLevelUpResp({ infos: [{ climbAttrId: id, type: kind }] });
      });

    return () => pushClimb(player);
  },
  standing: player => ({ climbedLayer: () => layersOf(player)(EClimbType.BUZHOU) }),
  roleBonus: masteryBonusOf,
  onLineUpSaved: checkCamp,
  rankLists: [...layerLists.values()],
  // The privilege card and the first place each bring a sweep more.
  onCardBought: pushSweeps,
  onPlaceChange(player, type) {
    if (type === ERankType.CLIMB) pushSweeps(player);
  },
};
