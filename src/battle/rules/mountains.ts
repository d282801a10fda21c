import { ECampType, EClimbType, EFormationType } from '#enums';

/** Each mountain has a line-up of its own, and all but the first take one camp only. */
export const mountains: { readonly [Type in EClimbType]: readonly [EFormationType, ECampType] } = {
  [EClimbType.None]: [EFormationType.MAIN, ECampType.NONE],
  [EClimbType.BUZHOU]: [EFormationType.CLIMB_BUZHOU, ECampType.NONE],
  [EClimbType.WARRIOR]: [EFormationType.CLIMB_WARRIOR, ECampType.WARRIOR],
  [EClimbType.ZEN]: [EFormationType.CLIMB_ZEN, ECampType.ZEN],
  [EClimbType.TAOISM]: [EFormationType.CLIMB_TAOISM, ECampType.TAOISM],
  [EClimbType.CONFUCIANIST]: [EFormationType.CLIMB_CONFUCIANIST, ECampType.CONFUCIANIST],
};
