import type { Clock } from '#server/frame/GameServer';

interface RunningClock extends Clock {
  /** Sets the clock to another time, without running through what lies between. */
  leapTo(time: number): void;
}

/** A clock that begins at a known time and runs on. The calendar needs that, since it works in slices of time. */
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
