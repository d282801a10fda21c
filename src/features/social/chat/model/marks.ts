import { dal } from '#core/dal';
import { UserDefault } from '#core/storage/UserDefault';
import { EChatType } from '#enums';
import type { ChatInfo } from '#protocol/chat';

/** Stored while a channel has lines that were not seen. The device keeps one, and says whose it is. */
interface Mark {
  readonly playerId?: number;
  readonly hadView: boolean;
  /** Of its newest line. */
  readonly timeNumber: number;
  /** In the private channel: the partners whose conversations have unread lines. */
  readonly partnerIds?: readonly number[];
}

const markKey = (channel: EChatType) => `redPointChat_${channel}`;

function markOf(channel: EChatType): Mark | undefined {
  const { playerId } = dal.session;
  const mark = UserDefault.getObjectForKey<Mark>(markKey(channel));
  return (mark?.playerId ?? playerId) === playerId ? mark : undefined;
}

/** Keeps the time of the last line seen: each login brings old lines again. */
const seenKey = (channel: EChatType) => `chatSeen_${dal.session.playerId}_${channel}`;

export const isUnread = (channel: EChatType): boolean => markOf(channel)?.hadView === false;

/** The world never stops talking, so it is never marked. */
export function markUnread({ chatType, time, partnerId }: ChatInfo): void {
  if (chatType <= EChatType.CHAT_WORLD) return;
  const { timeNumber = 0, partnerIds = [] } = markOf(chatType) ?? {};
  store(chatType, {
    timeNumber: Math.max(timeNumber, time),
    partnerIds: partnerId ? [...new Set([...partnerIds, partnerId])] : undefined,
  });
}

const store = (channel: EChatType, mark: Omit<Mark, 'hadView'>) =>
  UserDefault.setObjectForKey(markKey(channel), {
    ...mark,
    playerId: dal.session.playerId,
    hadView: false,
  } satisfies Mark);

/** What was on the screen, or is in the mark already. */
export const isKnown = ({ chatType, time }: ChatInfo): boolean =>
  time <= Math.max(UserDefault.getNumberForKey(seenKey(chatType)), markOf(chatType)?.timeNumber ?? 0);

/** The channel is on the screen, or of the private one this partner's conversation alone. */
export function markRead(channel: EChatType, partnerId?: number): void {
  const mark = markOf(channel);
  if (!mark) return;
  const partnerIds = partnerId ? mark.partnerIds?.filter(id => id !== partnerId) : [];
  if (partnerIds?.length) {
    store(channel, { ...mark, partnerIds });
    return;
  }
  UserDefault.setNumberForKey(seenKey(channel), mark.timeNumber);
  UserDefault.remove(markKey(channel));
  dal.redPoint.updateRedPoint(['redPointChat']);
}
