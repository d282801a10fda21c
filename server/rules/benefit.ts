import { type PrivilegeAmount, sumBenefits } from '#core/opening/sumBenefits';
import type { EnumVipBenefitCode } from '#enums';
import type { Player } from '../frame/Player';

/** A benefit added up over all features that grant it, as the client's `PrivilegeInfo` shows it. */
export function benefit(player: Player, code: EnumVipBenefitCode): PrivilegeAmount {
  return sumBenefits(player.server.features.flatMap(feature => [...(feature.benefits?.(player, code) ?? [])]));
}
