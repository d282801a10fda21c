import { BundleDefine } from '#core/assets/BundleDefine';
import { EWindowType } from '#enums';
import { fullWindow, popup, windowTable } from '#ui/kit/WindowTable';

export default windowTable(
  BundleDefine.BATTLE,
  {
    [EWindowType.BATTLE]: fullWindow(() => import('./scene/BattleWindow')),
    [EWindowType.BATTLE_BOSS_SHOW]: popup(() => import('./scene/BattleBossShowWindow')),
    [EWindowType.BATTLE_PAUSE]: popup(() => import('./pause/BattlePauseWindow')),
    [EWindowType.BATTLE_RESULT]: popup(() => import('./result/BattleResultWindow')),
    [EWindowType.BATTLE_DAMAGE_INFO]: popup(() => import('./result/statistics/BattleDamageInfoWindow')),
    [EWindowType.HONOR_HOUSE_FIGHT_RESULT]: popup(() => import('./result/versus/BattleHonorHouseWindow')),
  },
  () => import('./bundle'),
);
