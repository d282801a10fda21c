import type { EGuiGuFreelyGiftType } from '#enums';
import type { ActGiftInfo } from '#protocol/actGift';
import type { Player } from '#server/frame/Player';
import { type Run, runState } from '../runs';

/** One entry for each gift that was bought in the run. */
export const purchases = runState('gifts', (): ActGiftInfo[] => []);

export const timesBought = (player: Player, run: Run, giftId: number): number =>
  purchases(player, run).find(({ id }) => id === giftId)?.buy ?? 0;

/** A pass is the first gift of its type. */
export function hasPass(player: Player, run: Run, type: EGuiGuFreelyGiftType | undefined): boolean {
  if (type === undefined) return false;
  const row = player.server.content.guiGuFreelyGiftTpl.getTplForTypeActId(run.id, type).at(0);
  return row !== undefined && timesBought(player, run, row.giftId()) > 0;
}

export function notePurchase(player: Player, run: Run, id: number, num: number): ActGiftInfo {
  const entry = { id, buy: timesBought(player, run, id) + num, time: player.server.now() };
  const entries = purchases(player, run);
  const place = entries.findIndex(one => one.id === id);
  entries[place < 0 ? entries.length : place] = entry;
  return entry;
}
