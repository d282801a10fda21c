import { EChatType } from '#enums';
import { type ChatInfo, ChatService } from '#protocol/chat';
import type { Draft } from '#protocol/wire';
import type { Player } from '#server/frame/Player';
import { headOf, noteSeen } from '#server/people/cards';

export type Line = Draft<ChatInfo> & { readonly id: number; readonly time: number; readonly content: string };

/** What is said, or shown; now, unless it has a time. */
export type Words = Partial<Pick<Line, 'content' | 'shareInfo' | 'time'>>;

export interface Log {
  lines: Line[];
}

export const emptyLog = (): Log => ({ lines: [] });

const KEPT_LINES = 50;

export function lineOf(speaker: Player, chatType: EChatType, words: Words): Line {
  const { server } = speaker;
  const { content = '', shareInfo, time = server.now() } = words;
  // A notice may be about somebody who is away.
  if (chatType !== EChatType.CHAT_SYSTEM) noteSeen(speaker, time);
  const id = ++server.store.get('chat/count', () => ({ last: 0 })).last;
  return { ...headOf(speaker), id, chatType, content, shareInfo, time };
}

/** Keeps a line for later logins, and sends it to those who listen now. */
export function deliver(line: Line, log: Log, listeners: readonly Player[]): void {
  log.lines = [...log.lines, line].slice(-KEPT_LINES);
  for (const listener of listeners) listener.service(ChatService).ChatResponse({ chat: [line] });
}
