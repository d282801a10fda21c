import { BattleConfig } from '#battle/sim/BattleConfig';
import type { BeginRecord } from '#battle/sim/BeginRecord';
import { dal } from '#core/dal';
import { engine } from '#engine';
import { EFightType, EWindowType } from '#enums';
import { WindowKit } from '#ui/kit/WindowKit';
import type { BattleWindow } from '../scene/BattleWindow';

export const TOP_SPEED = BattleConfig.BattleSpeeds.length - 1;

export const openScene = (): BattleWindow | undefined => WindowKit.instance.getWindow(EWindowType.BATTLE);

/** For this run only: the server is not told. */
export function setPace(speedIndex: number, isAuto: boolean): void {
  Object.assign(dal.general, { speedIndex, isAuto });
}

/** Shows a made-up wave in the real scene, on the ground of a map. The server hears nothing of it. */
export function showFight(begin: BeginRecord, mapConfigId?: number): void {
  const fightType = EFightType.NODE;
  dal.battle.openBattle(
    fightType,
    setUp => {
      setUp.setBattleBgConfig();
      if (mapConfigId) setUp.setBattleBg(mapConfigId);
      setUp.maxSpeedIndex = TOP_SPEED;
      setUp.speedUnconditional = true;
    },
    true,
    true,
  );
  dal.battle.playLocalFight({ ...begin, fighttype: fightType });
}

/** Lets the fighters enter and the fight open, stops the simulation and hands the scene over. */
export function showStill(begin: BeginRecord, then: (scene: BattleWindow) => void): void {
  showFight(begin);
  dal.battle.battleLogicEvents.attrUpEvent.once(() => {
    dal.battle.current?.waves.running?.stop();
    // The scene is notified of the opening only after this listener.
    engine.inNextFrame(() => openScene()?.player.whenCaughtUp(() => then(openScene()!)));
  });
}
