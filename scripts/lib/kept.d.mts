export declare class Kept {
  /** Paths count from the project's root. */
  constructor(mark: string, sources: readonly string[]);
  get isStale(): boolean;
  renew(make: () => Promise<boolean>): Promise<boolean>;
}
