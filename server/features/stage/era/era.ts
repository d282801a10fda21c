import { EFormationType, EFunctionOpenId } from '#enums';
import { EraV2Service } from '#protocol/eraV2';
import type { Feature } from '#server/frame/Feature';
import { whileOpen } from '#server/rules/opening';
import { enemyWounds } from './eraFight';
import { carryOut, chooseBuff, chooseCompanion } from './events';
import { lentMember } from './party';
import { pushBuffOffer, pushRun, pushStages } from './push';
import { adventure, endRun, startRun, walkTo } from './run';

/** The first keeper's journey: small dungeons in which wounds last. */
export const era: Feature = {
  serve(player) {
    const service = player.service(EraV2Service);
    const pushAll = () => {
      pushStages(player);
      pushRun(player);
      pushBuffOffer(player);
    };
    service.on('GetEraStageMsgV2', () => pushStages(player)).on('GetEraRunStageMsgV2', () => pushRun(player));
    whileOpen(player, EFunctionOpenId.ERA, EraV2Service)
      .on('EraStartStageV2', ({ stageId }) => {
        startRun(player, stageId);
        pushAll();
      })
      .on('EraActiveEndV2', ({ stageId }) => {
        endRun(player, stageId);
        pushAll();
        service.EraActiveEndV2Result();
      })
      .on('EraUpdatePosV2', ({ x, y }) => walkTo(player, { x, y }))
      .on('GetEraNpcInfoMsgV2', ({ fightId }) => {
        const npcs = enemyWounds(player, fightId).map(({ health, anger }) => ({ hp: health, anger }));
        service.EraNpcInfoMsgV2({ npcs });
      })
      .on('UpdateEventV2', ({ objId, param }) => carryOut(player, objId, param))
      .on('EraDoSelectBuffV2', ({ buffId }) => chooseBuff(player, buffId))
      .on('EraDoSelectAssistRoleV2', ({ objId, roleId }) => chooseCompanion(player, objId, roleId));
    return pushAll;
  },

  lentRoles(player, type) {
    const npcIds = type === EFormationType.Era ? adventure(player).run?.lentNpcs : undefined;
    return npcIds?.map(npcId => lentMember(player, npcId)) ?? [];
  },
};
