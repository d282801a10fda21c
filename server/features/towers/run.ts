import { FULL_HEALTH } from '#battle/rules/wounds';
import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import { ErrorCode } from '#enums';
import { favours } from '#features/towers/buffs/records';
import { amountsOf, sumOf } from '#roles/rules/sums';
import { type Fighter, type Outcome, type Side, type Wounds, wounded } from '#server/fights';
import type { Content } from '#server/frame/Content';
import type { GameServer } from '#server/frame/GameServer';
import { allow } from '#server/frame/Refusal';
import { Dice } from '#server/people/Dice';

export interface RunBuffs {
  buffIds: number[];
  /** The buffs of which one is still to be chosen. */
  offer: number[];
}

/** What lasts from fight to fight, in the ruins and on the platform. */
export interface Run extends RunBuffs {
  /** By instance id, of those who have fought. */
  wounds: Record<number, Wounds>;
}

const OFFERED_BUFFS = 3;

export const noBuffs = (): RunBuffs => ({ buffIds: [], offer: [] });

export const newRun = (): Run => ({ wounds: {}, ...noBuffs() });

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

/** A line-up with each buff on those whom it favours. */
export const withBuffs = (content: Content, { buffIds }: RunBuffs, side: Side): Side => ({
  ...side,
  slots: side.slots.map(fighter => fighter && blessed(content, fighter, buffIds)),
});

/** A line-up as it goes into the next fight of a run: with the buffs and the wounds. */
export const sideInRun = (content: Content, run: Run, side: Side, firstAnger: number): Side =>
  wounded(withBuffs(content, run, side), ({ instanceId }) => woundsIn(run, instanceId, firstAnger));

export function keepWounds(run: Run, outcome: Outcome): void {
  for (const fighter of outcome.waves.flatMap(({ own }) => own))
    if (fighter) run.wounds[fighter.instanceId] = { health: fighter.health, anger: fighter.anger };
}

/** Offers buffs of this quality or a finer one. Those that the run lacks come first. */
export function offerBuffs(server: GameServer, run: RunBuffs, leastQuality = 0): void {
  const pool = server.content.xuanYuanBuffTpl.getList().filter(row => row.quality() >= leastQuality);
  run.offer = diceOf(server)
    .shuffled(pool, row => Number(!run.buffIds.includes(row.id())))
    .slice(0, OFFERED_BUFFS)
    .map(row => row.id());
}

export function takeBuff(run: RunBuffs, buffId: number): void {
  allow(run.offer.includes(buffId), ErrorCode.ERROR_PARAMETER);
  run.buffIds.push(buffId);
  run.offer = [];
}

export const allowNoOffer = (run: RunBuffs): void => allow(run.offer.length === 0, ErrorCode.CONDITIONS_NOT_MET);
