import type { ESkillEffectType } from '#enums';

export interface EffectDisplayInfo {
  /** The label of an effect kind; 0 for none. */
  readonly effectDisplayId: number;
  /** The label stands on the caster, not on the targets. */
  readonly isAttackRoleItem: boolean;
}

const beforeDamage = Array.from({ length: 13 }, (_, i) => 1001 + i);

/** The kinds that share a label. The label has the number of the first. */
const onTargets = [
  [401, 402, 403, 404, 410, 412],
  [405, 406, 407, 408, 409, 411, 413, 901],
  [501, 504],
  [502],
  [503],
  [601],
  [801],
  [1102],
  [1301],
];
const onCaster = [[701, 704], [702, 703], beforeDamage, [1101], [1302]];

export const BattleEffectDisplayUtils = {
  getBattleEffectDisplayInfo(effectType: ESkillEffectType): EffectDisplayInfo {
    const kinds = [...onTargets, ...onCaster].find(kinds => kinds.includes(effectType)) ?? [0];
    return { effectDisplayId: kinds[0], isAttackRoleItem: onCaster.includes(kinds) };
  },
};
