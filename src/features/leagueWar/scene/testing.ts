import { dal } from '#core/dal';
import { EWindowType } from '#enums';
import { tap } from '#testing/hands';
import { type Turn, untilStill } from '#testing/untilStill';
import { WindowKit } from '#ui/kit/WindowKit';
import { tileOfKey } from '../map/cells/tiles';
import { enterMatch } from '../match/enterMatch';
import type { SlgMapEntryScripts } from './SlgMapEntryScripts';

// Exhibits and benchmarks use these in a page, so each is given the way in which time is turned.

/** Seconds; a tap that follows another at once is taken for the second finger of a pinch. */
const BETWEEN_TAPS = 0.2;
/** Seconds until the move controls stand, and take taps. */
const CONTROLS_RISE = 0.8;

/** The map of the open war screen. */
export const warScene = (): SlgMapEntryScripts => WindowKit.instance.getWindow(EWindowType.SLG_MAIN)!.scene;

/** Brings a building to the middle of the screen, and taps it. */
export async function tapBuilding(turn: Turn, id: number): Promise<void> {
  const { cameraController, land } = warScene();
  cameraController.field.lookAt(land!.middleOf(tileOfKey(dal.league.buildings.allBuildingDatas.get(id)!.index)));
  await turn(BETWEEN_TAPS);
  tap(`Building_${id}`);
  await turn(CONTROLS_RISE);
  await untilStill(turn);
}

/** From anywhere to the open map of the running match. */
export async function openWarMap(turn: Turn): Promise<void> {
  enterMatch();
  await untilStill(turn);
}
