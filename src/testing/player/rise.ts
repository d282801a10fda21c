import { search, text } from '../hands';
import { cardsIn, showsDot } from './eyes';
import type { Sitting } from './Sitting';
import { strongest } from './team';

const ALTAR = 'RoleUpQualityWindow';
const DOOR = 'Unit_PO_JING_TAI';
/** The cells that show without scrolling. Roles that can be used for a rise stand first. */
const CELLS_IN_VIEW = 10;

/**
 * If the altar shows a dot: lets each role rise that shows one, too, unless that would consume somebody of the team.
 */
export async function rise(player: Sitting): Promise<void> {
  if (!(await player.press('Tab_DONG_TIAN')) || !showsDot(DOOR)) return;
  await player.press('Tab_ROLE');
  await player.see('RolePanel 0');
  const team = strongest(cardsIn('RolePanel')).map(({ name }) => name);
  if (!(await player.press('Tab_DONG_TIAN', DOOR))) return;
  await riseTogether(player, team);
  for (let cell = 0; cell < CELLS_IN_VIEW && (await player.see(`${ALTAR} Roles ${cell}`)); ) {
    if (!search(`${ALTAR} Roles ${cell} Dot`) || !(await player.press(`${ALTAR} Roles ${cell}`))) return;
    if (await finishRise(player, team)) continue;
    // Take the role off the altar again: as the chosen one, it stands first.
    await player.press(`${ALTAR} Roles 0`);
    cell++;
  }
}

/** Takes the altar's offers to raise several at once, where it makes any. */
async function riseTogether(player: Sitting, team: readonly string[]): Promise<void> {
  while (await player.tapAny(`${ALTAR} BtnOneKey`)) {
    if (!(await player.press('RoleUpQualityOneKeyWindow BtnOK'))) return;
    if (!(await letGo(player, team))) {
      await player.press('RoleUpQualityOneKeyWindow BtnClose');
      return;
    }
    await player.see(ALTAR);
  }
}

/**
 * With a role on the altar: adds the roles that can be consumed until it is ready to rise, and confirms. If somebody of
 * the team would be consumed, tries again without the fielded ones. Returns whether the role has risen.
 */
async function finishRise(player: Sitting, team: readonly string[]): Promise<boolean> {
  // Second copies of the role that rises have its name, and may be consumed.
  const others = team.filter(name => !text(ALTAR).includes(name));
  const staying: string[] = [];
  for (;;) {
    await addMaterials(player, cell => !isFielded(cell));
    const spent = await addMaterials(player, cell => isFielded(cell) && !staying.includes(cell));
    if (!search(`${ALTAR} Ready`)) return false;
    if (!(await player.press('BtnUpQuality', 'RoleUpQualityInfoWindow BtnOK'))) return false;
    if (await letGo(player, others)) return true;
    await player.press('RoleUpQualityInfoWindow BtnClose');
    for (const cell of spent) await player.press(cell);
    staying.push(...spent);
  }
}

const isFielded = (cell: string) => search(`${cell} Fielded`) !== undefined;

/** Taps cells of roles that can be consumed until that is enough, and returns these cells. */
async function addMaterials(player: Sitting, isWanted: (cell: string) => boolean): Promise<string[]> {
  const added: string[] = [];
  for (let index = 1; index < CELLS_IN_VIEW && !search(`${ALTAR} Ready`); index++) {
    const cell = `${ALTAR} Roles ${index}`;
    if (search(`${cell} Serves`) && isWanted(cell) && (await player.tapAny(cell))) added.push(cell);
  }
  return added;
}

/**
 * Answers the question whether the chosen roles may be consumed: no, if it names somebody of `team`. Returns whether
 * they were.
 */
async function letGo(player: Sitting, team: readonly string[]): Promise<boolean> {
  const question = search('ConfirmWindow');
  if (!question) return true;
  const isNeeded = team.some(name => text(question).includes(`${name}（上阵中`));
  await player.tapAny(`ConfirmWindow ${isNeeded ? 'BtnCancel' : 'BtnOK'}`);
  return !isNeeded;
}
