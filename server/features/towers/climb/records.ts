import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import { EClimbType, EFightType } from '#enums';
import type { ClimbRecordInfo } from '#protocol/climb';
import type { Draft } from '#protocol/wire';
import { fightOut, npcs } from '#server/fights';
import { type Pass, PassBook } from '#server/fights/PassBook';
import type { InRealm } from '#server/frame/state';
import { teamsOfComputerRun } from '#server/people/sides';
import { layerLists } from './ranks';

/** Maximum number of computer-run players who try a layer before it is left for another day. */
const MOST_TRIES = 6;

export const climbPasses = new PassBook('climbPasses');

/** Real wins of those who stand just above the layer. Their teams mix the camps, so only the main mountain has any. */
function* madeUpPasses(realm: InRealm, row: tpl.ClimbTpl, except: readonly unknown[]): Iterable<Pass> {
  if (row.type() !== EClimbType.BUZHOU) return;
  const { server } = realm;
  const passers = layerLists.get(row.type())!.rules.madeUpScores!(realm)
    .filter(({ id, value }) => value >= row.layer() && !except.includes(id))
    .sort((a, b) => a.value - b.value)
    .slice(0, MOST_TRIES);
  const enemy = npcs(server.content, elements(row, 'npc'));
  for (const player of passers.flatMap(({ id }) => server.player(id) ?? [])) {
    const outcome = fightOut(server, EFightType.CLIMB, [{ own: teamsOfComputerRun(player)[0], enemy }]);
    if (outcome.isWin) yield [player, outcome, { id: row.id() }];
  }
}

export const recordsOf = (realm: InRealm, row: tpl.ClimbTpl): Draft<ClimbRecordInfo>[] =>
  climbPasses
    .list(realm, row.id(), except => madeUpPasses(realm, row, except))
    .map(({ playerInfo, rolelist, recordId }) => ({ ...playerInfo, roles: rolelist, recordId }));
