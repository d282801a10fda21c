import { expect, test, vi } from 'vitest';
import { engine, Node } from '#engine';
import { startEngine } from '#testing';
import { CallbackFunction } from './CallbackFunction';
import { GlobalEvent } from './GlobalEvent';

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
