/** JSON texts by key; null for what was deleted. */
export type Changes = ReadonlyMap<string, string | null>;

/** JSON texts by key. Keys are paths: `player/7/mail` is below `player/7`. */
export interface Texts {
  read(key: string): string | undefined;
  keysBelow(path: string): string[];
  /** The keys of the texts in which `part` occurs. Looks through all of them, so it is slow. */
  keysHolding(part: string): string[];
}

/** Where a store keeps its texts. */
export interface Storage extends Texts {
  /** All or none; they are kept when it returns. */
  write(changes: Changes): void;
}

export const isBelow = (key: string, path: string): boolean => key.startsWith(`${path}/`);
