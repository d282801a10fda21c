import { dal } from '#core/dal';
import { UserDefault } from '#core/storage/UserDefault';
import { EChatType } from '#enums';
import type { ChatInfo } from '#protocol/chat';

/** Stored while a channel has lines that were not seen. */
interface Mark {
  readonly hadView: boolean;
  /** Of its newest line. */
  readonly timeNumber: number;
}

const markKey = (channel: EChatType) => `redPointChat_${channel}`;
const markOf = (channel: EChatType) => UserDefault.getObjectForKey<Mark>(markKey(channel));

/** Keeps the time of the last line seen: each login brings old lines again. */
const seenKey = (channel: EChatType) => `chatSeen_${dal.session.playerInfo?.playerId}_${channel}`;

export const isUnread = (channel: EChatType): boolean => markOf(channel)?.hadView === false;

/** The world never stops talking, so it is never marked. */
export function markUnread({ chatType, time }: ChatInfo): void {
  if (chatType <= EChatType.CHAT_WORLD || (markOf(chatType)?.timeNumber ?? 0) > time) return;
  UserDefault.setObjectForKey(markKey(chatType), { hadView: false, timeNumber: time } satisfies Mark);
}

export const wasSeen = ({ chatType, time }: ChatInfo): boolean =>
  time <= UserDefault.getNumberForKey(seenKey(chatType));

/** The channel is on the screen. */
export function markRead(channel: EChatType): void {
  const mark = markOf(channel);
  if (!mark) return;
  UserDefault.setNumberForKey(seenKey(channel), mark.timeNumber);
  UserDefault.remove(markKey(channel));
  dal.redPoint.updateRedPoint(['redPointChat']);
}
