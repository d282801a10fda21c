import { ECampType, EClimbType, EFormationType } from '#enums';

/** Each mountain has a line-up of its own, and all but the first take one camp only. */
export const mountains: { readonly [Type in EClimbType]: readonly [EFormationType, ECampType] } = {
  [EClimbType.None]: [EFormationType.type_0, ECampType.NONE],
  [EClimbType.BUZHOU]: [EFormationType.Climb0, ECampType.NONE],
  [EClimbType.WARRIOR]: [EFormationType.Climb1, ECampType.WARRIOR],
  [EClimbType.ZEN]: [EFormationType.Climb2, ECampType.ZEN],
  [EClimbType.TAOISM]: [EFormationType.Climb3, ECampType.TAOISM],
  [EClimbType.CONFUCIANIST]: [EFormationType.Climb4, ECampType.CONFUCIANIST],
};
