import type { Page } from 'playwright-core';

/** The page sets a `performance.mark` of this name at the beginning of each frame. */
const FRAME_MARK = 'frame';

interface TraceEvent {
  readonly name: string;
  /** The thread's processor time, in microseconds. */
  readonly tts: number;
}

/**
 * The milliseconds from each frame to the next during some work, in processor time of the page's thread: all that the
 * thread does between two frames counts, and other programs on the machine do not.
 */
export async function frameTimes(page: Page, work: () => Promise<unknown>): Promise<number[]> {
  const browser = page.context().browser()!;
  await browser.startTracing(page, { categories: ['-*', 'blink.user_timing'] });
  await work();
  const { traceEvents } = JSON.parse(String(await browser.stopTracing())) as { traceEvents: TraceEvent[] };
  const marks = traceEvents.filter(({ name }) => name === FRAME_MARK).map(({ tts }) => tts / 1000);
  if (marks.length < 2 || marks.some(Number.isNaN)) throw new Error('The trace has no processor times of frames');
  return marks.slice(1).map((end, index) => end - marks[index]);
}
