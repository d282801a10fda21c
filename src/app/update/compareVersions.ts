const numbers = (version: string) => version.split('.').map(Number);

/** Negative when the remote version is newer. Of two versions that begin alike the longer remote one counts as newer. */
export function compareVersions(local: string, remote: string): number {
  const [own, other] = [numbers(local), numbers(remote)];
  for (const [index, number] of own.entries()) {
    const difference = number - (other[index] ?? 0);
    if (difference !== 0) return difference;
  }
  return other.length > own.length ? -1 : 0;
}
