/*
 * Exercises the small helpers of this folder: watching, binding, the linked list, step times, size
 * texts and the language label. Most tests gather what callbacks or the console receive and
 * compare it whole, so a missing, extra or misplaced call fails. Those that need nodes, the clock
 * or state kept per engine start an engine first.
 */
import { expect, test, vi } from 'vitest';
import { engine, Node } from '#engine';
import { startEngine, turn } from '#testing';
import { Binder, bind } from './Binder';
import { ByteFormat } from './ByteFormat';
import { i18nLabel } from './i18nLabel';
import { LinkedList } from './LinkedList';
import { TimeConsoleUtils } from './TimeConsoleUtils';
import { obArrayClear, obArraySet, watchArray, watchProperty } from './Watcher';

test('a watched property tells each new value to the listeners that live', async () => {
  startEngine();
  const hero = { level: 1, name: 'Yun' };
  const [stays, goes] = [new Node(), new Node()];
  const calls: unknown[] = [];
  watchProperty(hero, 'level', value => calls.push(['stays', value]), stays);
  watchProperty(hero, 'level', value => calls.push(['goes', value]), goes);
  // Writing the value already held calls nobody.
  hero.level = 1;
  hero.level = 2;
  goes.destroy();
  hero.level = 3;
  // Listeners run from the last added to the first, so goes comes before stays until its node is
  // destroyed.
  expect(calls).toEqual([
    ['goes', 2],
    ['stays', 2],
    ['stays', 3],
  ]);
  // One repeating timer serves the observers of an engine. It stops itself once a sweep finds no
  // listener left, hence the turn before the next count.
  expect(engine.clock.pending).toBe(1);
  stays.destroy();
  await turn();
  expect(engine.clock.pending).toBe(0);

  const warn = vi.spyOn(console, 'warn').mockReturnValue();
  // The new object only inherits name, and a property that it does not hold itself is refused with
  // a warning.
  expect(watchProperty(Object.create(hero) as typeof hero, 'name', () => {}, stays)).toBeUndefined();
  expect(warn).toHaveBeenCalledWith('cat not watch key:name');
  warn.mockRestore();
});

test('a watched array tells its changes', () => {
  startEngine();
  const list = [3, 1, 2];
  const seen: string[] = [];
  // The callback gets the live array, so it is joined at once to keep its content at that moment.
  watchArray(list, array => seen.push(array.join()), new Node());
  list.sort();
  expect(list.push(4)).toBe(4);
  // Index 0 already holds 1 after the sort, so this adds no entry, and neither does the second
  // clear below.
  obArraySet(list, 0, 1);
  obArraySet(list, 0, 9);
  obArrayClear(list);
  obArrayClear(list);
  expect(seen).toEqual(['1,2,3', '1,2,3,4', '9,2,3,4', '']);
});

test('bound properties follow until their binder is cleared', () => {
  startEngine();
  const source = { level: 1, title: 'novice' };
  const label = Object.assign(new Node(), { text: '', title: '' });
  const binder = new Binder();
  binder.create(label, 'text', source, 'level', level => `Lv.${level}`);
  bind(label, 'title', source, 'level', 'title');
  expect([label.text, label.title]).toEqual(['Lv.1', 'novice']);
  // Only level is watched. The new title is copied when level changes on the next line, not here.
  source.title = 'master';
  source.level = 2;
  expect([label.text, label.title]).toEqual(['Lv.2', 'master']);
  binder.clear();
  source.level = 3;
  // Clearing disables what the binder keeps; the title was bound without it and is not covered.
  expect(label.text).toBe('Lv.2');
});

test('a linked list keeps its order', () => {
  const list = new LinkedList<string>();
  const values = () => {
    const found = [];
    for (let node = list.head; node; node = node.next) found.push(node.value);
    return found.join('');
  };
  // A position beyond the end appends, so b becomes the head of the empty list.
  list.insert('b', 5);
  list.insert('a', 0);
  list.addLast('d');
  list.insert('c', 2);
  list.insert('e', 99);
  expect([values(), list.count, list.last?.value, list.find('c')?.next?.value]).toEqual(['abcde', 5, 'e', 'd']);
  list.remove('a');
  list.remove('x');
  list.remove('c');
  list.removeLast();
  expect([values(), list.count]).toEqual(['bd', 2]);
  list.removeLast();
  list.removeLast();
  // The list is already empty here, and the count must stay 0 rather than fall below it.
  list.removeLast();
  expect([list.head, list.last, list.count]).toEqual([undefined, undefined, 0]);
});

test('the time between two steps is logged', () => {
  const { platform } = startEngine();
  const log = vi.spyOn(console, 'log').mockReturnValue();
  TimeConsoleUtils.timeLog({ type: 'load', des: 'begin' });
  platform.time += 30;
  TimeConsoleUtils.timeLog({ type: 'load' });
  platform.time += 20;
  TimeConsoleUtils.timeLog({ type: 'load', des: 'end' });
  // The steps fall 0, 30 and 50 ms after the first: 50 - 30 gives 20, and 50 - 0 gives 50.
  expect(log).toHaveBeenLastCalledWith('==延迟时间===: load\n当前延迟: 20ms\n总延迟: 50ms\nend');
  // Starting anew drops the three earlier moments, so the opening line is printed again.
  TimeConsoleUtils.timeLog({ type: 'load', isInit: true });
  expect(log).toHaveBeenLastCalledWith('==延迟时间===========: load\n');
  log.mockRestore();
});

test('sizes are written in MB, KB or bytes', () => {
  // The limits are exclusive: 1024 is not above the base and stays in bytes, while 1536 / 1024
  // gives 1.50KB.
  expect([2_621_440, 1536, 1024].map(bytes => ByteFormat(bytes))).toEqual(['2.50MB', '1.50KB', '1024.00byte']);
});

test('labels show the text of a key', () => {
  startEngine();
  const label = new Node().addComponent(i18nLabel);
  label.text = 'as designed';
  label.langKey = '';
  expect(label.text).toBe('as designed');
  // A key that differs from the current one is looked up and replaces the designed text.
  label.langKey = 'common.ok';
  expect(label.text).toBe('确定');
});
