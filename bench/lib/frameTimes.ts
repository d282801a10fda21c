import type { Page } from 'playwright-core';

/** The page sets a `performance.mark` of this name at the beginning of each frame. */
const FRAME_MARK = 'frame';
/** And these around the work of a server in the page. They may be nested. */
const SERVER_BEGINS = 'server begins';
const SERVER_ENDS = 'server ends';

interface TraceEvent {
  readonly name: string;
  /** The thread's processor time, in microseconds. */
  readonly tts: number;
}

/**
 * The milliseconds from each frame to the next during some work, in processor time of the page's thread: all that the
 * thread does between two frames counts, and other programs on the machine do not; nor does a server in the page.
 */
export async function frameTimes(page: Page, work: () => Promise<unknown>): Promise<number[]> {
  const browser = page.context().browser()!;
  await browser.startTracing(page, { categories: ['-*', 'blink.user_timing'] });
  await work();
  const { traceEvents } = JSON.parse(String(await browser.stopTracing())) as { traceEvents: TraceEvent[] };
  const marks = frameStarts(traceEvents);
  if (marks.length < 2 || marks.some(Number.isNaN)) throw new Error('The trace has no processor times of frames');
  return marks.slice(1).map((end, index) => end - marks[index]);
}

/** In milliseconds, on a clock that stands still while the server works. */
function frameStarts(events: readonly TraceEvent[]): number[] {
  const starts: number[] = [];
  let depth = 0;
  let serverTime = 0;
  for (const { name, tts } of events) {
    if (name === SERVER_BEGINS && depth++ === 0) serverTime -= tts;
    if (name === SERVER_ENDS && --depth === 0) serverTime += tts;
    if (name === FRAME_MARK) starts.push((tts - serverTime) / 1000);
  }
  return starts;
}
