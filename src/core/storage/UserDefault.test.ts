import { expect, test } from 'vitest';
import { startEngine } from '#testing';
import { UserDefault } from './UserDefault';

test('values of each type come back, and absent ones give the default', () => {
  const { storage } = startEngine().platform;
  expect(UserDefault.getBooleanForKey('MusicState', true)).toBe(true);
  expect(UserDefault.getBooleanForKey('SkipState')).toBe(false);
  expect(UserDefault.getNumberForKey('manualServerSelection')).toBe(0);
  expect(UserDefault.getStringForKey('name')).toBe('');
  expect(UserDefault.getObjectForKey('list')).toBeUndefined();

  UserDefault.setBooleanForKey('MusicState', false);
  UserDefault.setNumberForKey('manualServerSelection', 3);
  UserDefault.setStringForKey('name', '');
  const stored = { ids: [1, 2] };
  UserDefault.setObjectForKey('list', stored);
  expect(UserDefault.getBooleanForKey('MusicState', true)).toBe(false);
  expect(UserDefault.getNumberForKey('manualServerSelection', 7)).toBe(3);
  expect(UserDefault.getStringForKey('name', 'nobody')).toBe('');
  expect(UserDefault.getObjectForKey('list')).toEqual(stored);
  expect(UserDefault.getObjectForKey('list')).not.toBe(stored);
  expect([...storage.entries.keys()]).toEqual(['MusicState', 'manualServerSelection', 'name', 'list']);

  UserDefault.remove('MusicState');
  expect(UserDefault.getBooleanForKey('MusicState', true)).toBe(true);
});

test('a text that does not read as the asked type counts as absent', () => {
  startEngine();
  for (const text of ['', 'maybe', '{broken', 'null', '12px']) {
    UserDefault.setStringForKey('key', text);
    expect(UserDefault.getBooleanForKey('key', true)).toBe(true);
    expect(UserDefault.getNumberForKey('key', 5)).toBe(5);
    expect(UserDefault.getObjectForKey('key', [])).toEqual([]);
  }
});
