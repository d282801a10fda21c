import { test } from 'vitest';
import { settleLedger } from '#sample/steps';
import { playExhibit } from './playExhibit';

test('the sample window passes the same steps as in Node.js', () =>
  playExhibit('Sample', game =>
    settleLedger({ tap: name => game.tap(name), read: (name, part) => game.read(name, part) }),
  ));
