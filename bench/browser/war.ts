import { turn } from '#browser/gallery/turn';
import { dal } from '#core/dal';
import { engine } from '#engine';
import { LeagueHegemonyStageStatusType as Status } from '#enums';
import { BuildType } from '#features/leagueWar/map/warMapFile';
import { openWarMap, warScene } from '#features/leagueWar/scene/testing';
import { capture } from '#server/features/leagueWar/match/captures';
import { field } from '#server/features/leagueWar/match/field';
import { putInMatch } from '#server/features/leagueWar/match/testing';
import { War } from '#server/features/leagueWar/match/War';
import type { Player } from '#server/frame/Player';
import { dragInCircles } from './dragInCircles';
import { openGame } from './openGame';

const MARCHES = 60;
const MARCH_TIME = 3 * 60_000;
/** The worst case: from as far as the map allows, where the most is in view. */
const FARTHEST = 0.5;

/** Sends all armies across the middle of the map. None arrives while it is measured. */
function setOut(player: Player): void {
  const war = putInMatch(player, { secondsIn: 1, isCalm: true });
  const { sites } = field();
  const { armies } = war.match;
  // Five guilds may have fewer members than that.
  while (armies.length < MARCHES) {
    const id = Math.max(...armies.map(army => army.id)) + 1;
    armies.push({ ...armies[0], id, card: { ...armies[0].card, playerId: id } });
  }
  for (const [i, army] of armies.slice(0, MARCHES).entries()) {
    const [from, to] = [sites[i % 20], sites[sites.length - 1 - (i % 23)]];
    const times = { setOutTime: war.now, until: war.now + MARCH_TIME };
    Object.assign(army, { status: Status.MOVING, at: from.id, target: to.id, ...times });
  }
}

async function openMap(): Promise<{ draw: () => number; player: Player }> {
  let player!: Player;
  const draw = await openGame({ prepare: prepared => setOut((player = prepared)) });
  dal.league.lastZoomScale = FARTHEST;
  await openWarMap(turn);
  warScene().panTo(field().sites.find(({ buildType }) => buildType === BuildType.HALL)!.cell);
  await turn(1);
  draw();
  await engine.pending.settle();
  draw();
  return { draw, player };
}

let opened: ReturnType<typeof openMap> | undefined;
const theMap = () => (opened ??= openMap());

/** The main thread's milliseconds for a frame, on average. */
export async function dragWarMap(): Promise<number> {
  const { draw } = await theMap();
  const time = dragInCircles(draw, warScene().cameraController.field);
  const marches = warScene().marches.lineContent.children.length;
  if (marches !== MARCHES) throw new Error(`${marches} armies have marched`);
  return time;
}

/** From a capture's messages to the end of the next frame, on average, while one league takes the whole land. */
export async function takeBuildings(): Promise<number> {
  const { draw, player } = await theMap();
  const sites = field().sites.filter(({ buildType }) => buildType !== BuildType.MAIN);
  let total = 0;
  for (const site of sites) {
    const told = new Promise<void>(resolve => dal.league.evtPopMessageBuilding1.once(resolve));
    player.server.run(() => {
      const war = War.of(player)!;
      capture(war, war.army(player.id)!, site);
    });
    const start = performance.now();
    await told;
    total += performance.now() - start + draw();
    await engine.pending.settle();
    draw();
  }
  return total / sites.length;
}
