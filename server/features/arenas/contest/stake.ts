const STAKE = { least: 10, even: 20, most: 30 };
/** Points of a lead that raise the stake by one. */
const LEAD_A_POINT = 20;

/** What the loser of a duel pays the winner, by their points: more from one who has more. */
export function stakeBetween(winnerPoints: number, loserPoints: number): number {
  const stake = STAKE.even + Math.round((loserPoints - winnerPoints) / LEAD_A_POINT);
  return Math.min(Math.max(stake, STAKE.least), STAKE.most);
}
