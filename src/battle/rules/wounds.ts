import { WHOLE } from '#roles/rules/sums';

// Modes whose wounds last keep health as a share of 10000. Rounding never kills: whoever lives keeps at least 1.

export const FULL_HEALTH = WHOLE;
export const FULL_ANGER = 100;

/** What the bars of a hurt role show. */
export const gaugesOf = (hp: number, anger: number) => ({
  hp: { current: hp, max: FULL_HEALTH },
  anger: { current: anger, max: FULL_ANGER },
});

/** The hit points with which a fighter begins. */
export const hpOfShare = (share: number, fullHp: number): number =>
  share <= 0 ? 0 : Math.max(1, Math.floor((fullHp * Math.min(share, FULL_HEALTH)) / FULL_HEALTH));

/** What a mode keeps of the hit points that are left. */
export const shareOfHp = (hp: number, fullHp: number): number =>
  hp <= 0 ? 0 : Math.min(FULL_HEALTH, Math.max(1, Math.round((hp * FULL_HEALTH) / fullHp)));
