import { ErrorCode } from '#enums';
import { allow } from '#server/frame/Refusal';

interface Twin {
  readonly instanceId: number;
  readonly level: number;
}

/** What an awakening spends: the spare that was picked, or for 0 the one of the lowest level. */
export function pickTwin<T extends Twin>(spares: readonly T[], pickedId: number): T {
  const twin = spares.toSorted((a, b) => a.level - b.level).find(one => pickedId === 0 || one.instanceId === pickedId);
  allow(twin !== undefined, pickedId === 0 ? ErrorCode.ITEM_NOT_ENOUGH : ErrorCode.ERROR_PARAMETER);
  return twin;
}
