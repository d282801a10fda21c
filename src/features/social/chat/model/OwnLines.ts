import type { ChatInfo } from '#protocol/chat';
import { isCommand } from '../rules';

/** A channel, and in private the other one. */
type Place = Pick<ChatInfo, 'chatType'> & { readonly partnerId?: number };
type Line = Place & Pick<ChatInfo, 'content'>;

const isSamePlace = (one: Place, other: Place) =>
  one.chatType === other.chatType && (one.partnerId ?? 0) === (other.partnerId ?? 0);

const isSpoken = ({ content }: Line) => !isCommand(content);

/**
 * Lines that were sent, until the server confirms them. One that is refused, or lost with the connection, goes back to
 * the text box.
 */
export class OwnLines {
  private sent: Line[] = [];
  private unsaid: Line[] = [];

  /** Notes a line that is being sent. If the same text has failed before, it no longer goes back to the box. */
  note(line: Line): void {
    this.unsaid = this.unsaid.filter(one => !isSamePlace(one, line) || one.content !== line.content);
    this.sent.push(line);
  }

  /** The server answers in order, so what left before it is done; in the other script the words may differ. */
  confirm(line: Place): void {
    const index = this.sent.findIndex(one => isSpoken(one) && isSamePlace(one, line));
    this.sent.splice(0, index + 1);
  }

  /**
   * The server has refused the oldest line that is no command. Commands that were carried out are never confirmed, and
   * may still stand before it.
   */
  refuse(): void {
    const refused = this.sent.find(isSpoken) ?? this.sent.at(-1);
    this.sent = this.sent.filter(one => one !== refused);
    if (refused) this.unsaid.push(refused);
  }

  /** The complete state has come again without the sent lines: none of them was said. */
  loseAll(): void {
    this.unsaid.push(...this.sent.splice(0).filter(isSpoken));
  }

  /** Takes out all that was not said in a place, as one line. Repeated texts are in it once. */
  takeBack(place: Place): string {
    const lines = this.unsaid.filter(one => isSamePlace(one, place));
    this.unsaid = this.unsaid.filter(one => !lines.includes(one));
    return [...new Set(lines.map(({ content }) => content))].join(' ');
  }
}
