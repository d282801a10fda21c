import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { UserDefault } from '#core/storage/UserDefault';
import { MessageFunctionOpen } from '#ui/kit/queue/messages';

const flagOf = (row: tpl.FunctionOpenTpl) => `${dal.session.playerId}_${row.id()}`;

export const markPresented = (row: tpl.FunctionOpenTpl): void => UserDefault.setBooleanForKey(flagOf(row), true);

/** Queues one popup for those of some opened functions that the player has not been shown on this device. */
export function presentFunctions(rows: readonly tpl.FunctionOpenTpl[]): void {
  const news = rows.filter(row => !UserDefault.getBooleanForKey(flagOf(row)));
  if (news.length > 0) dal.mq.push(new MessageFunctionOpen(news));
}
