import { expect, test } from 'vitest';
import { ELangType } from '#enums';
import { startEngine } from '#testing';
import { UserDefault } from '../storage/UserDefault';
import { transcriber } from './playersScript';

test('what players write in traditional script stays as it is, the rest is converted', () => {
  startEngine();
  UserDefault.setNumberForKey('langType', ELangType.TW);
  const transcribe = transcriber();
  const own = [
    // Every character exists in simplified script, too.
    ...['只是', '第一只有他', '后羿', '太后', '余小山', '里程', '十里桃花', '北斗', '好凶', '晒晒被子'],
    ...['皇后駕到', '余家的乾飯', '里長說干戈已起', '張三丰拮据', '好傢伙'],
  ];
  expect(own.map(transcribe)).toEqual(own);
  const simplified = ['我后悔了', '然后呢', '第几次', '怎么', '在那里面', '白有余', '马'];
  expect(simplified.map(transcribe)).toEqual(['我後悔了', '然後呢', '第幾次', '怎麼', '在那裡面', '白有餘', '馬']);
  // The title of a letter.
  expect(transcribe('基金余款')).toBe('基金餘款');
});
