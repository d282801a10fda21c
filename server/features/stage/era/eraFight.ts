import { EFightType, EFormationType, ErrorCode } from '#enums';
import { leaveLineUps } from '#server/features/roles/lineUps';
import { fightMode, lineUp, npcs, type Outcome, type Verdict, type Wounds, wounded } from '#server/fights';
import type { Player } from '#server/frame/Player';
import { allow } from '#server/frame/Refusal';
import { enemiesOf } from '#stage/era/rules';
import { withBuffs } from '../../towers/run';
import { EraMap, type EraObject } from './EraMap';
import { finish } from './finish';
import { partyOf, UNHURT, woundsOf } from './party';
import { pushRun } from './push';
import { adventure, type Run, runOf } from './run';

const TEAM = EFormationType.Era;

const kept = ({ health, anger }: Wounds): Wounds => ({ health, anger });

function npcIdsOf(player: Player, run: Run, fightId: number): number[] {
  const row = player.server.content.eraFightTpl.getEraMapFightTpl(run.mapId, fightId);
  allow(!!row?.id(), ErrorCode.ERROR_PARAMETER);
  return enemiesOf(row!);
}

/** One for each enemy of a fight, the dead ones too. */
export function enemyWounds(player: Player, fightId: number): Wounds[] {
  const run = runOf(player);
  return npcIdsOf(player, run, fightId).map((_, slot) => run.enemyWounds[fightId]?.[slot] ?? UNHURT);
}

/** The wounds of both sides stay, whoever has won. */
function settle(player: Player, { objectId }: { objectId: number }, { isWin, waves: [wave] }: Outcome): Verdict {
  const { run } = adventure(player);
  const object = run && EraMap.of(run.mapId).object(objectId);
  if (!run || !object) return {};
  for (const fighter of wave.own) {
    if (!fighter) continue;
    run.wounds[fighter.instanceId] = kept(fighter);
    if (fighter.health === 0) leaveLineUps(player, fighter.instanceId, [TEAM]);
  }
  const before = run.enemyWounds[object.fightId];
  run.enemyWounds[object.fightId] = wave.enemy.map((enemy, slot) => (enemy ? kept(enemy) : (before?.[slot] ?? null)));
  if (isWin) finish(player, object);
  else pushRun(player);
  return {};
}

const eraFight = fightMode(EFightType.ERA, settle);

/** Only living members of the party may stand in the line-up. */
export function beginFight(player: Player, { id, fightId }: EraObject, skip: boolean): void {
  const run = runOf(player);
  const own = lineUp(player, TEAM);
  const living = partyOf(player, run)
    .map(({ instanceId }) => instanceId)
    .filter(instanceId => woundsOf(run, instanceId).health > 0);
  allow(
    own.slots.every(fighter => !fighter || living.includes(fighter.instanceId)),
    ErrorCode.ERROR_PARAMETER,
  );
  const { content } = player.server;
  const enemy = npcs(content, npcIdsOf(player, run, fightId));
  const sides = {
    own: wounded(withBuffs(content, adventure(player).buffs, own), ({ instanceId }) => run.wounds[instanceId]),
    enemy: wounded(enemy, (_, slot) => run.enemyWounds[fightId]?.[slot]),
  };
  eraFight.begin(player, { objectId: id }, [sides], { skip });
}
