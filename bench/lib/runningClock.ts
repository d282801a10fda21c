import type { Clock } from '#server/frame/GameServer';

interface RunningClock extends Clock {
  /** What lies between never happens. */
  leapTo(time: number): void;
}

/** It runs, as the calendar's slices need, but from a known time. */
export function runningClock(begin: number): RunningClock {
  let start = begin - performance.now();
  return {
    now: () => Math.round(start + performance.now()),
    after: (time, call) => void setTimeout(call, time),
    leapTo(time) {
      start = time - performance.now();
    },
  };
}
