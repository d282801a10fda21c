import { RoleItem } from '#roles/views/RoleItem';
import { isVisible, search, text } from '../../hands';
import { cardsIn } from '../eyes';
import type { Sitting } from '../Sitting';
import { arrange } from '../team';
import { bringIntoSight } from './lures';

const SLOTS = [0, 1, 2, 3, 4, 5];
/** So far down the list of roles somebody looks for one who is free. */
const MOST_CARDS = 30;
const MOST_TEAMS = 5;
const LAG = 10;

const isFull = () => SLOTS.every(slot => isVisible(`Own Slot${slot} roleNode`));

/** Takes those off the field who lag far behind somebody who is free. */
async function benchLaggards(player: Sitting): Promise<void> {
  const free = cardsIn('FormationWindow RoleList').filter(({ isTicked }) => !isTicked);
  const best = Math.max(0, ...free.map(({ level }) => level));
  for (const slot of SLOTS) {
    const figure = search(`Own Slot${slot} roleNode`);
    if (figure && Number(text(figure).match(/\d+/)) < best - LAG) await player.tap(figure, 'bench');
  }
}

/** Gives the empty places to the first of the list who are free. */
async function fillUp(player: Sitting): Promise<void> {
  for (let index = 0; index < MOST_CARDS && !isFull(); index++) {
    const cell = search(`FormationWindow RoleList ${index}`);
    if (!cell) continue;
    bringIntoSight(cell);
    await player.wait();
    const [card] = cell.getComponentsInChildren(RoleItem);
    if (!card.blackBg.active) await player.tap(cell, card.face.nameLabel.text);
  }
}

/** Fields the strongest, and the next ones in each further team, and sets out. */
export async function lineUp(player: Sitting): Promise<void> {
  if (!(await player.tapAny('FormationWindow BtnBattleOpentic'))) await arrange(player);
  await fillUp(player);
  for (let team = 1; team < MOST_TEAMS && (await player.tapAny('FormationWindow BtnNextTeam')); team++) {
    await benchLaggards(player);
    await fillUp(player);
  }
  await player.tapAny('FormationWindow BtnBattle', 'FormationWindow BtnSave');
}
