import { PLATFORM_TEAMS } from '#battle/rules/teams';
import { Trigger } from '#content/ids';
import { EFunctionOpenId, ErrorCode, TaskEnum } from '#enums';
import { currentLayer, type NodePlace } from '#features/towers/xuanYuan/rules';
import { XuanYuanService } from '#protocol/xuanYuan';
import { at } from '#server/calendar/moments';
import { abandonFight } from '#server/fights';
import type { Feature } from '#server/frame/Feature';
import type { Player } from '#server/frame/Player';
import { allow } from '#server/frame/Refusal';
import { isOpen, whileOpen } from '#server/rules/opening';
import { missionList } from '#server/tasks/rows';
import { leaveLineUps } from '../../roles/lineUps';
import { takeBuff } from '../run';
import { beginAscent, chapterRow, enterNextChapter, isClimbed, mailBox, npcIdOf, openBox } from './chapters';
import { buyGoods, recallWinners, takeSupporter, triggerNode } from './nodes';
import { drinkPotion } from './party';
import { partyOf, pushNodeContent, pushParty, pushPlatform } from './push';
import { ascent, newAscent, placeOfOffer, rounds } from './state';

function endRound(player: Player): void {
  mailBox(player);
  const { layers } = ascent(player);
  // While the supporters among them are still known.
  for (const { layer } of layers.slice(currentLayer(layers))) recallWinners(player, layer);
  for (const { instanceId } of ascent(player).supporters) leaveLineUps(player, instanceId);
  Object.assign(ascent(player), newAscent());
}

function showPlatform(player: Player): void {
  if (isOpen(player, EFunctionOpenId.XUAN_YUAN)) beginAscent(player);
  pushParty(player);
  pushPlatform(player);
}

function offerAt(player: Player, { layer, pos }: NodePlace): readonly number[] {
  const place = placeOfOffer(player);
  return place.layer === layer && place.pos === pos ? ascent(player).run.offer : [];
}

/** Three chapters of ten layers, drawn anew every two days. */
export const xuanYuan: Feature = {
  serve(player) {
    const service = player.service(XuanYuanService);
    service
      .on('GetXuanYuanRequest', () => showPlatform(player))
      .on('GetXuanYuanRolePackRequest', () => service.GetXuanYuanRolePackResponse(partyOf(player)))
      .on('GetXuanYuanBuffPackRequest', () =>
        service.GetXuanYuanBuffPackResponse({ buffIds: ascent(player).run.buffIds }),
      )
      .on('GetXuanYuanBuffsRequest', place => service.GetXuanYuanBuffsResponse({ buffIds: offerAt(player, place) }))
      .on('GetXuanYuanEventRequest', place => pushNodeContent(player, place));

    whileOpen(player, EFunctionOpenId.XUAN_YUAN, XuanYuanService)
      .on('TriggerXuanYuanEventRequest', ({ skip, ...place }) => {
        triggerNode(player, place, skip);
        service.TriggerXuanYuanEventResponse();
      })
      .on('SelectXuanYuanBuffRequest', ({ buffId, ...place }) => {
        allow(offerAt(player, place).length > 0, ErrorCode.ERROR_PARAMETER);
        takeBuff(ascent(player).run, buffId);
        service.SelectXuanYuanBuffResponse();
        pushPlatform(player);
      })
      .on('SelectXuanYuanNpcRequest', ({ instanceId, ...place }) => {
        takeSupporter(player, place, instanceId);
        service.SelectXuanYuanNpcResponse();
        showPlatform(player);
      })
      .on('BuyXuanYuanGoodsRequest', ({ goodsId, ...place }) => {
        buyGoods(player, place, goodsId);
        pushNodeContent(player, place);
      })
      .on('UseXuanYuanRecoverGoodsRequest', () => {
        abandonFight(player);
        drinkPotion(player);
        pushParty(player);
        service.UseXuanYuanRecoverGoodsResponse();
      })
      .on('ReceiveXuanYuanRewardRequest', () => {
        openBox(player);
        service.ReceiveXuanYuanRewardResponse();
        pushPlatform(player);
      })
      .on('XuanYuanBossPreview', ({ chapter, difficulty }) => {
        const npcId = npcIdOf(chapterRow(player, chapter, difficulty));
        service.XuanYuanBossPreviewResp({ npcId, chapter, difficalty: difficulty });
      })
      .on('EnterXuanYuanNextRequest', ({ difficulty }) => {
        enterNextChapter(player, difficulty);
        pushPlatform(player);
      });

    return () => {
      if (isOpen(player, EFunctionOpenId.XUAN_YUAN)) showPlatform(player);
    };
  },
  lentRoles: (player, type) => (PLATFORM_TEAMS.flat().includes(type) ? ascent(player).supporters : []),
  playerMoments: () => [at(rounds.ends, endRound)],
  isUsedUp: (player, trigger) => trigger === Trigger.XUANYUAN_NODES && isClimbed(player),
  taskLists: [missionList(TaskEnum.XUANYUAN, { functionId: EFunctionOpenId.XUAN_YUAN })],
};
