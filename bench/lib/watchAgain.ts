import type { BeginRecord } from '#battle/sim/BeginRecord';
import { setPace, showFight } from '#battleview/testing/showFight';
import { dal } from '#core/dal';
import { engine } from '#engine';
import { turn } from '#testing/turn';

export interface Watched {
  readonly seconds: number;
  readonly hasBoss: boolean;
}

/** Seconds. */
const [LOOK, FRAME] = [0.25, 1 / 30];

/** Shows a wave once more at ×1 and on auto, from the opening of its scene until the winners have cheered. */
export async function watchAgain(begin: BeginRecord): Promise<Watched> {
  let isOver = false;
  setPace(0, true);
  const { now } = engine.clock;
  showFight(begin);
  Object.assign(dal.battle.current!, { leaveWave: () => (isOver = true) });
  while (!isOver) await turn(LOOK, FRAME);
  const seconds = engine.clock.now - now;
  const hasBoss = [...(dal.battle.battleInfo?.allRoleMap.values() ?? [])].some(role => role.isBoss);
  dal.battle.closeBattle();
  await turn();
  return { seconds, hasBoss };
}
