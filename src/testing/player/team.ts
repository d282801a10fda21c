import { UIRoot } from '#core/UIRoot';
import { EOutlineType as Outline } from '#enums';
import { RoleItem } from '#roles/views/RoleItem';
import { middleOf, scrollIntoView } from '#ui/guide/leading/sight';
import { isVisible, search, text } from '../hands';
import { type Card, cardsIn, glows, isGuardAt, showsDot } from './eyes';
import type { Sitting } from './Sitting';

const TEAM_SIZE = 6;
export const SLOTS = Array.from({ length: TEAM_SIZE }, (_, slot) => slot);
/** Number of roles in the list among which a free one is looked for. */
const MOST_CARDS = 30;
/** Seconds on the button: some eight levels, and then the next role has its turn. */
const HOLD = 1.3;
const LEVELS_A_GRADE = 3;
const LEVELS_A_QUALITY = 6;

const byGifts = (a: Card, b: Card) => b.grade - a.grade || b.level - a.level;
/** A gifted role or one that has risen is worth some levels, but no fighter while it lags far behind. */
const worthOf = ({ level, grade, quality }: Card) => level + LEVELS_A_GRADE * grade + LEVELS_A_QUALITY * quality;
const byStrength = (a: Card, b: Card) => worthOf(b) - worthOf(a);

/** Returns the first cards in that order, each role once. */
function firstOf(cards: readonly Card[], order: (a: Card, b: Card) => number, size = TEAM_SIZE): Card[] {
  const ranked = cards.toSorted(order);
  return ranked.filter(card => ranked.find(({ name }) => name === card.name) === card).slice(0, size);
}

const mostGifted = (cards: readonly Card[]) => firstOf(cards, byGifts);
export const strongest = (cards: readonly Card[], size?: number): Card[] => firstOf(cards, byStrength, size);

/**
 * How far back a role should stand. The front takes the blows, so guards belong there, and healers do not. It is filled
 * first.
 */
const distanceOf = ({ outline }: Card) => (outline === Outline.DEFENSE ? 0 : outline === Outline.CURE ? 2 : 1);

export async function clearField(player: Sitting): Promise<void> {
  for (const slot of SLOTS) await player.tapAny(`Own Slot${slot} roleNode`);
}

/** In the line-up: clears the field and places these roles. */
export async function field(player: Sitting, roles: readonly Card[]): Promise<void> {
  await clearField(player);
  for (const { node, name } of roles.toSorted((a, b) => distanceOf(a) - distanceOf(b))) {
    if (isFull()) return;
    if (!cardsIn('FormationWindow RoleList').find(card => card.node === node)?.isTicked) await player.tap(node, name);
  }
}

/** Fields the strongest, unless they stand there already. */
export async function arrange(player: Sitting): Promise<void> {
  const wanted = strongest(cardsIn('FormationWindow RoleList'));
  if (!wanted.every(({ isTicked }) => isTicked)) await field(player, wanted);
}

/** Whether no place is free. Some modes take fewer than six roles, and report that in a toast. */
const isFull = () =>
  SLOTS.every(slot => isVisible(`Own Slot${slot} roleNode`)) || text(UIRoot.instance.tipsUILayer).includes('已满');

/**
 * Fills the empty places with the first free roles of the list. Scrolls to each, since a short screen shows only five.
 */
export async function fillUp(player: Sitting): Promise<void> {
  for (let index = 0; index < MOST_CARDS && !isFull(); index++) {
    const find = () => search(`FormationWindow RoleList ${index}`);
    const hidden = find();
    if (!hidden) continue;
    scrollIntoView(hidden);
    await player.wait();
    // The list may have been drawn anew.
    const cell = find();
    const card = cell?.getComponentsInChildren(RoleItem)[0];
    if (cell && card && !card.blackBg.active) await player.tap(cell, card.face.nameLabel.text);
  }
}

const FRONT = SLOTS.slice(0, 3);

/** Drags guards who stand behind to the place of somebody in front who is none. */
export async function bringGuardsForward(player: Sitting): Promise<void> {
  for (const slot of SLOTS.slice(FRONT.length).filter(isGuardAt)) {
    const place = search(`Own Slot${FRONT.find(front => !isGuardAt(front))}`);
    if (place) await player.touch('guard forward', middleOf(search(`Own Slot${slot}`)!), middleOf(place));
  }
}

const findGifted = async (): Promise<Card[]> => mostGifted(cardsIn('RolePanel'));

/**
 * Gives the best roles their equipment and their levels, the lowest first, until the means are spent. `find` looks for
 * them in the list of roles, and leaves the lowest in sight.
 */
export async function train(player: Sitting, find: (player: Sitting) => Promise<Card[]> = findGifted): Promise<void> {
  if (!(await player.press('Tab_ROLE'))) return;
  // One may lack the pills for a break while another can still be raised.
  const done = new Set<string>();
  while (await player.see('RolePanel')) {
    const others = (await find(player)).filter(({ name }) => !done.has(name));
    const lowest = others.toSorted((a, b) => a.level - b.level).at(0);
    if (!lowest) return;
    await player.tap(lowest.node, `${lowest.name} ${lowest.level}`);
    if (!(await raise(player))) done.add(lowest.name);
    await player.press('RoleInfoWindow BtnClose');
  }
}

/**
 * Equips and raises the role that is shown. Returns false if it can't be raised: its button glows while the price can
 * be paid.
 */
async function raise(player: Sitting): Promise<boolean> {
  if (!(await player.see('BtnRoleUpgrade'))) return false;
  if (showsDot('BtnOneKeyEquip')) await player.press('BtnOneKeyEquip');
  if (!glows('BtnRoleUpgrade')) return false;
  await player.hold('BtnRoleUpgrade', HOLD);
  const isBreak = await player.tapAny('RoleInfoBreakConfirmWindow BtnOk', 'ConfirmWindow BtnOK');
  if (isBreak) await player.see('BtnRoleUpgrade');
  return true;
}
