import { beforeEach, expect, test, vi } from 'vitest';
import { loadTables } from '#content/compiler/loadTables';
import { dal } from '#core/dal';
import { SoundKit } from '#core/sound/SoundKit';
import { UIRoot, uiRoot } from '#core/UIRoot';
import { Box, engine, prefab, Sprite } from '#engine';
import { EUILayers } from '#enums';
import { find, isVisible, startEngine, tap, text, touch, turn } from '#testing';
import { WindowKit } from '../WindowKit';
import { Alert, type ConfirmOptions, ConfirmWindow, closeWithTween, Helper, helperWindow } from '.';

beforeEach(() => {
  startEngine();
  UIRoot.instance = uiRoot.make();
  engine.stage.root.addChild(UIRoot.instance.node);
  WindowKit.instance = new WindowKit([], { restart: () => {}, end: () => {} });
});

const tips = () => UIRoot.instance.tipsUILayer.children.filter(node => node.name !== 'resAniLayer');

test('a toast rises, fades and is gone after 1.7 s; its callback does not wait for it', async () => {
  const sound = vi.fn();
  SoundKit.instance = { playOneShot: sound } as unknown as SoundKit;
  const shown = vi.fn();
  Alert.show('a', shown);
  Alert.show('b');
  SoundKit.instance = undefined;
  expect([shown, sound].map(call => call.mock.calls.length)).toEqual([1, 2]);
  expect(sound).toHaveBeenCalledWith('sound/effect/cuowu');
  const [toast] = tips();
  await turn(0.25);
  expect([toast.y, toast.opacity]).toEqual([20, 255]);
  await turn(1.4);
  expect(toast.y).toBeGreaterThan(80);
  expect(toast.opacity).toBeLessThan(60);
  await turn(0.1);
  expect(tips()).toEqual([]);
});

test('closing with a tween ends a node once and takes its buttons out of service', async () => {
  const { node } = prefab(Sprite, () => <Sprite width={100} height={100} />).make();
  UIRoot.instance.normalUILayer.addChild(node);
  const touched = vi.fn();
  node.on('touchEnd', touched);
  closeWithTween(node);
  closeWithTween(node);
  tap(node);
  await turn(0.1);
  expect(node.isValid).toBe(true);
  await turn(0.1);
  expect(node.isValid).toBe(false);
  expect(touched).not.toHaveBeenCalled();
  closeWithTween(node);
});

test('an impatient second tap does not reach what a popup has covered, a later one does', async () => {
  const square = prefab(Sprite, () => <Sprite width={100} height={100} />);
  const [below, popup] = [square.make(), square.make()].map(({ node }) => node);
  for (const node of [below, popup]) UIRoot.instance.normalUILayer.addChild(node);
  const reached = vi.fn();
  below.on('touchEnd', reached);
  popup.on('touchEnd', () => closeWithTween(popup));
  await turn();
  tap(popup);
  await turn(0.2);
  expect(popup.isValid).toBe(false);
  tap(below);
  expect(reached).not.toHaveBeenCalled();
  await turn(0.1);
  tap(below);
  expect(reached).toHaveBeenCalledOnce();
});

const ask = (options: ConfirmOptions = {}, layer?: EUILayers) => {
  const [onOK, onCancel, onClose] = [vi.fn(), vi.fn(), vi.fn()];
  const window = ConfirmWindow.open({ content: '?', onOK, onCancel, onClose, ...options }, layer);
  return { window, outcome: () => [onOK, onCancel, onClose].map(call => call.mock.calls.length) };
};

test('while a fight is paused, questions open and close without time passing', async () => {
  engine.paused = true;
  const { window } = ask();
  await turn();
  expect(find('Sheet').scale).toBe(1);
  tap('BtnOK');
  expect(window.isValid).toBe(false);
});

