import { expect, test } from 'vitest';
import { EHeadResType, ELangType, EQualityType } from '#enums';
import { startEngine } from '#testing';
import { CompBase } from '../CompBase';
import { dal } from '../dal';
import { ArrayUtil } from './ArrayUtil';
import { DeepCopy } from './DeepCopy';
import { enumConvertList } from './enumConvertList';
import { PathUtils } from './PathUtils';
import { GetRewardQuality, getShowQuality } from './quality';
import { redact } from './redact';

test('lists lose doubles and values, and shuffled ones keep all they had', () => {
  const list = [1, 2, 1, 3];
  expect(ArrayUtil.noRepeated(list)).toEqual([1, 2, 3]);
  ArrayUtil.removeItem(list, 1);
  ArrayUtil.removeItem(list, 9);
  expect(list).toEqual([2, 1, 3]);
  expect(ArrayUtil.fisherYatesShuffle(list)).toBe(list);
  expect(ArrayUtil.confound(list).sort()).toEqual([1, 2, 3]);
  expect(list).toContain(ArrayUtil.getRandomValueInArray(list));
  expect(ArrayUtil.getRandomValueInArray([])).toBeUndefined();
});

test('deep copies share nothing and keep their classes', () => {
  class Hero {
    gear = [{ id: 1 }];
    byPlace = new Map([[1, { id: 2 }]]);
    bytes = new Uint8Array([1, 2]);
    get first() {
      return this.gear[0];
    }
  }
  const hero = new Hero();
  const copy = DeepCopy(hero);
  expect(copy).toEqual(hero);
  expect(copy.first).not.toBe(hero.first);
  expect(copy.byPlace.get(1)).not.toBe(hero.byPlace.get(1));
  expect(copy.bytes).not.toBe(hero.bytes);
});

test('the values of an enumeration, in order', () => {
  enum Words {
    B = 'b',
    A = 'a',
  }
  enum Numbered {
    TYPE_4 = 4,
    MEANING = TYPE_4,
    TYPE_2 = 2,
  }
  expect(enumConvertList(ELangType)).toEqual([0, 1, 2]);
  expect(enumConvertList(ELangType, ELangType.NONE)).toEqual([1, 2]);
  expect(enumConvertList(Words)).toEqual(['b', 'a']);
  expect(enumConvertList(Numbered)).toEqual([4, 2]);
});

test('paths lose the endings of their kind alone', () => {
  const paths = ['icon/a.png', 'icon/a.jpg', 'icon/a.webp', 'a.png.b', undefined];
  expect(paths.map(PathUtils.realImagePath)).toEqual(['icon/a', 'icon/a', 'icon/a.webp', 'a.png.b', '']);
  expect(PathUtils.realSpinePath('spine/a.json')).toBe('spine/a');
});

test('rewards have the quality of what they give', () => {
  const row = (quality: number) => ({ quality: () => quality });
  class Tploader extends CompBase {
    itemTpl = { getItem: (id: number) => (id === 7 ? row(5) : null) };
    roleTpl = { getRoleTpl: () => row(3) };
    resourceTpl = { getResourceTpl: (kind: number) => row(kind === EHeadResType.COIN ? 2 : 0) };
  }
  startEngine();
  dal.compose({ tploader: Tploader });
  dal.init();
  expect(GetRewardQuality(7, EHeadResType.GOODS)).toBe(5);
  expect(GetRewardQuality(8, EHeadResType.GOODS)).toBe(0);
  expect(GetRewardQuality(7, EHeadResType.ROLE)).toBe(3);
  expect(GetRewardQuality(0, EHeadResType.COIN)).toBe(2);
  expect([0, 1, 12, 20].map(quality => getShowQuality(quality))).toEqual([1, 1, 12, 12]);
  expect(getShowQuality(EQualityType.GUIYI3, EQualityType.GUIYI)).toBe(15);
});

test('log lines keep secrets', () => {
  const login = { accountId: 'yun', validateCode: 'abc', sdk: { accessToken: 'def', uid: 7 } };
  expect(redact(login)).toBe('{"accountId":"yun","sdk":{"uid":7}}');
});
