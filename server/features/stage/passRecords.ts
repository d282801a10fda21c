import { BattleConfig } from '#battle/sim/BattleConfig';
import type { tpl } from '#config/schema';
import type { FightRecordEntry } from '#protocol/fight';
import { dropRecord, keep, type Outcome, type Verdict } from '#server/fights/index';
import { dayOf } from '#server/frame/days';
import type { Player } from '#server/frame/Player';
import { type InRealm, realmState } from '#server/frame/state';
import { cardOf } from '#server/people/cards';
import { winsOfComputerRun } from './madeUpWins';
import { starsOf } from './stars';

/** For each stage. */
const RECORDS_KEPT = 5;
/** Computer-run players fill the list up to so many. */
const RECORDS_WANTED = 3;

const passesAt = (realm: InRealm, stageId: number) =>
  realmState(`stagePasses/${stageId}`, () => ({ latest: [] as FightRecordEntry[], triedOn: 0 }))(realm);

/** By the team of the last wave. */
function entryOf(player: Player, outcome: Outcome, verdict: Verdict): FightRecordEntry {
  const team = outcome.waves.at(-1)!.planned.begin.rolelist.filter(({ posindex }) => BattleConfig.isSelfGrid(posindex));
  const power = team.reduce((sum, fighter) => sum + fighter.power, 0);
  return {
    recordId: keep(player.server, outcome, verdict),
    win: true,
    playerInfo: { ...cardOf(player), power },
    rolelist: team.map(({ roleId, level, quality, posindex: pos }) => ({ roleId, level, quality, pos, instanceId: 0 })),
    hurt: power,
  };
}

/** A computer-run player's way through a stage is fought when somebody first asks for it. */
function addMadeUpPasses(realm: InRealm, stage: tpl.StageDataTpl): void {
  const passes = passesAt(realm, stage.id());
  const today = dayOf(realm.server.now());
  if (passes.latest.length >= RECORDS_WANTED || passes.triedOn === today) return;
  passes.triedOn = today;
  const known = passes.latest.map(({ playerInfo }) => playerInfo?.playerId);
  for (const [player, outcome] of winsOfComputerRun(realm, stage, known)) {
    passes.latest.push(
      entryOf(player, outcome, { id: stage.id(), result: starsOf(realm.server.content, stage, outcome) }),
    );
    if (passes.latest.length === RECORDS_WANTED) return;
  }
}

/** The newest first. */
export function passRecords(realm: InRealm, stage: tpl.StageDataTpl): readonly FightRecordEntry[] {
  addMadeUpPasses(realm, stage);
  return passesAt(realm, stage.id()).latest;
}

/** Shows the realm how a player first passed a stage. */
export function recordPass(player: Player, outcome: Outcome, verdict: Verdict & { id: number }): void {
  if (!outcome.isFought) return;
  const { latest } = passesAt(player, verdict.id);
  latest.unshift(entryOf(player, outcome, verdict));
  for (const { recordId } of latest.splice(RECORDS_KEPT)) dropRecord(player.server, recordId);
}
