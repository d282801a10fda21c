import type { Entry } from './entries';
import { records } from './faults';
import { names } from './Known';

/** Records and fields that name a thing without handing it out. */
const TAKEN_OR_SHOWN =
  /^ConsumeInfo\.|\.(resId|giftShow|flushPrice)$|^(DestinyGridTpl|GodWareTpl|LimitTaskOpenTpl|RecruitTpl)\./;

/** A thing in a text of things. */
const WRITTEN = /\b(\d+)_(\d+)_\d+/g;
const ITEM = 1;

/** The ruins write their first prizes in the record of a cost. */
const givesAll = (file: string) => file === 'returnStage';

/** All that a row gives to players: "item 30036", "resourceType 28", "role 1001". */
export function* handedOut(entry: Entry): Generator<string> {
  for (const [{ title }, row] of records(entry.table, entry.row)) {
    const isGiven = (field: string) => givesAll(entry.file) || !TAKEN_OR_SHOWN.test(`${title}.${field}`);
    for (const [field, target, name] of names(title, row)) if (isGiven(field)) yield `${target} ${name}`;
    for (const [field, value] of Object.entries(row)) {
      if (typeof value !== 'string' || !isGiven(field)) continue;
      for (const [, type, id] of value.matchAll(WRITTEN))
        yield Number(type) === ITEM ? `item ${id}` : `resourceType ${type}`;
    }
  }
}
