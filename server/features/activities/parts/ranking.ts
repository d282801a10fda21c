import { elements } from '#config/elements';
import { SYSTEM_SENDER } from '#features/social/mail/rules';
import { type Letter, sendMail } from '#server/features/social/mail';
import type { Player } from '#server/frame/Player';
import { type InRealm, playerState } from '#server/frame/state';
import { toThings } from '#server/owned/things';
import { isComputerRunId } from '#server/people/ids';
import type { Run } from '../runs';

/** They wait for the player: a letter dated at the run's end could expire before anybody had seen it. */
const owedLetters = playerState('activity/rankMail', (): Letter[] => []);

export function deliverRankMail(player: Player): void {
  for (const letter of owedLetters(player).splice(0)) sendMail(player, letter);
}

/** Writes each place a letter with its tier, and empties the list for the next run. */
export function settleRanking(home: InRealm, { id: runId, kind: { ranking, type } }: Run): void {
  // Where no person stands in the list, nobody gets a letter.
  if (!ranking || ranking.list.fedScores(home).length === 0) return;
  const { server } = home;
  const tiers = server.content.wishRankTpl.getAllListTpl(ranking.tiersOf ?? runId);
  for (const [index, { id, value }] of ranking.list.scores(home).entries()) {
    const place = index + 1;
    const tier = tiers.find(row => place <= row.endRank() && value >= row.limitScore());
    const player = isComputerRunId(id) ? undefined : server.player(id);
    if (!tier || !player) continue;
    owedLetters(player).push({
      name: SYSTEM_SENDER,
      title: `activity.rankMail.${type}`,
      contect: 'activity.rankMail.body',
      params: [String(place)],
      items: toThings(elements(tier, 'rewards')),
    });
  }
  ranking.list.empty(home);
}
