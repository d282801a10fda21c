import { expect, test } from 'vitest';
import { Label, Node } from '#engine';
import { startEngine } from '#testing';

function label(fields: Partial<Label>, width = 0, height = 0): Label {
  startEngine();
  const node = new Node();
  const made = node.addComponent(Label);
  node.setSize(width, height);
  return Object.assign(made, { fontSize: 20, ...fields });
}

const texts = (made: Label) => made.lines.map(line => line.text);

test.each([
  ['Chinese breaks anywhere', '天地玄黄宇宙洪荒', 60, ['天地玄', '黄宇宙', '洪荒']],
  ['but not before closing marks', '天地玄，黄', 60, ['天地', '玄，黄']],
  ['nor after opening ones', '天地《玄黄》', 60, ['天地', '《玄', '黄》']],
  ['words stay whole', '攻击 attack 加成', 70, ['攻击', 'attack', '加成']],
  ['unless they fit no line', 'abcdefghijklmnopqrst', 60, undefined],
  ['numbers keep their signs', '提升100%伤害', 80, ['提升', '100%', '伤害']],
  ['pictures stay with their number', '天地\ufffc32', 70, ['天地', '\ufffc32']],
  ['line breaks count', '天\n\n地', 60, ['天', '', '地']],
  ['blanks hang over the edge', '天地玄   黄宇', 60, ['天地玄', '黄宇']],
  ['no character ends a text alone', '天地玄黄宇宙洪', 60, ['天地玄', '黄宇', '宙洪']],
  ['a full stop is no company', '天地玄黄宇。', 80, ['天地玄', '黄宇。']],
  ['what stays together comes along', '天地玄+20%黄', 100, ['天地玄', '+20%黄']],
  ['if there is room for it', '天 attack 黄', 70, ['天', 'attack', '黄']],
  ['a long word gives one sign', 'abcdefghijk', 100, ['abcdefghi', 'jk']],
  ['each paragraph', '天地玄黄\n宇宙洪荒', 60, ['天地', '玄黄', '宇宙', '洪荒']],
  ['narrow columns stay', '天地玄', 40, ['天地', '玄']],
])('%s', (_, text, width, lines) => {
  const made = label({ text }, width, 100);
  if (lines) expect(texts(made)).toEqual(lines);
  else expect(made.lines.length).toBeGreaterThan(1);
  expect(texts(made).join('').replace(/\s/g, '')).toBe(text.replace(/\s/g, ''));
  for (const line of made.lines) expect(line.width).toBeLessThanOrEqual(width);
});

test('the natural size follows the text, its limit and its line height', () => {
  const made = label({ text: '天地玄黄' });
  expect(made.naturalWidth()).toBe(80);
  expect(made.naturalHeight(80)).toBe(26);
  expect(made.naturalHeight(40)).toBe(52);
  made.lineHeight = 30;
  made.maxWidth = 50;
  expect(made.naturalWidth()).toBe(50);
  expect(made.naturalHeight(50)).toBe(60);
});

test('lines stand where the alignment puts them, in a space with the anchor as origin', () => {
  const made = label({ text: '天地\n玄', align: 'right', verticalAlign: 'top' }, 100, 100);
  made.node.setAnchor(0, 0);
  expect(made.lines.map(line => line.x)).toEqual([60, 80]);
  expect(made.lines[0].y - made.lines[1].y).toBeCloseTo(26);
  const top = made.lines[0].y;
  made.verticalAlign = 'bottom';
  expect(made.lines[0].y).toBeCloseTo(top - 48);
  made.node.setAnchor(0.5, 0.5);
  expect(made.lines.map(line => line.x)).toEqual([10, 30]);
});

test('a text that does not fit is cut or drawn smaller', () => {
  const made = label({ text: '天地玄黄宇宙洪荒', overflow: 'clamp' }, 60, 30);
  expect(texts(made)).toEqual(['天地…']);
  made.node.height = 60;
  expect(texts(made)).toEqual(['天地玄', '黄宇…']);
  made.wrap = false;
  expect(texts(made)).toEqual(['天地…']);
  made.overflow = 'shrink';
  expect(texts(made)).toEqual(['天地玄黄…']);
  expect(made.lines[0].pieces[0].style.size).toBe(12);
  made.node.width = 110;
  expect(texts(made)).toEqual(['天地玄黄宇宙洪荒']);
  expect(made.lines[0].width).toBe(104);
  expect(made.lines[0].pieces[0].style.size).toBe(13);
  made.node.width = 200;
  expect(made.lines[0].pieces[0].style.size).toBe(20);
});

test('signs of several code points stay in one piece', () => {
  const made = label({ text: '👨‍👩‍👧👨‍👩‍👧é' }, 20, 100);
  expect(texts(made)).toEqual(['👨‍👩‍👧', '👨‍👩‍👧', 'é']);
});

test('where the browser measures square signs a little too wide, a full line stays one', () => {
  const { platform } = startEngine();
  platform.measure = (_, { size }) => size * 1.004;
  const node = new Node();
  node.setSize(100, 0);
  const label = node.addComponent(Label);
  Object.assign(label, { text: '云中君来也', fontSize: 20 });
  expect(label.lines).toHaveLength(1);
});
