/*
 * Checks what this folder's index exports, so an enum left out there is not covered. The first
 * name declared for a number counts as its main one, so a numbered name must stand before its
 * second name.
 */
import { expect, test } from 'vitest';
import * as enums from '.';

/** Ends with its number, and so says nothing about it. */
const NUMBERED = /\d$/;

test.each(Object.entries(enums))(
  '%s has one number for each name, the one in the name if there is one, and a second name for numbered ones alone',
  (_, members) => {
    const first = new Map<number, string>();
    for (const [name, value] of Object.entries(members)) {
      // Numeric enums also map each number back to a name; those entries hold strings.
      if (typeof value !== 'number') continue;
      const number = /^(?:TYPE|Type)_?(\d+)$/.exec(name)?.[1];
      if (number) expect([name, value]).toEqual([name, Number(number)]);
      const other = first.get(value);
      if (other === undefined) first.set(value, name);
      else expect([other, name, NUMBERED.test(other) && !NUMBERED.test(name)]).toEqual([other, name, true]);
    }
  },
);
