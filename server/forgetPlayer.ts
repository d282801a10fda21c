import type { GameServer } from './frame/GameServer';

interface Gone {
  readonly id: number;
  readonly name: string;
}

type Fields = { [name: string]: unknown };

/** What others read in place of a deleted player's name. */
export const NOBODY = '归隐的道友';

/** Fields beside a name that tell whose it is. */
const BEARER = ['playerId', 'unitId', 'senderId'];

/** Fields of a line of chat that tell who said it, and to whom. */
const SPEAKERS = ['playerId', 'partnerId'];

/**
 * Takes a deleted player out of what others keep. Their lists, reports, replays and letters lose the name, and their chat
 * loses the lines from and to the player.
 */
export function forgetPlayer({ store }: GameServer, gone: Gone): void {
  for (const text of [String(gone.id), mentionOf(gone)]) {
    for (const [, value] of store.find(text)) eraseFrom(value, gone);
  }
}

const mentionOf = ({ name }: Gone) => `@${name}`;

const isIn = (fields: Fields, idFields: readonly string[], { id }: Gone) => idFields.some(name => fields[name] === id);

const isWithGone = (line: Fields, gone: Gone): boolean =>
  isIn(line, SPEAKERS, gone) || String(line.content).split(' ').includes(mentionOf(gone));

function eraseFrom(value: unknown, gone: Gone): void {
  if (typeof value !== 'object' || value === null) return;
  const fields = value as Fields;
  if (Array.isArray(fields.lines)) fields.lines = fields.lines.filter(line => !isWithGone(line, gone));
  if ('name' in fields && isIn(fields, BEARER, gone)) fields.name = NOBODY;
  for (const inner of Object.values(fields)) eraseFrom(inner, gone);
}
