import { expect, test, vi } from 'vitest';
import { engine, Node } from '#engine';
import { startEngine, turn } from '#testing';
import { Binder, bind } from './Binder';
import { CallbackFunction } from './CallbackFunction';
import { GlobalEvent } from './GlobalEvent';
import { obArrayClear, obArraySet, watchArray, watchProperty } from './Watcher';

test('callbacks run target by target, the last added first', () => {
  const calls: string[] = [];
  const event = new CallbackFunction<[string]>();
  const target = { name: 'target' };
  const first = function (this: unknown, value: string) {
    calls.push(`first ${value} ${this === target}`);
  };
  const second = (value: string) => {
    calls.push(`second ${value}`);
    event.removeListener(second, target);
  };
  const own = function (this: unknown, value: string) {
    calls.push(`own ${value} ${this === undefined}`);
  };
  event.addListener(first, target);
  event.addListener(own);
  event.addListener(second, target);
  event.addListener(second, target);
  event.invoke('a');
  event.invoke('b');
  expect(calls).toEqual(['second a', 'first a true', 'own a true', 'first b true', 'own b true']);
  event.clear();
  expect(event.hasListener(first, target)).toBe(false);
});

test('global listeners end with the component', () => {
  startEngine();
  const node = new Node();
  engine.stage.root.addChild(node);
  node.addComponent(GlobalEvent);
  const listener = vi.fn();
  GlobalEvent.instance.on(GlobalEvent.SDK_EVENT, listener);
  GlobalEvent.instance.emit(GlobalEvent.SDK_EVENT, { eventName: 'init', eventData: true });
  expect(listener).toHaveBeenCalledExactlyOnceWith({ eventName: 'init', eventData: true });
  node.destroy();
  GlobalEvent.instance.emit(GlobalEvent.SDK_EVENT, { eventName: 'init' });
  expect(listener).toHaveBeenCalledTimes(1);
});

test('a watched property tells each new value to the listeners that live', async () => {
  startEngine();
  const hero = { level: 1, name: 'Yun' };
  const [stays, goes] = [new Node(), new Node()];
  const calls: unknown[] = [];
  watchProperty(hero, 'level', value => calls.push(['stays', value]), stays);
  watchProperty(hero, 'level', value => calls.push(['goes', value]), goes);
  hero.level = 1;
  hero.level = 2;
  goes.destroy();
  hero.level = 3;
  expect(calls).toEqual([
    ['goes', 2],
    ['stays', 2],
    ['stays', 3],
  ]);
  expect(engine.clock.pending).toBe(1);
  stays.destroy();
  await turn();
  expect(engine.clock.pending).toBe(0);

  const warn = vi.spyOn(console, 'warn').mockReturnValue();
  expect(watchProperty(Object.create(hero) as typeof hero, 'name', () => {}, stays)).toBeUndefined();
  expect(warn).toHaveBeenCalledWith('cat not watch key:name');
  warn.mockRestore();
});

test('a watched array tells its changes', () => {
  startEngine();
  const list = [3, 1, 2];
  const seen: string[] = [];
  watchArray(list, array => seen.push(array.join()), new Node());
  list.sort();
  expect(list.push(4)).toBe(4);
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
  source.title = 'master';
  source.level = 2;
  expect([label.text, label.title]).toEqual(['Lv.2', 'master']);
  binder.clear();
  source.level = 3;
  expect(label.text).toBe('Lv.2');
});
