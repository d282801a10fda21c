/** Names of what a regular taps although it is neither gold nor dotted. */
export const knownWays: ReadonlySet<string> = new Set<string>([]);
