import { FULL_ANGER } from '#battle/rules/wounds';
import { EFormationType } from '#enums';
import { type ReturnRuinsGoodsInfo, ReturnRuinsService } from '#protocol/returnRuins';
import { Seasons } from '#server/calendar/Seasons';
import type { Player } from '#server/frame/Player';
import { dailyState, playerState } from '#server/frame/state';
import { findRole, ownedRoles } from '#server/owned/roles';
import { savedLineUp } from '../../roles/lineUps';
import { newRun, woundsIn } from '../run';

export const seasons = new Seasons({ days: 14, phases: { open: [1] } });

export const seasonEnd = (player: Player): number => seasons.current(player)?.end ?? 0;

const DAILY = { resets: 2, sweeps: 1 };

export const newDescent = () => ({
  stageId: 1,
  wave: 1,
  run: newRun(),
  /** Ids of the waves whose rewards are paid. */
  rewardIds: [] as number[],
  goods: [] as { -readonly [Key in keyof ReturnRuinsGoodsInfo]: number }[],
  lastGoodId: 0,
});

/** What begins anew with each season. */
export const descent = playerState('returnRuins', newDescent);

/** Stages whose first-clear reward is paid, for ever. */
export const firstClears = playerState('returnRuinsClears', () => ({ stageIds: [] as number[] }));

export const leftToday = dailyState('returnRuinsDay', () => ({ ...DAILY }));

export function playInfoOf(player: Player) {
  const { stageId, wave, run } = descent(player);
  const stateOf = (id: number) => {
    const { health, anger } = woundsIn(run, id, FULL_ANGER);
    return { id, tId: findRole(player, id)?.id ?? 0, hp: health, anger };
  };
  // All are named: the client would give one who is left out the wounds of its copy in the line-up.
  const roles = Object.keys(run.wounds).length > 0 ? ownedRoles(player) : [];
  return {
    stageId,
    wave,
    roles: roles.map(({ instanceId }) => stateOf(instanceId)),
    formation: { formations: savedLineUp(player, EFormationType.RETURN_RUINS).roleIds.map(stateOf) },
    buffIds: run.buffIds,
    selects: run.offer.map(id => ({ id })),
  };
}

export function pushRuins(player: Player): void {
  const { goods, rewardIds } = descent(player);
  player.service(ReturnRuinsService).ReturnRuinsInfo({
    playInfo: playInfoOf(player),
    roleIds: ownedRoles(player).map(({ instanceId }) => instanceId),
    shop: { goods },
    stageRewardIds: firstClears(player).stageIds,
    rewardIds,
    restNum: leftToday(player).resets,
    sweepNum: leftToday(player).sweeps,
    time: seasonEnd(player),
  });
}
