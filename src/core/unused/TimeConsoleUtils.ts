/*
 * Keeps the moments of the steps logged under each type, separately for each running engine, and
 * prints the time since the previous step and since the first.
 */
import { engine } from '#engine';
import { onePerEngine } from '../util/onePer';

const timesByType = onePerEngine(() => new Map<string, number[]>());

/** Logs how long the steps of something take. */
export const TimeConsoleUtils = {
  timeLog({ isInit = false, type = '', des = '' } = {}): void {
    const now = engine.platform.now();
    // An empty list makes this call the first step, from which later totals count.
    const times = isInit ? [] : (timesByType().get(type) ?? []);
    timesByType().set(type, [...times, now]);
    if (times.length === 0) {
      console.log(`==延迟时间===========: ${type}\n${des}`);
      return;
    }
    const [sinceLast, sinceFirst] = [now - times.at(-1)!, now - times[0]];
    console.log(`==延迟时间===: ${type}\n当前延迟: ${sinceLast}ms\n总延迟: ${sinceFirst}ms\n${des}`);
  },
};
