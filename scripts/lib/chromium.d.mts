import type { Browser } from 'playwright-core';

/** The path of a Chromium: from the setting CHROMIUM_PATH, from the path, or freshly installed. */
export function ensureChromium(): Promise<string>;
/** Starts a Chromium without a window. */
export function launchChromium(flags?: readonly string[]): Promise<Browser>;
