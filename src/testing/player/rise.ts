import { search } from '../hands';
import { showsDot } from './eyes';
import type { Sitting } from './Sitting';

const ALTAR = 'RoleUpQualityWindow';
/** The cells that show without scrolling. What can serve stands first. */
const CELLS_IN_VIEW = 10;

/** Follows the altar's dot, and lets roles rise for as long as the first of its list shows one. */
export async function rise(player: Sitting): Promise<void> {
  if (!(await player.press('Tab_DONG_TIAN')) || !showsDot('Unit_PO_JING_TAI')) return;
  let goesOn = await player.press('Unit_PO_JING_TAI');
  await riseTogether(player);
  while (goesOn && (await player.see(`${ALTAR} Roles 0`)) && search(`${ALTAR} Roles 0 Dot`)) {
    goesOn = (await player.press(`${ALTAR} Roles 0`)) && (await finishRise(player));
  }
}

/** Takes the altar's offers to raise several at once, where it makes any. */
async function riseTogether(player: Sitting): Promise<void> {
  while (await player.tapAny(`${ALTAR} BtnOneKey`)) {
    if (!(await player.press('RoleUpQualityOneKeyWindow BtnOK'))) return;
    await player.see(ALTAR);
  }
}

/** With a role on the altar: adds the materials that glow until the button does, and confirms. */
async function finishRise(player: Sitting): Promise<boolean> {
  for (let cell = 1; cell < CELLS_IN_VIEW && !search(`${ALTAR} Ready`); cell++) {
    if (search(`${ALTAR} Roles ${cell} Serves`)) await player.tapAny(`${ALTAR} Roles ${cell}`);
  }
  if (!(await player.press('BtnUpQuality', 'RoleUpQualityInfoWindow BtnOK'))) return false;
  await player.tapAny('ConfirmWindow BtnOK');
  return true;
}
