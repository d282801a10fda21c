import { search, text } from '../../hands';
import { cardsIn } from '../eyes';
import type { Sitting } from '../Sitting';
import { arrange, bringGuardsForward, fillUp, SLOTS } from '../team';

const MOST_TEAMS = 5;
const LAG = 10;

/** Takes those off the field who lag far behind somebody who is free. */
async function benchLaggards(player: Sitting): Promise<void> {
  const free = cardsIn('FormationWindow RoleList').filter(({ isTicked }) => !isTicked);
  const best = Math.max(0, ...free.map(({ level }) => level));
  for (const slot of SLOTS) {
    const figure = search(`Own Slot${slot} roleNode`);
    if (figure && Number(text(figure).match(/\d+/)) < best - LAG) await player.tap(figure, 'bench');
  }
}

/** Fields the strongest, and the next ones in each further team, and sets out. */
export async function lineUp(player: Sitting): Promise<void> {
  if (!(await player.tapAny('FormationWindow BtnBattleOpentic'))) await arrange(player);
  await fillUp(player);
  await bringGuardsForward(player);
  for (let team = 1; team < MOST_TEAMS && (await player.tapAny('FormationWindow BtnNextTeam')); team++) {
    await benchLaggards(player);
    await fillUp(player);
  }
  await player.tapAny('FormationWindow BtnBattle', 'FormationWindow BtnSave');
}
