import type { ChatInfo } from '#protocol/chat';
import { isCommand } from '../rules';

/** A channel, and in private the other one. */
type Place = Pick<ChatInfo, 'chatType'> & { readonly partnerId?: number };
type Line = Place & Pick<ChatInfo, 'content'>;

const isSamePlace = (one: Place, other: Place) =>
  one.chatType === other.chatType && (one.partnerId ?? 0) === (other.partnerId ?? 0);

const isSpoken = ({ content }: Line) => !isCommand(content);

/** The lines that have left, until they are heard: one that is refused, or lost with the line, goes back to the box. */
export class OwnLines {
  private sent: Line[] = [];
  private unsaid: Line[] = [];

  /** What was not said before, and is said now, does not come back. */
  note(line: Line): void {
    this.unsaid = this.unsaid.filter(one => !isSamePlace(one, line) || one.content !== line.content);
    this.sent.push(line);
  }

  /** The server answers in order, so what left before it is done; in the other script the words may differ. */
  hear(line: Place): void {
    const index = this.sent.findIndex(one => isSpoken(one) && isSamePlace(one, line));
    this.sent.splice(0, index + 1);
  }

  /** A command that was carried out is never heard, and may still stand before the refused line. */
  refuse(): void {
    const refused = this.sent.find(isSpoken) ?? this.sent.at(-1);
    this.sent = this.sent.filter(one => one !== refused);
    if (refused) this.unsaid.push(refused);
  }

  /** The whole state has come again, and none of them with it. */
  loseAll(): void {
    this.unsaid.push(...this.sent.splice(0).filter(isSpoken));
  }

  /** All that was not said there, as one line, however often it was tried. It is given once. */
  takeBack(place: Place): string {
    const lines = this.unsaid.filter(one => isSamePlace(one, place));
    this.unsaid = this.unsaid.filter(one => !lines.includes(one));
    return [...new Set(lines.map(({ content }) => content))].join(' ');
  }
}
