import type { Browser } from 'playwright-core';

/** The path of a Chromium: the one in the setting CHROMIUM_PATH, or an installed one. Installs it if there is none. */
export function ensureChromium(): Promise<string>;
/** Starts a Chromium without a window. */
export function launchChromium(flags?: readonly string[]): Promise<Browser>;
