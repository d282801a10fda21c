import type { BeginRecord } from '#battle/sim/BeginRecord';
import { dal } from '#core/dal';
import { EFightType } from '#enums';

/** Shows a made-up wave in the real scene, on the ground of a map. The server hears nothing of it. */
export function showFight(begin: BeginRecord, mapConfigId?: number): void {
  const fightType = EFightType.NODE;
  dal.battle.openBattle(
    fightType,
    setUp => {
      setUp.setBattleBgConfig();
      if (mapConfigId) setUp.setBattleBg(mapConfigId);
      setUp.maxSpeedIndex = 7;
      setUp.speedUnconditional = true;
    },
    true,
    true,
  );
  dal.battle.playLocalFight({ ...begin, fighttype: fightType });
}
