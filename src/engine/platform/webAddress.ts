/** Only http and https: no address may run a script in the game's name, or start another program. */
export const isWebAddress = (url: string, base?: string): boolean =>
  URL.canParse(url, base) && /^https?:$/.test(new URL(url, base).protocol);
