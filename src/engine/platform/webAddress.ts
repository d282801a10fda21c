/** Only http and https: no address may run a script in the game's name, or start another program. */
export function isWebAddress(url: string, base?: string): boolean {
  try {
    return /^https?:$/.test(new URL(url, base).protocol);
  } catch {
    return false;
  }
}
