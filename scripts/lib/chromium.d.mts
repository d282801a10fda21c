/** The path of a Chromium: from the setting CHROMIUM_PATH, from the path, or freshly installed. */
export function ensureChromium(): Promise<string>;
