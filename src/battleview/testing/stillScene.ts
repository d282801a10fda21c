import type { BeginRecord } from '#battle/sim/BeginRecord';
import { until } from '#testing/until';
import type { BattleWindow } from '../scene/BattleWindow';
import { showStill } from './showFight';

/** The fighters stand on the field, and nothing happens by itself. */
export async function stillScene(begin: BeginRecord): Promise<BattleWindow> {
  const scenes: BattleWindow[] = [];
  showStill(begin, scene => scenes.push(scene));
  await until(() => scenes.length > 0);
  return scenes[0];
}
