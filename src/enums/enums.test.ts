import { expect, test } from 'vitest';
import * as enums from '.';

test.each(Object.entries(enums))(
  '%s has one number for each name, the one in the name if there is one',
  (_, members) => {
    const named = Object.entries(members).filter(([, value]) => typeof value === 'number');
    expect(new Set(named.map(([, value]) => value)).size).toBe(named.length);
    for (const [name, value] of named) {
      const number = /^(?:TYPE|Type)_?(\d+)$/.exec(name)?.[1];
      if (number) expect([name, value]).toEqual([name, Number(number)]);
    }
  },
);
