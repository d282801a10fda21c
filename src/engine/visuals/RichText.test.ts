/*
 * Checks what marked text turns into: styled pieces, wrapped lines and tappable links. The tests
 * set the text on a component and then read `lines`, so parsing and wrapping are checked together.
 * The expected widths rest on each Chinese character being as wide as its font size.
 */
import { expect, test, vi } from 'vitest';
import { Node, RichText } from '#engine';
import { Touch } from '#engine/input/Touch';
import { startEngine } from '#testing';

/**
 * The base style is size 20 and colour 0x111111, so a test can tell when a style falls back to it.
 * With width 0 the text is not wrapped.
 */
function richText(text: string, width = 0): RichText {
  startEngine();
  const made = new Node().addComponent(RichText);
  made.node.setSize(width, 100);
  return Object.assign(made, { text, fontSize: 20, color: 0x111111 });
}

const pieces = (made: RichText) => made.lines.flatMap(line => line.pieces);

test('marks change the style of their text and end where they are closed', () => {
  // The colour is closed before the size that was opened inside it. Closing ends only the mark it
  // names, so 黑 is back in the base colour but still has size 30.
  const made = richText(
    "<color = #D82222>红<size=30>大</color>黑</size><outline color='#0000004D' width=2><b><i><u>边</u></i></b></outline>完",
  );
  expect(made.lines[0].text).toBe('红大黑边完');
  const styles = pieces(made).map(piece => piece.style);
  expect(styles.map(style => [style.color, style.size])).toEqual([
    [0xd82222, 20],
    [0xd82222, 30],
    [0x111111, 30],
    [0x111111, 20],
    [0x111111, 20],
  ]);
  expect(styles[3]).toMatchObject({ outlineWidth: 2, bold: true, italic: true, underline: true });
  // The last two hex digits are the opacity: 4D is 77 of 255, about 0.302.
  expect(styles[3].outlineOpacity).toBeCloseTo(0.3);
  expect(styles[4]).toMatchObject({ outlineWidth: 0, bold: false, italic: false, underline: false });
  // 20 + 30 + 30 + 20 + 20.
  expect(made.naturalWidth()).toBe(120);
});

// Unknown marks and unfinished ones stay as text, while a closing mark without an opening one
// vanishes. `constructor` is a name that every plain object inherits, so looking marks up
// carelessly would find it. Entities are read once: "&amp;amp;" becomes "&amp;", not "&".
test.each([
  ['a < b > c', 'a < b > c'],
  ['<sword>剑</sword>', '<sword>剑</sword>'],
  ['<constructor>', '<constructor>'],
  ['</color>天<color=red', '天<color=red'],
  ['&lt;b&gt; &amp;amp;', '<b> &amp;'],
  ['天<br/>地', '天\n地'],
])('%s reads as %s', (text, read) => {
  expect(
    richText(text)
      .lines.map(line => line.text)
      .join('\n'),
  ).toBe(read);
});

test('a coloured text wraps like a plain one, and pieces stand side by side', () => {
  const made = richText('天地<color=#ff0000>玄黄</color>宇宙', 60);
  expect(made.lines.map(line => line.text)).toEqual(['天地玄', '黄宇宙']);
  // Places count from the middle of the 60 wide line, so it begins at -30, and the second piece
  // begins where the first ends, at -30 + 20.
  expect(made.lines[1].pieces.map(piece => [piece.text, piece.x, piece.width])).toEqual([
    ['黄', -30, 20],
    ['宇宙', -10, 40],
  ]);
});

// Seven characters at three a line would leave one alone at the end, so the second line gives one
// up: 3, 2, 2. A picture counts as a character but adds no text.
test.each([
  ['天地玄黄宇宙<color=#ff0000>洪</color>', ['天地玄', '黄宇', '宙洪']],
  ["天地玄黄宇宙<img src='ui/icon/x' width=20 height=20/>", ['天地玄', '黄宇', '宙']],
  // A large character would make the last line higher.
  ['天地玄黄宇<size=22>宙</size>洪', ['天地玄', '黄宇宙', '洪']],
])('%s has no lone character below it', (text, lines) => {
  // 62 lets the larger character in exactly: 20 + 20 + 22.
  expect(richText(text, 62).lines.map(line => line.text)).toEqual(lines);
});

test('a tap on a linked part says which one', () => {
  const made = richText("看<on click='open' param='https://a.b/c?d=1'><u>这里</u></on>");
  // The text fills the node from -30 to 30. The link starts after the first character, at -10, so
  // a tap at -20 misses it and one at 20 hits.
  made.node.setSize(60, 26);
  const onLink = vi.fn();
  made.onLink = onLink;
  made.node.emit('touchEnd', new Touch(0, -20, 0));
  expect(onLink).not.toHaveBeenCalled();
  made.node.emit('touchEnd', new Touch(0, 20, 0));
  expect(onLink).toHaveBeenCalledWith({ name: 'open', value: 'https://a.b/c?d=1' });
});
