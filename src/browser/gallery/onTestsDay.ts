import type { BrowserPlatform } from '#engine/platform/browser/BrowserPlatform';
import { MemoryPlatform } from '#engine/platform/memory/MemoryPlatform';

/** Lets the clock run from the moment at which tests begin: exhibits of seasons count on its weekday and hour. */
export function onTestsDay(platform: BrowserPlatform): BrowserPlatform {
  const ahead = Date.now() - new MemoryPlatform().time;
  return Object.assign(platform, { now: () => Date.now() - ahead });
}
