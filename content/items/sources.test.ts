import { expect, test } from 'vitest';
import { entriesOf } from '../compiler/entries';
import { records } from '../compiler/faults';
import { names } from '../compiler/Known';
import { Item } from '../ids';
import { shownBook } from '../welfare/sevenDays';
import { world } from '../world';
import { frameItemId, frameNamed } from './frames';

const entries = entriesOf(world);

/** Records and fields that name an item without handing it out. */
const TAKEN_OR_SHOWN =
  /^ConsumeInfo\.|\.(resId|giftShow|flushPrice)$|^(DestinyGridTpl|GodWareTpl|LimitTaskOpenTpl|RecruitTpl)\./;

/** An item in a text of things. */
const WRITTEN = /\b1_(\d+)_\d+/g;

/** They stand for something that comes by itself: the reels' strength, frames of honour, a book on a poster. */
const onlyShown = [
  Item.RAFFLE_POWER,
  shownBook.id,
  ...['论剑', '扛鼎', '先路', '绝顶', '满座', '开荒', '沉底'].map(name => frameItemId(frameNamed(name))),
];

/** The ruins write their first prizes in the record of a cost. */
const givesAll = (file: string) => file === 'returnStage';

function* handedOut(): Generator<number> {
  for (const entry of entries) {
    for (const [{ title }, row] of records(entry.table, entry.row)) {
      for (const [field, target, name] of names(title, row)) {
        if (target === 'item' && (givesAll(entry.file) || !TAKEN_OR_SHOWN.test(`${title}.${field}`)))
          yield Number(name);
      }
      for (const [field, value] of Object.entries(row)) {
        if (typeof value !== 'string' || TAKEN_OR_SHOWN.test(`${title}.${field}`)) continue;
        for (const [, id] of value.matchAll(WRITTEN)) yield Number(id);
      }
    }
  }
}

test('every item can be got somewhere', () => {
  const got = new Set([...handedOut(), ...onlyShown]);
  const items = entries.filter(({ file }) => file === 'item').map(({ row }) => row);
  const lacking = items.filter(({ id }) => !got.has(Number(id)));
  expect(lacking.map(({ id, name }) => `${id} ${name}`)).toEqual([]);
});
