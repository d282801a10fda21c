import { test } from 'vitest';
import { settleLedger } from '#ui/kit/sample/ledger/steps';
import { playExhibit } from './playExhibit';

test('the ledger passes the same steps as in Node.js', () =>
  playExhibit('Ledger', game =>
    settleLedger({ tap: name => game.tap(name), read: (name, part) => game.read(name, part) }),
  ));
