import { FULL_HEALTH } from '#battle/rules/wounds';
import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import { ErrorCode } from '#enums';
import { favours } from '#features/towers/buffs/records';
import { amountsOf, sumOf } from '#roles/rules/sums';
import { type Fighter, type Outcome, type Side, type Wounds, wounded } from '#server/fights/index';
import type { Content } from '#server/frame/Content';
import type { GameServer } from '#server/frame/GameServer';
import { allow } from '#server/frame/Refusal';
import { Dice } from '#server/people/Dice';

/** What lasts from fight to fight, in the ruins and on the platform. */
export interface Run {
  /** By instance id, of those who have fought. */
  wounds: Record<number, Wounds>;
  buffIds: number[];
  /** The buffs of which one is still to be chosen. */
  offer: number[];
}

const OFFERED_BUFFS = 3;

export const newRun = (): Run => ({ wounds: {}, buffIds: [], offer: [] });

export const diceOf = (server: GameServer): Dice => new Dice(String(server.random()));

export const woundsIn = (run: Run, instanceId: number, firstAnger: number): Wounds =>
  run.wounds[instanceId] ?? { health: FULL_HEALTH, anger: firstAnger };

function blessed(content: Content, fighter: Fighter, buffIds: readonly number[]): Fighter {
  const role = content.roleTpl.getRoleTpl(fighter.roleId)!;
  const schoolOf = (row: tpl.XuanYuanBuffTpl | tpl.RoleTpl) => ({ camp: row.camp(), outline: row.outline() });
  const gains = buffIds
    .flatMap(id => content.xuanYuanBuffTpl.getBuffTplForID(id) ?? [])
    .filter(buff => favours(schoolOf(buff), schoolOf(role)))
    .map(buff => amountsOf(elements(buff, 'attributes')));
  return { ...fighter, attributes: [...sumOf(fighter.attributes, ...gains)] };
}

/** A line-up with its wounds, and with each buff on those whom it favours. */
export function sideInRun(content: Content, run: Run, side: Side, firstAnger: number): Side {
  const slots = side.slots.map(fighter => fighter && blessed(content, fighter, run.buffIds));
  return wounded({ ...side, slots }, ({ instanceId }) => woundsIn(run, instanceId, firstAnger));
}

export function keepWounds(run: Run, outcome: Outcome): void {
  for (const fighter of outcome.waves.flatMap(({ own }) => own))
    if (fighter) run.wounds[fighter.instanceId] = { health: fighter.health, anger: fighter.anger };
}

/** Of this quality or a finer one. Those that the run lacks come first. */
export function offerBuffs(server: GameServer, run: Run, leastQuality = 0): void {
  const pool = server.content.xuanYuanBuffTpl.getList().filter(row => row.quality() >= leastQuality);
  run.offer = diceOf(server)
    .shuffled(pool, row => Number(!run.buffIds.includes(row.id())))
    .slice(0, OFFERED_BUFFS)
    .map(row => row.id());
}

export function takeBuff(run: Run, buffId: number): void {
  allow(run.offer.includes(buffId), ErrorCode.ERROR_PARAMETER);
  run.buffIds.push(buffId);
  run.offer = [];
}

export const allowNoOffer = (run: Run): void => allow(run.offer.length === 0, ErrorCode.CONDITIONS_NOT_MET);
