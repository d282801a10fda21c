import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { UserDefault } from '#core/storage/UserDefault';
import { MessageFunctionOpen } from '#ui/kit/queue/messages';

/** Functions that fit into one popup. */
const ROOM = 12;

const flagOf = (row: tpl.FunctionOpenTpl) => `${dal.session.playerId}_${row.id()}`;

export const markPresented = (row: tpl.FunctionOpenTpl): void => UserDefault.setBooleanForKey(flagOf(row), true);

const isPresented = (row: tpl.FunctionOpenTpl): boolean => UserDefault.getBooleanForKey(flagOf(row));

/**
 * Returns the functions that are news on this device, or will be once they open. What was open at the player's first
 * login here never is.
 */
export function unpresented(
  rows: readonly tpl.FunctionOpenTpl[],
  isOpen: (row: tpl.FunctionOpenTpl) => boolean,
): tpl.FunctionOpenTpl[] {
  const key = `openAtFirstLogin_${dal.session.playerId}`;
  const idsAtFirst = UserDefault.getObjectForKey<number[]>(key) ?? rows.filter(isOpen).map(row => row.id());
  UserDefault.setObjectForKey(key, idsAtFirst);
  return rows.filter(row => !idsAtFirst.includes(row.id()) && !isPresented(row));
}

/** Presents those of some opened functions that the player has not been shown on this device. */
export function presentFunctions(rows: readonly tpl.FunctionOpenTpl[]): void {
  const news = rows.filter(row => !isPresented(row));
  for (let first = 0; first < news.length; first += ROOM)
    dal.mq.push(new MessageFunctionOpen(news.slice(first, first + ROOM)));
}
