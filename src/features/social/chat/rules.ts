import type { TableSet } from '#config/TableSet';
import { inMilliseconds } from '#core/time/units';
import type { EChatType } from '#enums';

/** In characters. */
export const LONGEST_LINE = 60;

/** What a developer types to be given things. */
export const isCommand = (text: string): boolean => /^@Res\b/i.test(text);

type Constants = Pick<TableSet, 'constantTpl'>;

/** The stage that a player must have passed to speak in a channel. */
export const chatLimit = ({ constantTpl }: Constants, channel: EChatType): number =>
  constantTpl.getConstantValue(`chat.limit.${channel}`);

export interface HelpTimes {
  /** When the request was made. */
  readonly lastHelp: number;
  /** When it was last repeated; 0 for never. */
  readonly lastHelp2: number;
}

/** From when on a member may ask the guild for help again. */
export function nextHelpTime({ constantTpl }: Constants, { lastHelp, lastHelp2 }: HelpTimes): number {
  const [first, repeated] = constantTpl.getConstantTimes('guild.help');
  return lastHelp2 > 0 ? lastHelp2 + inMilliseconds(repeated) : lastHelp + inMilliseconds(first);
}
