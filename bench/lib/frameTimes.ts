import type { Page } from 'playwright-core';

/** The page sets a `performance.mark` of this name at the beginning of each frame. */
const FRAME_MARK = 'frame';
/** The page sets these marks around the work of a server that runs in it. */
const SERVER_BEGINS = 'server begins';
const SERVER_ENDS = 'server ends';

/** Its times are microseconds: `tts` the thread's processor time, `ts` that of the clock on the wall. */
interface TraceEvent {
  readonly name: string;
  readonly tts: number;
  readonly ts: number;
}

/** Milliseconds from the beginning of a frame to that of the next. */
export interface FrameTime {
  /** Of the page's thread: all that it does counts, collecting garbage too, and what it waits for does not. */
  readonly processor: number;
  /** With all waiting: for the screen, and for other programs on the machine. */
  readonly wall: number;
}

/** The frames during some work, without the time of a server in the page. */
export async function frameTimes(page: Page, work: () => Promise<unknown>): Promise<FrameTime[]> {
  const browser = page.context().browser()!;
  await browser.startTracing(page, { categories: ['-*', 'blink.user_timing'] });
  await work();
  const { traceEvents } = JSON.parse(String(await browser.stopTracing())) as { traceEvents: TraceEvent[] };
  const processor = lengths(frameStarts(traceEvents, 'tts'));
  const wall = lengths(frameStarts(traceEvents, 'ts'));
  if (processor.length === 0 || processor.some(Number.isNaN))
    throw new Error('The trace has no processor times of frames');
  return processor.map((time, index) => ({ processor: time, wall: wall[index] }));
}

const lengths = (starts: readonly number[]) => starts.slice(1).map((end, index) => end - starts[index]);

/** In milliseconds, on a clock that stands still while the server works. */
function frameStarts(events: readonly TraceEvent[], clock: 'tts' | 'ts'): number[] {
  const starts: number[] = [];
  let serverTime = 0;
  for (const { name, [clock]: time } of events) {
    if (name === SERVER_BEGINS) serverTime -= time;
    if (name === SERVER_ENDS) serverTime += time;
    if (name === FRAME_MARK) starts.push((time - serverTime) / 1000);
  }
  return starts;
}
