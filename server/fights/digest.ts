const FNV_OFFSET = 0x811c9dc5;
const FNV_PRIME = 0x01000193;

/** A number from 0 to 2³¹ − 1 that is the same for the same JSON, and hardly ever for another. */
export function digest(value: unknown): number {
  const text = JSON.stringify(value);
  let hash = FNV_OFFSET;
  for (let i = 0; i < text.length; i++) hash = Math.imul(hash ^ text.charCodeAt(i), FNV_PRIME);
  return hash >>> 1;
}
