import { beforeEach, expect, test } from 'vitest';
import type { TextId } from '#config/schema';
import { traditional } from '#content/compiler/traditional';
import { world } from '#content/world';
import { Label, Node, RichText } from '#engine';
import { ELangType, ErrorCode } from '#enums';
import { startEngine } from '#testing';
import { CompBase } from '../CompBase';
import { dal } from '../dal';
import { UserDefault } from '../storage/UserDefault';
import { builtInTexts } from './builtInTexts';
import { Locale, LocaleDesc, LocaleErrorCode, LocaleFormat, Translate } from './Locale';
import { loadImgText } from './loadImgText';
import { escapeRichText, marked } from './richText';

class Tploader extends CompBase {
  private readonly descriptions = new Map([
    [1001, '青云剑\\n锋利'],
    [1003, ''],
  ]);
  private readonly texts = new Map([
    ['1002', '二'],
    ['1001', '不会问到'],
    ['0', '零'],
    ['welcome', '{0}，{0}！'],
    ['common.ok', '好的'],
  ]);
  readonly desTpl = { getDesc: (id: number) => this.descriptions.get(id) ?? null };
  readonly uiLang = { getLang: (key: string) => this.texts.get(key) ?? null };
}

beforeEach(() => {
  startEngine();
  dal.compose({ tploader: Tploader });
  dal.init();
});

test('a key is looked up in the tables, then in the built-in texts, and else shows itself', () => {
  expect([Locale('welcome'), Locale('common.ok')]).toEqual(['welcome', '确定']);
  dal.tplLoadSuccess();
  const cases: [key: string | number, text: string][] = [
    [1001, '青云剑\n锋利'],
    ['1001', '青云剑\n锋利'],
    [1003, ''],
    ['1002', '二'],
    [1002, '1002'],
    ['0', '零'],
    [0, '0'],
    ['common.ok', '好的'],
    ['common.cancel', '取消'],
    ['no\\nkey', 'no\\nkey'],
    ['constructor', 'constructor'],
  ];
  for (const [key, text] of cases) expect(Locale(key)).toBe(text);
  expect(LocaleFormat('welcome', '$&')).toBe('$&，{0}！');
  expect([Translate('#common.ok'), Translate('common.ok')]).toEqual(['好的', 'common.ok']);
  expect(LocaleErrorCode(20994)).toBe('ErrorCode.20994');
});

test("a row's text shows nothing where it was left out", () => {
  dal.tplLoadSuccess();
  const written = 1001 as unknown as TextId;
  expect([LocaleDesc(written), LocaleDesc(0), LocaleDesc(undefined)]).toEqual(['青云剑\n锋利', '', '']);
  // @ts-expect-error As a key, a text that was left out would show "0".
  expect(Locale(written)).toBe(LocaleDesc(written));
});

test("what is filled into a rich text marks nothing up, unless it is the game's own", () => {
  const rich = new Node().addComponent(RichText);
  const shown = (...values: unknown[]) => {
    loadImgText(rich, '<b>胜者</b>{0}{1}'.setValues(...values));
    const pieces = rich.lines.flatMap(line => line.pieces).slice(1);
    return [pieces.map(({ text }) => text).join(''), pieces.some(({ style }) => style.size === 99)];
  };
  rich.wrap = false;
  expect(shown('<SIZE=99>甲', '</b>')).toEqual(['<SIZE=99>甲</b>', false]);
  expect(shown('<', 'size=99>甲')).toEqual(['<size=99>甲', false]);
  expect(shown('#img#icon#img_end#', '')).toEqual(['#img#icon#img_end#', false]);
  expect(shown('1<2 >_< #3', 4)).toEqual(['1<2 >_< #34', false]);
  expect(shown('&lt;', '&')).toEqual(['&lt;&', false]);
  expect(shown(marked('<size=99>{0}</size>'.setValues('<i>')), '')).toEqual(['<i>', true]);
  const label = Object.assign(new Node().addComponent(Label), { text: escapeRichText(escapeRichText('<b>甲')) });
  expect(label.lines.map(({ text }) => text)).toEqual(['<b>甲']);
});

const statusCodes = Object.values(ErrorCode).filter(code => typeof code === 'number');
const FIRST_FEATURE_CODE = 256;

test("every feature's status code has a text in the world", () => {
  const keys = Object.values(world).flatMap(folder => Object.keys(folder.texts ?? {}));
  const wanted = statusCodes.filter(code => code >= FIRST_FEATURE_CODE).map(code => `ErrorCode.${code}`);
  expect(keys).toEqual(expect.arrayContaining(wanted));
});

test('every general status code has a text, also as the answer to a login', () => {
  for (const code of statusCodes.filter(code => code < FIRST_FEATURE_CODE)) {
    expect(LocaleErrorCode(code)).not.toContain('ErrorCode');
    expect(Locale(`common_connectStatusCode.${code}`)).toBe(LocaleErrorCode(code));
  }
});

test('built-in texts are written in both scripts as the build writes the others', () => {
  const { setting_game_112: nameOfSimplified, ...texts } = builtInTexts;
  const both = Object.values(texts);
  expect(both.map(([, own]) => own)).toEqual(traditional(both.map(([simplified]) => simplified)));
  expect(nameOfSimplified).toEqual(['简体中文', '简体中文']);
  UserDefault.setNumberForKey('langType', ELangType.TW);
  expect(Locale('common.ok')).toBe('確定');
});

test('texts show pictures', () => {
  const rich = new Node().addComponent(RichText);
  loadImgText(rich, '用#img#ui/a#img_end#换#img#ui/b#img_end#');
  expect(rich.text).toBe("用<img src='ui/a'/>换<img src='ui/b'/>");
});
