import type { tpl } from '#config/schema';
import type { FightRecordEntry } from '#protocol/fight';
import { type Pass, PassBook } from '#server/fights/PassBook';
import type { InRealm } from '#server/frame/state';
import { winsOfComputerRun } from './madeUpWins';
import { starsOf } from './stars';

export const stagePasses = new PassBook('stagePasses');

/** A computer-run player's way through a stage is fought when somebody first asks for it. */
function* madeUpPasses(realm: InRealm, stage: tpl.StageDataTpl, except: readonly unknown[]): Iterable<Pass> {
  for (const [player, outcome] of winsOfComputerRun(realm, stage, except)) {
    yield [player, outcome, { id: stage.id(), result: starsOf(realm.server.content, stage, outcome) }];
  }
}

/** The newest first. */
export const passRecords = (realm: InRealm, stage: tpl.StageDataTpl): readonly FightRecordEntry[] =>
  stagePasses.list(realm, stage.id(), except => madeUpPasses(realm, stage, except));
