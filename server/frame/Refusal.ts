import { ErrorCode } from '#enums';

/** Ends a request: the player is told the code, and whatever the request had changed is undone. */
export class Refusal extends Error {
  override readonly name = 'Refusal';

  constructor(readonly code: ErrorCode) {
    super(`refused with ${code}`);
  }
}

export function refuse(code: ErrorCode): never {
  throw new Refusal(code);
}

/** Goes on only if the request is fair: `allow(number > 0, ErrorCode.ERROR_PARAMETER)`. */
export function allow(isFair: boolean, code: ErrorCode): asserts isFair {
  if (!isFair) refuse(code);
}

/** For lists of ids: one at least, and none twice. */
export const allowEachOnce = (ids: readonly number[]): void =>
  allow(ids.length > 0 && new Set(ids).size === ids.length, ErrorCode.ERROR_PARAMETER);
