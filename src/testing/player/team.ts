import { type Card, cardsIn, glows, showsDot } from './eyes';
import type { Sitting } from './Sitting';

const TEAM_SIZE = 6;
/** Levels that a role gets before the next one has its turn. */
const LEVELS_AT_ONCE = 4;

/** The most gifted roles, each once. */
function bestOf(cards: readonly Card[]): Card[] {
  const ranked = cards.toSorted((a, b) => b.grade - a.grade || b.level - a.level);
  return ranked.filter(card => ranked.find(({ name }) => name === card.name) === card).slice(0, TEAM_SIZE);
}

/** In the line-up: free places are filled, and a role makes way for one that is better in gifts and no worse in level. */
export function cardToTap(): Card | undefined {
  const cards = cardsIn('FormationWindow RoleList');
  const placed = cards.filter(({ isTicked }) => isTicked);
  const isNew = (card: Card) => placed.every(({ name }) => name !== card.name);
  const [best] = cards.filter(isNew).toSorted((a, b) => b.level - a.level || b.grade - a.grade);
  if (!best) return undefined;
  if (placed.length < TEAM_SIZE) return best;
  return placed.find(({ level, grade }) => best.level >= level && (best.grade > grade || best.level > level + LEVELS_AT_ONCE));
}

/** Gives the best roles their equipment and their levels, the lowest first, until the means are spent. */
export async function train(player: Sitting): Promise<void> {
  if (!(await player.press('Tab_ROLE'))) return;
  for (let hasRisen = true; hasRisen && (await player.see('RolePanel 0')); ) {
    const [lowest] = bestOf(cardsIn('RolePanel')).toSorted((a, b) => a.level - b.level);
    await player.tap(lowest.node, `${lowest.name} ${lowest.level}`);
    hasRisen = await raise(player);
    await player.press('RoleInfoWindow BtnClose');
  }
}

async function raise(player: Sitting): Promise<boolean> {
  if (!(await player.see('BtnRoleUpgrade'))) return false;
  if (showsDot('BtnOneKeyEquip')) await player.press('BtnOneKeyEquip');
  let levels = 0;
  for (; levels < LEVELS_AT_ONCE && glows('BtnRoleUpgrade') && (await player.press('BtnRoleUpgrade')); levels++) {
    if (await player.tapAny('RoleInfoBreakConfirmWindow BtnOk', 'ConfirmWindow BtnOK')) await player.wait(3);
    await player.tapAny('RoleInfoBreakWindow');
  }
  return levels > 0;
}
