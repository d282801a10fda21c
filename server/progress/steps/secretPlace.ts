import { elements } from '#config/elements';
import { Sap } from '#content/home/secretItems';
import { goods } from '#core/text/rewards';
import { EFunctionOpenId } from '#enums';
import { dispatch, freeRoles, gather, pointOf, walk } from '#server/features/home/secretPlace/moves';
import { raisePoint } from '#server/features/home/secretPlace/resonance';
import { beginRun, unlockMap } from '#server/features/home/secretPlace/runs';
import { mapRow, runOf } from '#server/features/home/secretPlace/state';
import type { Player } from '#server/frame/Player';
import { gain, toThings } from '#server/owned/things';
import { isOpen } from '#server/rules/opening';
import type { Step } from '../Progress';

const GARDEN = 1;
/** From the entrance: past the cavern, to a relic and two points that take a role. */
const WAY = [42, 43, 44, 45, 33, 23, 51];
export const GardenPoint = { CAVERN: 43, RELIC: 45, SENT: 61, WAITING: 22 } as const;
/** The first points of the branches, once for each level. */
const RAISED = [100, 100, 100, 101, 101, 200, 200, 300, 400];

/** Has one role out in the first map; a relic and a further point wait. */
export const secretPlace: Step = player => {
  if (!isOpen(player, EFunctionOpenId.SECRET_PLACE)) return;
  gain(player, [...toThings(elements(mapRow(player, GARDEN), 'cost')), goods(Sap.DEW, 300), goods(Sap.FRUIT, 45)]);
  unlockMap(player, GARDEN);
  beginRun(player, GARDEN);
  for (const pointId of [...WAY, GardenPoint.WAITING, GardenPoint.SENT]) walk(player, pointOf(player, pointId));
  const [best] = freeRoles(player);
  if (best) dispatch(player, pointOf(player, GardenPoint.SENT), best.instanceId);
  for (const pointId of RAISED) raisePoint(player, pointId);
};

/** Brings in the goods of all who are out, without the wait. */
export function haveGathered(player: Player): void {
  const run = runOf(player);
  for (const pointId of run.awaited) gather(run, pointId);
}
