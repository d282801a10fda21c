import { expect, test } from 'vitest';
import { ServiceEventEmitter } from './ServiceEventEmitter';

const make = () => {
  const heard: string[] = [];
  const emitter = new ServiceEventEmitter<{ mail: [text: string]; rank: [] }>();
  const hear = (name: string) => (text?: string) => heard.push(name + (text ?? ''));
  return { heard, emitter, hear };
};

test('the newest listener hears first, and one for once only once', () => {
  const { heard, emitter, hear } = make();
  emitter.on('mail', hear('a')).once('mail', hear('b')).on('mail', hear('c'));
  emitter.emit('mail', '1');
  emitter.emit('mail', '2');
  expect(heard).toEqual(['c1', 'b1', 'a1', 'c2', 'a2']);
});

test('listeners that come during an emission wait for the next one, those that go are passed over', () => {
  const { heard, emitter, hear } = make();
  const old = hear('old');
  emitter.on('mail', old).once('mail', () => {
    emitter.off('mail', old);
    emitter.on('mail', hear('new'));
  });
  emitter.emit('mail', '1');
  expect(heard).toEqual([]);
  emitter.emit('mail', '2');
  expect(heard).toEqual(['new2']);
});

test('removing takes every listener with the callback, one name or all', () => {
  const { heard, emitter, hear } = make();
  const twice = hear('twice');
  emitter.removeAllListeners();
  emitter.on('mail', twice).on('mail', hear('mail')).on('mail', twice).on('rank', hear('rank'));
  emitter.off('mail', twice);
  emitter.emit('mail', '');
  emitter.removeAllListeners('mail');
  emitter.emit('mail', '');
  emitter.emit('rank');
  emitter.removeAllListeners();
  emitter.emit('rank');
  expect(heard).toEqual(['mail', 'rank']);
});

test('a listener that throws ends the emission and stays', () => {
  const { heard, emitter, hear } = make();
  emitter.on('mail', hear('older')).once('mail', () => {
    throw new Error('broken');
  });
  expect(() => emitter.emit('mail', '')).toThrow('broken');
  expect(() => emitter.emit('mail', '')).toThrow('broken');
  expect(heard).toEqual([]);
});
