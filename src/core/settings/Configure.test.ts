import { expect, test, vi } from 'vitest';
import { chineseScript } from '#engine/platform/chineseScript';
import { ELangType, ERechargePriceType } from '#enums';
import { startEngine } from '#testing';
import { UserDefault } from '../storage/UserDefault';
import { buildSettings } from './buildSettings';
import { Configure } from './Configure';

test("the language is the player's choice, else the build's, else the one that the device asks for", () => {
  const { platform } = startEngine();
  expect(Configure.i18n).toBe(ELangType.CN);
  platform.script = 'Hant';
  expect(Configure.i18n).toBe(ELangType.TW);
  vi.spyOn(buildSettings, 'language', 'get').mockReturnValue(ELangType.CN);
  expect(Configure.i18n).toBe(ELangType.CN);
  UserDefault.setNumberForKey('langType', ELangType.TW);
  expect(Configure.i18n).toBe(ELangType.TW);
  UserDefault.setNumberForKey('langType', 9);
  expect(Configure.i18n).toBe(ELangType.CN);
});

test.each([
  [['zh-TW', 'zh', 'en'], 'Hant'],
  [['zh-HK'], 'Hant'],
  [['zh-Hant'], 'Hant'],
  [['en-GB', 'zh-MO'], 'Hant'],
  [['zh-Hans-HK', 'zh-TW'], 'Hans'],
  [['zh', 'zh-TW'], 'Hans'],
  [['en-US@posix', 'ja'], undefined],
  [[], undefined],
])('who reads %j writes %s', (languages, script) => {
  expect(chineseScript(languages)).toBe(script);
});

test('the address of a service may end with a slash', () => {
  vi.spyOn(buildSettings, 'hubSite', 'get').mockReturnValue('https://hub.example/');
  vi.spyOn(buildSettings, 'reportApi', 'get').mockReturnValue('https://hub.example/reports');
  expect([Configure.getHubSite(), Configure.getReportApi()]).toEqual([
    'https://hub.example',
    'https://hub.example/reports',
  ]);
});

test('prices have the sign of their kind', () => {
  const signs = [ERechargePriceType.NONE, ERechargePriceType.OVERSEAS].map(Configure.getPayIconStr);
  expect(signs).toEqual(['￥', '$']);
});

test('the screen is measured when it is asked for', () => {
  startEngine().platform.resize(640, 1300, 60, 40);
  expect([Configure.winSize.height, Configure.safeAreaSize.height]).toEqual([1300, 1200]);
});
