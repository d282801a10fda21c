import { EFunctionOpenId } from '#enums';
import { RecruitService } from '#protocol/recruit';
import type { Feature } from '#server/frame/Feature';
import { whileOpen } from '#server/rules/opening';
import { chooseWishCard } from './activityDraws';
import { claimBox, pushBoxes } from './boxes';
import { pushCounters } from './counters';
import { draw } from './draw';
import { changeCamp, exchangeTickets, hall, pushRows, takeOffer } from './hall';
import { changeWishes, chooseBlessing, receiveBlessing, wishesAndBlessing } from './wishes';

/** The summon hall, and the draws of activities. */
export const recruit: Feature = {
  serve(player) {
    const service = player.service(RecruitService);
    const pushCamp = () => service.GetRecruitCampMsg({ camp: hall(player).camp });
    service.on('GetRecruitCampRequest', pushCamp);
    service.on('RecruitRoleRequest', ({ recruitId, actId }) => draw(player, recruitId, actId));
    service.on('RecruitWishActSelectReq', ({ cardId }) => chooseWishCard(player, cardId));
    service.on('SettingDecomposeRequest', ({ decompose }) => {
      hall(player).decompose = decompose;
      service.SettingDecomposeResponse({ decompose });
    });

    const inHall = whileOpen(player, EFunctionOpenId.RECRUIT, RecruitService);
    inHall.on('ChangeRecruitCampRequest', ({ camp }) => changeCamp(player, camp));
    inHall.on('BuyRecruitHalfRequest', () => takeOffer(player));
    inHall.on('ExchangeRecruitItemRequest', ({ recruitId }) => exchangeTickets(player, recruitId));
    inHall.on('RecruitAchievemntRequest', ({ id }) => claimBox(player, id));
    inHall.on('ChangeRecruitWithListRequest', ({ roleIds }) => {
      changeWishes(player, roleIds);
      service.ChangeRecruitWithListResponse(wishesAndBlessing(player));
    });
    inHall.on('ChangeRecruitBlessingRequest', ({ tier, roleId }) => {
      chooseBlessing(player, tier, roleId);
      service.ChangeRecruitBlessingResponse(wishesAndBlessing(player));
    });
    inHall.on('ReceiveRecruitBlessingRequest', ({ roleId }) => {
      receiveBlessing(player, roleId);
      service.ReceiveRecruitBlessingResponse(wishesAndBlessing(player));
    });

    // Camp and wishes come first: open screens are drawn anew with what follows them.
    return () => {
      const rows = player.server.content.recruitTpl.getAllConfigs();
      pushCamp();
      service.GetRecruitWishBlessingMsg(wishesAndBlessing(player));
      pushRows(player, rows);
      pushCounters(player, rows);
      pushBoxes(player);
    };
  },
};
