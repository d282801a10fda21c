import { EFunctionOpenId, TaskEnum } from '#enums';
import { EquipBossService } from '#protocol/equipBoss';
import type { Feature } from '#server/frame/Feature';
import { mayOpen, whileOpen } from '#server/rules/opening';
import { missionList } from '#server/tasks/rows';
import { pushGroups } from './groups';
import { recordsOf } from './records';
import { challenge, stageRow, sweep } from './stages';

/** Ladders of bosses that drop gear. */
export const equipBoss: Feature = {
  serve(player) {
    const service = player.service(EquipBossService);
    service
      .on('GetEquipBossReq', () => pushGroups(player))
      .on('EquipBossRankReq', ({ id }) =>
        service.EquipBossRankRes({ id, records: recordsOf(player, stageRow(player, id)) }),
      );

    whileOpen(player, EFunctionOpenId.EQUIP_BOSS, EquipBossService)
      .on('ChallengeEquipBossReq', ({ id, skip }) => challenge(player, stageRow(player, id), skip))
      .on('EquipBossSweepReq', ({ id, num }) => {
        const reward = sweep(player, stageRow(player, id), num).map(itemlist => ({ itemlist }));
        service.EquipBossSweepRes({ reward });
      });

    return () => pushGroups(player);
  },
  // Each page is a function of its own.
  onDeed(player, trigger) {
    if (player.isHere && mayOpen(trigger)) pushGroups(player);
  },
  taskLists: [missionList(TaskEnum.EQUIP_BOSS, { functionId: EFunctionOpenId.EQUIP_BOSS })],
};
