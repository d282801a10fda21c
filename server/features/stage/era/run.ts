import type { Vec2 } from '#engine';
import { EFormationType, ErrorCode } from '#enums';
import { leaveLineUps } from '#server/features/roles/lineUps';
import { abandonFight, type Wounds } from '#server/fights';
import type { Player } from '#server/frame/Player';
import { allow } from '#server/frame/Refusal';
import { playerState } from '#server/frame/state';
import { ownedRoles } from '#server/owned/roles';
import { noBuffs } from '../../towers/run';
import { drawnIn, highestOpenStage } from './boxes';
import { EraMap } from './EraMap';
import { lentMember } from './party';

/** One walk through a stage, from its start until it is ended. */
export interface Run {
  readonly stageId: number;
  readonly mapId: number;
  tile: Vec2;
  /** Ids of objects. */
  readonly finished: number[];
  /** The instance ids of the roles that have set out. */
  readonly ownIds: readonly number[];
  /** The npc rows of those that have joined. */
  readonly lentNpcs: number[];
  /** By instance id. Who has not fought yet has none. */
  readonly wounds: { [instanceId: number]: Wounds };
  /** By fight and slot. */
  readonly enemyWounds: { [fightId: number]: (Wounds | null)[] };
}

/** The buffs are those of the run. */
export const adventure = playerState('eraRun', () => ({ run: null as Run | null, buffs: noBuffs() }));

export function runOf(player: Player): Run {
  const { run } = adventure(player);
  allow(run !== null, ErrorCode.ERA_NOT_RUNNING);
  return run;
}

/** Chests that were drawn in earlier runs stand open from the start. */
export function startRun(player: Player, stageId: number): void {
  const stage = player.server.content.eraStageTpl.getEarStageTplByStageId(stageId);
  allow(stage.id() > 0, ErrorCode.ERROR_PARAMETER);
  allow(stageId <= highestOpenStage(player), ErrorCode.CONDITIONS_NOT_MET);
  allow(adventure(player).run === null, ErrorCode.ERA_RUNNING);
  const map = EraMap.of(stage.mapId());
  adventure(player).run = {
    stageId,
    mapId: stage.mapId(),
    tile: map.start,
    finished: map.objects.filter(({ boxId }) => drawnIn(player, stageId).includes(boxId)).map(({ id }) => id),
    ownIds: ownedRoles(player).map(({ instanceId }) => instanceId),
    lentNpcs: [],
    wounds: {},
    enemyWounds: {},
  };
}

export function endRun(player: Player, stageId: number): void {
  const run = runOf(player);
  allow(run.stageId === stageId, ErrorCode.ERA_NOT_RUNNING);
  // Its outcome must not reach the next run.
  abandonFight(player);
  for (const npcId of run.lentNpcs) leaveLineUps(player, lentMember(player, npcId).instanceId, [EFormationType.Era]);
  Object.assign(adventure(player), { run: null, buffs: noBuffs() });
}

export function walkTo(player: Player, to: Vec2): void {
  const run = runOf(player);
  const end = EraMap.of(run.mapId).walk(run.tile, to, run.finished);
  allow(end.x === to.x && end.y === to.y, ErrorCode.ERA_OUT_OF_REACH);
  run.tile = { x: end.x, y: end.y };
}
