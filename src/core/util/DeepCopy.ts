/** A copy that shares nothing with the original: records keep their class, lists and maps their order. */
export function DeepCopy<T>(value: T): T {
  return copy(value) as T;
}

function copy(value: unknown): unknown {
  if (typeof value !== 'object' || value === null) return value;
  if (Array.isArray(value)) return value.map(copy);
  if (value instanceof Map) return new Map([...value].map(([key, one]) => [copy(key), copy(one)]));
  if (value instanceof Set) return new Set([...value].map(copy));
  if (value instanceof Date) return new Date(value);
  if (value instanceof Uint8Array) return value.slice();
  const result = Object.create(Object.getPrototypeOf(value));
  for (const [key, one] of Object.entries(value)) result[key] = copy(one);
  return result;
}