test.each([
  ['BtnOK', [1, 0, 0]],
  ['BtnCancel', [0, 1, 0]],
  ['BtnClose', [0, 0, 1]],
])('%s answers a question once and closes it', async (button, expected) => {
  const { window, outcome } = ask();
  await turn();
  tap(button);
  tap(button);
  await turn(0.2);
  expect(outcome()).toEqual(expected);
  expect(window.node.isValid).toBe(false);
});

test('a notice can only be confirmed, and stays if it is told to', async () => {
  const { window, outcome } = ask({ hideCancel: true, hideClose: true, notAutoClose: true }, EUILayers.SYSTEM_TIPS);
  await turn(0.5);
  expect(window.node.parent!.name).toBe('SYSTEM_TIPS');
  expect(['BtnCancel', 'BtnClose'].map(isVisible)).toEqual([false, false]);
  touch(320, 1100);
  tap(window.okBtn);
  tap(window.okBtn);
  expect(outcome()).toEqual([2, 0, 0]);
  expect(window.node.isValid).toBe(true);
});

test('a question shows what it was given, and defaults for the rest', async () => {
  ask({ title: '', richContent: '<b>bold</b>', extraContent: 'more', okBtnStr: 'yes' });
  await turn();
  expect(text('Sheet')).toBe('more 取消 yes <b>bold</b>');
  ask({ content: 'for #img#icon/a#img_end#5' });
  await turn();
  expect(text('Sheet')).toBe("取消 确定 提示 for <img src='icon/a'/>5");
});

test('the reminder can be stopped for this login', async () => {
  let isOn = true;
  ask({ loginStateChange: { getLoginState: () => isOn, setLoginState: value => (isOn = value) } });
  await turn(0.3);
  tap('ToggelComp');
  expect(isOn).toBe(false);
  tap('ToggelComp');
  expect(isOn).toBe(true);
});

const paragraph = { color: '5d554a', describe: 'text' };
const rows = {
  rule: [
    { id: 'short', fontSize: 20, ruleInfo: [{ color: '0', describe: 'head' }, paragraph] },
    { id: 'long', fontSize: 20, tipIcon: 'icon/x.png', ruleInfo: Array(20).fill(paragraph) },
  ],
};

test('a rule button waits for the tables, then a tap opens the rules over everything', async () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const button = prefab(Helper, () => <Box name="help" width={40} height={40} add={<Helper ruleKey=" short " />} />);
  UIRoot.instance.normalUILayer.addChild(button.make().node);
  await turn();
  dal.compose({});
  tap('help');
  expect(warn).toHaveBeenCalledWith('模板未加载完成');
  warn.mockRestore();
  await loadTables(rows);
  const { x, y } = find('help').worldBox;
  touch(x + 20, y + 20, 0, 200);
  expect(tips()).toEqual([]);
  tap('help');
  await turn(0.3);
  expect(text(tips()[0])).toBe('head text Rule_title1');
  touch(320, 1100);
  await turn(0.2);
  expect(tips()).toEqual([]);
});

test.each([
  ['none', 0, 270, 0],
  ['short', 2, 270, 0],
  ['long', 20, 508, 238],
])('the window of the rule "%s" has %i lines and room for them', async (ruleKey, lines, height, growth) => {
  await loadTables(rows);
  const window = helperWindow.make();
  const before = window.panelContent.height;
  window.init({ ruleKey, titleKey: 'title' });
  UIRoot.instance.tipsUILayer.addChild(window.node);
  await turn();
  expect(window.windowTitle.text).toBe('title');
  expect(window.content.children).toHaveLength(lines);
  expect([window.srollContent.height, window.panelContent.height - before]).toEqual([height, growth]);
});

test('rules that a screen has pushed leave the window stack when they close', async () => {
  await loadTables(rows);
  WindowKit.instance.PushView(helperWindow, { ruleKey: 'short' });
  await turn(0.3);
  expect(WindowKit.instance.hasOpenWindow).toBe(true);
  tap(find('BtnClose'));
  expect(WindowKit.instance.hasOpenWindow).toBe(false);
});
