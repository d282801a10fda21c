import { BattleConfig } from '#battle/sim/BattleConfig';
import type { FightRecordEntry } from '#protocol/fight';
import { dropRecord, keep, type Outcome, type Verdict } from '#server/fights/index';
import type { Player } from '#server/frame/Player';
import { type InRealm, realmState } from '#server/frame/state';
import { frameInUse, record } from '#server/owned/record';

/** For each stage. */
const RECORDS_KEPT = 5;

const passesAt = (realm: InRealm, stageId: number) =>
  realmState(`stagePasses/${stageId}`, () => ({ latest: [] as FightRecordEntry[] }))(realm);

/** The newest first. */
export const passRecords = (realm: InRealm, stageId: number): readonly FightRecordEntry[] =>
  passesAt(realm, stageId).latest;

/** Shows the realm how a player first passed a stage: by the team of its last wave. */
export function recordPass(player: Player, outcome: Outcome, verdict: Verdict & { id: number }): void {
  if (!outcome.isFought) return;
  const { name, level, useIcon } = record(player);
  const team = outcome.waves.at(-1)!.planned.begin.rolelist.filter(({ posindex }) => BattleConfig.isSelfGrid(posindex));
  const power = team.reduce((sum, fighter) => sum + fighter.power, 0);
  const { latest } = passesAt(player, verdict.id);
  latest.unshift({
    recordId: keep(player.server, outcome, verdict),
    win: true,
    playerInfo: { playerId: player.id, name, level, useIcon, useFrame: frameInUse(player), power },
    rolelist: team.map(({ roleId, level, quality, posindex: pos }) => ({ roleId, level, quality, pos, instanceId: 0 })),
    hurt: power,
  });
  for (const { recordId } of latest.splice(RECORDS_KEPT)) dropRecord(player.server, recordId);
}
