/** An amount of bytes as screens show it. */
export interface BytesData {
  readonly bytesStr: string;
  readonly unitStr: string;
}

const units = [
  ['GB', 1024 ** 3],
  ['MB', 1024 ** 2],
  ['KB', 1024],
] as const;

/** Rounds up to two decimals. */
export function formatBytesData(bytes: number): BytesData {
  const [unitStr, size] = units.find(([, from]) => bytes >= from) ?? ['B', 1];
  return { bytesStr: String(Math.ceil((100 * bytes) / size) / 100), unitStr };
}
