import { EWindowType } from '#enums';
import { fullWindow, popup, windowTable } from '#ui/kit/WindowTable';

export default windowTable('demonBoss', {
  [EWindowType.DEMON_BOSS]: fullWindow(() => import('./DemonBossMainWindow')),
  [EWindowType.DEMON_BOSS_RANK]: popup(() => import('./DemonBossRankInfoWindow')),
  [EWindowType.DEMON_BOSS_HURTREWARD]: popup(() => import('../damage/DemonBossHarmPrizeWindow')),
  [EWindowType.DEMON_BOSS_RECORD]: popup(() => import('../damage/DemonBossRecordWindow')),
});
