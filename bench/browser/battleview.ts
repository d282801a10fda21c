import { BattleConfig } from '#battle/sim/BattleConfig';
import { EBattleActionType } from '#battle/sim/BattleInterface';
import type { BattleWindow } from '#battleview/scene/BattleWindow';
import { actionOf, buffed, GRIDS, hurt, parade } from '#battleview/testing/madeUp';
import { setPace, showStill } from '#battleview/testing/showFight';
import { settle } from '#browser/gallery/turn';
import { Buff } from '#content/battle/buffs';
import { openGame } from './openGame';

/** Six on each side whose main skills have large effects. */
const ROLES = [1004, 1007, 1008, 1018, 1023, 1025, 1027, 1033, 1036, 1037, 1038, 1040];
const BUFFS = [Buff.BURN, Buff.FORCE_SHIELD, Buff.FORCE_UP];

export interface Work {
  readonly mean: number;
  readonly worst: number;
}

/** The main thread's milliseconds for a frame, while everybody in turn strikes all enemies with a skill not yet seen. */
export async function barrage(): Promise<Work> {
  const draw = await openGame();
  async function framesUntil(begin: (done: () => void) => void): Promise<number[]> {
    const times: number[] = [];
    let isDone = false;
    begin(() => (isDone = true));
    while (!isDone) {
      await settle();
      times.push(draw());
    }
    return times;
  }

  let scene!: BattleWindow;
  setPace(BattleConfig.BattleSpeeds.length - 1, true);
  await framesUntil(done =>
    showStill(parade(ROLES), entered => {
      scene = entered;
      done();
    }),
  );
  const buffs = actionOf(GRIDS.flatMap(grid => BUFFS.map(id => buffed(grid, id, 50_000))));
  const skills = scene.battleRolePanel.getRoleItemList().map(({ grid, roleInfo }) => {
    const enemies = roleInfo.isSelf ? BattleConfig.EmeryRoleGridList : BattleConfig.SelfRoleGridList;
    const results = enemies.map(enemy => hurt(enemy, 31_415 + enemy, { isCrit: enemy % 2 === 0 }));
    return actionOf(results, roleInfo.angerSkill.skillId, grid);
  });
  const times = await framesUntil(done => {
    scene.player.onActions([buffs, ...skills], EBattleActionType.NORMAL);
    scene.player.whenCaughtUp(done);
  });
  return { mean: times.reduce((sum, time) => sum + time) / times.length, worst: Math.max(...times) };
}
