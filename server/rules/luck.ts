/** One of the entries, each as likely as its share of all weights. */
export function pickWeighted<T>(random: () => number, entries: readonly T[], weightOf: (entry: T) => number): T {
  let left = random() * entries.reduce((sum, entry) => sum + weightOf(entry), 0);
  for (const entry of entries) {
    left -= weightOf(entry);
    if (left < 0) return entry;
  }
  throw new Error(`None of ${entries.length} entries has a weight`);
}
