import { search, text } from '../../hands';
import { isGrey } from '../../isGrey';
import { cardsIn, inSight, isShort } from '../eyes';
import type { Sitting } from '../Sitting';
import { strongest } from '../team';
import { bringIntoSight } from './lures';

const FORGE = 'EquipHardeningPanel';
/** What one fighter wears. */
const PIECES = 4;
const TARGETS = [3, 6, 9, 12, 15].map(level => `Target${level}`);
/** Seconds in which the last attempt fades. */
const FADE = 1.5;

/** Hardens the equipment of the best fighters up to the next target, piece by piece, until the means are spent. */
export async function harden(player: Sitting): Promise<void> {
  const done = new Set<string>();
  while ((await player.press('Tab_ROLE')) && (await player.see('RolePanel 0'))) {
    const next = strongest(cardsIn('RolePanel')).find(({ name }) => !done.has(name));
    if (!next) return;
    done.add(next.name);
    await player.tap(next.node, next.name);
    if (await openForge(player)) {
      if (!(await hardenOutfit(player))) return;
      await player.press('EquipOperateWindow BtnClose');
    }
    await player.press('RoleInfoWindow BtnClose');
  }
}

/**
 * Opens the forge from a role's window, where its tab is the last one and has to be scrolled to. Returns false for a
 * role that wears nothing: it only gets a message.
 */
async function openForge(player: Sitting): Promise<boolean> {
  await player.see('RoleTab1');
  const tab = search('RoleTab5');
  return tab !== undefined && bringIntoSight(tab) && (await player.press('RoleTab5')) && player.see(FORGE);
}

/** Hardens all pieces of one fighter. Returns whether there are means left for the next one. */
async function hardenOutfit(player: Sitting): Promise<boolean> {
  for (let piece = 0; piece < PIECES && !isShort(FORGE); piece++) {
    await hardenPiece(player);
    await player.press(`${FORGE} BtnRight`);
  }
  return !isShort(FORGE);
}

async function hardenPiece(player: Sitting): Promise<void> {
  if (!(await player.tapAny(`${FORGE} BtnFastSelect`))) return;
  const target = TARGETS.find(name => inSight(name) && !isGrey(name));
  if (!target || !(await player.press(target, `${FORGE} BtnFastHardening`))) return;
  while (inSight(`${FORGE} BtnHardening`) && text(`${FORGE} BtnHardening`) === '取消') await player.wait();
  await player.wait(FADE);
}
