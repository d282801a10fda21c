export function inTurn<T>(name: string, work: (hasWaited: boolean) => Promise<T>): Promise<T>;
