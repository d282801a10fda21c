import { elements } from '#config/elements';
import { SYSTEM_SENDER } from '#features/social/mail/rules';
import { oweLetter } from '#server/features/social/mail';
import type { InRealm } from '#server/frame/state';
import { toThings } from '#server/owned/things';
import { isComputerRunId } from '#server/people/ids';
import type { Run } from '../runs';

/** Writes each place a letter with its tier, and empties the list for the next run. */
export function settleRanking(home: InRealm, { id: runId, kind: { ranking, type } }: Run): void {
  // Where no person stands in the list, nobody gets a letter.
  if (!ranking || ranking.list.fedScores(home).length === 0) return;
  const { server } = home;
  const tiers = server.content.wishRankTpl.getAllListTpl(ranking.tiersOf ?? runId);
  const scores = server.calendar.justBefore(() => ranking.list.scores(home));
  for (const [index, { id, value }] of scores.entries()) {
    const place = index + 1;
    const tier = tiers.find(row => place <= row.endRank() && value >= row.limitScore());
    const player = isComputerRunId(id) ? undefined : server.player(id);
    if (!tier || !player) continue;
    oweLetter(player, {
      name: SYSTEM_SENDER,
      title: `activity.rankMail.${type}`,
      contect: 'activity.rankMail.body',
      params: [String(place)],
      items: toThings(elements(tier, 'rewards')),
    });
  }
  ranking.list.empty(home);
}
