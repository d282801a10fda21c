import { EWindowType } from '#enums';
import { fullWindow, popup, windowTable } from '#ui/kit/WindowTable';

export default windowTable('equipBoss', {
  [EWindowType.EQUIPBOSS_MAIN]: fullWindow(() => import('./main/EquipBossMainWindow')),
  [EWindowType.EQUIPBOSS_REWARD]: popup(() => import('./EquipBossPrizeListWindow')),
  [EWindowType.EQUIP_BOSS_CHALLENGE]: popup(() => import('./stage/EquipBossChallengeWindow')),
  [EWindowType.EQUIP_BOSS_RECOMMEND]: popup(() => import('./stage/EquipBossRecomendTeamWindow')),
  [EWindowType.EQUIP_BOSS_SWEEP]: popup(() => import('./sweep/EquipBossSweepWindow')),
});
