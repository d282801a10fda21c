/** A number from a text: the same for the same text, far apart for similar ones. */
export function hash(text: string): number {
  let value = 2166136261;
  for (let index = 0; index < text.length; index++) value = Math.imul(value ^ text.charCodeAt(index), 16777619);
  value = Math.imul(value ^ (value >>> 15), 2246822507);
  return (value ^ (value >>> 13)) >>> 0;
}

/** Numbers from 0 to 1 that follow from a seed, so that a picture always comes out the same. */
export function chances(seed: number): () => number {
  let state = seed >>> 0 || 1;
  return () => {
    state = (Math.imul(state, 1664525) + 1013904223) >>> 0;
    return state / 4294967296;
  };
}

export const pick = <T>(list: readonly T[], index: number): T => list.at(index % list.length)!;

/** The number that a name begins with, or one that follows from the whole name. */
export const numberOf = (name: string): number => {
  const digits = /^\d+/.exec(name);
  return digits ? Number(digits[0]) : hash(name) % 10_000;
};
