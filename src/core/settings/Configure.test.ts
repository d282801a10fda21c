import { expect, test } from 'vitest';
import { ELangType, ERechargePriceType } from '#enums';
import { startEngine } from '#testing';
import { UserDefault } from '../storage/UserDefault';
import { buildSettings } from './buildSettings';
import { Configure } from './Configure';

test("the language is the player's choice, else the build's", () => {
  startEngine();
  expect(Configure.i18n).toBe(buildSettings.language);
  UserDefault.setNumberForKey('langType', ELangType.TW);
  expect(Configure.i18n).toBe(ELangType.TW);
  UserDefault.setNumberForKey('langType', 9);
  expect(Configure.i18n).toBe(buildSettings.language);
});

test('prices have the sign of their kind', () => {
  const signs = [ERechargePriceType.NONE, ERechargePriceType.OVERSEAS].map(Configure.getPayIconStr);
  expect(signs).toEqual(['￥', '$']);
});

test('the screen is measured when it is asked for', () => {
  startEngine().platform.resize(640, 1300, 60, 40);
  expect([Configure.winSize.height, Configure.safeAreaSize.height]).toEqual([1300, 1200]);
});
