/** A size in MB, KB or bytes. */
export function ByteFormat(bytes: number, base = 1024): string {
  if (bytes > base ** 2) return `${(bytes / base ** 2).toFixed(2)}MB`;
  if (bytes > base) return `${(bytes / base).toFixed(2)}KB`;
  return `${bytes.toFixed(2)}byte`;
}
