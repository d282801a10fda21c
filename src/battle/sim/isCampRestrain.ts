import { ECampType } from '#enums';

/** The four ordinary camps restrain each other in a ring, the two high ones one another. */
const restrained: Partial<Record<ECampType, ECampType>> = {
  [ECampType.WARRIOR]: ECampType.ZEN,
  [ECampType.ZEN]: ECampType.TAOISM,
  [ECampType.TAOISM]: ECampType.CONFUCIANIST,
  [ECampType.CONFUCIANIST]: ECampType.WARRIOR,
  [ECampType.FAIRY]: ECampType.EMPEROR,
  [ECampType.EMPEROR]: ECampType.FAIRY,
};

export const isCampRestrain = (attacker: ECampType, target: ECampType): boolean =>
  attacker !== ECampType.NONE && restrained[attacker] === target;
