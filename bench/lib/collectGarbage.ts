import type { Page } from 'playwright-core';

/** Collects the page's garbage, and returns the megabytes that its scripts still hold. */
export async function collectGarbage(page: Page): Promise<number> {
  const session = await page.context().newCDPSession(page);
  await session.send('HeapProfiler.collectGarbage');
  const { usedSize } = await session.send('Runtime.getHeapUsage');
  await session.detach();
  return usedSize / 2 ** 20;
}
