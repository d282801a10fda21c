import { turn } from '#browser/gallery/turn';
import { roleIdeas } from '#content/battle';
import { dal } from '#core/dal';
import { EMenuFrameTabType, EWindowType } from '#enums';
import type { Player } from '#server/frame/Player';
import { gainRoles, ownedRoles } from '#server/owned/roles';
import { isVisible, tap } from '#testing/hands';
import { WindowKit } from '#ui/kit/WindowKit';
import { median } from '../lib/median';
import { openGame } from './openGame';

const ROLES = 300;
const ROUNDS = 21;

export function fillRoster(player: Player, count = ROLES): void {
  const missing = count - ownedRoles(player).length;
  gainRoles(
    player,
    Array.from({ length: missing }, (_, i) => roleIdeas[i % roleIdeas.length].id),
  );
}

let opened: ReturnType<typeof openGame> | undefined;
/** A page runs one game, with the number of roles that its first figure asks for. */
const game = (count?: number) => (opened ??= openGame({ prepare: player => fillRoster(player, count) }));

/** The main thread's milliseconds for some work and the frame that shows it. */
async function timed(draw: () => number, work: () => void): Promise<number> {
  await turn(0.5);
  draw();
  const start = performance.now();
  work();
  return performance.now() - start + draw();
}

/** Measures a re-check of all red points while the role tab is shown, whose cards check theirs, too. */
export async function recheckDots(count?: number): Promise<number> {
  const draw = await game(count);
  dal.user.evtMenuCheck.trigger(EMenuFrameTabType.ROLE);
  await turn(2);
  if (!isVisible('RolePanel 0')) throw new Error('The role list is not shown');
  const recheck = () => {
    dal.role.evtRoleUpdate.trigger([]);
    // Every key contains the empty one.
    dal.redPoint.eventRedPointEvent.trigger(['']);
  };
  const times: number[] = [];
  for (let round = 0; round < ROUNDS; round++) times.push(await timed(draw, recheck));
  return median(times);
}

/** The slower of choosing the first role and dropping it again: each sorts the whole list. */
export async function tapRiseList(count?: number): Promise<number> {
  const draw = await game(count);
  WindowKit.instance.OpenWindow(EWindowType.ROLE_UP_QUALITY, undefined);
  await turn(2);
  const [choosing, dropping]: number[][] = [[], []];
  for (let round = 0; round < ROUNDS; round++) {
    choosing.push(await timed(draw, () => tap('Roles 0')));
    if (!isVisible('RiseCard')) throw new Error('The tap has chosen no role');
    dropping.push(await timed(draw, () => tap('Roles 0')));
  }
  return Math.max(median(choosing), median(dropping));
}
