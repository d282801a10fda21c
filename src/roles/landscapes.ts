import { ECampType } from '#enums';

/** Each camp has its own light. */
const landscapes: Partial<Record<ECampType, string>> = {
  [ECampType.WARRIOR]: 'bg/role_fire',
  [ECampType.ZEN]: 'bg/role_autumn',
  [ECampType.TAOISM]: 'bg/role_night',
  [ECampType.CONFUCIANIST]: 'bg/role_spring',
  [ECampType.FAIRY]: 'bg/role_spirit',
};

/** The picture that a role is seen in. */
export const landscapeOf = (camp = ECampType.NONE): string => landscapes[camp] ?? 'bg/role_dawn';
