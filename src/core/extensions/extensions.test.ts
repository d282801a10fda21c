import { expect, test } from 'vitest';
import '.';

test('placeholders are filled one after the other, each at its first place', () => {
  const cases: [text: string, values: unknown[], filled: string][] = [
    ['第{0}层{1}', [3, 'A'], '第3层A'],
    ['{0}-{0}', [7], '7-{0}'],
    ['{1}', ['x'], '{1}'],
    ['{0}', ['a', 'b'], 'a'],
    ['{0}{1}', ['{1}', 'b'], 'b{1}'],
    ['{0}来了', ["$& $' $1"], "$& $' $1来了"],
  ];
  for (const [text, values, filled] of cases) expect(text.setValues(...values)).toBe(filled);
  expect('{0}!'.setValuesAndToArray(['a'], ['b'])).toEqual(['a!', 'b!']);
});

test('what looks like JSON', () => {
  for (const text of [' {} ', '[1]', '{\r\n"a": 1}']) expect(text.isJsonFormat()).toBe(true);
  for (const text of ['', '{', 'a{}', '{]', '1']) expect(text.isJsonFormat()).toBe(false);
});

test('maps give their keys and values as lists', () => {
  const map = new Map([
    [2, 'b'],
    [1, 'a'],
  ]);
  expect([map.keyArray(), map.valueArray()]).toEqual([
    [2, 1],
    ['b', 'a'],
  ]);
});
