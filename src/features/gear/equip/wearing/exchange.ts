import { dal } from '#core/dal';
import { type RoleEquipInfo, type RoleInfo, toSums } from '#roles/records';
import { pieceAttributes, suitRows, wornAttributes } from '#roles/rules/equipment';
import { powerOf } from '#roles/rules/power';
import { type Amount, type Sums, sumOf } from '#roles/rules/sums';

export interface Exchange {
  /** Of the role's power. */
  readonly gain: number;
  /** Where the role gets weaker only because its suit breaks: the hardening that the new piece lacks for it. */
  readonly suitLevel: number | undefined;
}

const less = (sums: Sums): Amount[] => Array.from(sums, ([id, value]) => [id, -value]);

/** How a role changes when one piece replaces another. The pieces alone do not tell, since suits count as well. */
export function exchangeOf(role: RoleInfo, worn: RoleEquipInfo, chosen: RoleEquipInfo): Exchange {
  const { roleEquip, tploader } = dal;
  const outfit = roleEquip.getRoleAllEquip(role.instanceId);
  const gainBy = (before: Sums, after: Sums) =>
    powerOf(tploader, sumOf(toSums(role.allAttribute), less(before), after)) - role.power;

  const gain = gainBy(
    wornAttributes(tploader, outfit),
    wornAttributes(
      tploader,
      outfit.map(piece => (piece === worn ? chosen : piece)),
    ),
  );
  const isWorse = gainBy(pieceAttributes(tploader, worn), pieceAttributes(tploader, chosen)) < 0;
  const [suit] = suitRows(tploader, outfit);
  return { gain, suitLevel: gain < 0 && !isWorse ? suit?.enhanceLevel() : undefined };
}
