import { beforeEach, expect, test, vi } from 'vitest';
import { loadTables } from '#content/compiler/loadTables';
import { noteDisconnect, noteWholeState } from '#core/following';
import { UIRoot, uiRoot } from '#core/UIRoot';
import { Button, engine, Fill, prefab } from '#engine';
import { EGiftOpenControlSystemType, EUILayers, EWindowStyle, EWindowType } from '#enums';
import { expectError, startEngine, tap, touch, turn } from '#testing';
import { openWindows } from '#testing/openWindows';
import { toasts } from '#testing/popups';
import { UIBaseWindow } from './UIBaseWindow';
import { WindowKit } from './WindowKit';
import { fullWindow, popup, windowTable } from './WindowTable';

const log: string[] = [];

class TestWindow extends UIBaseWindow<{ name?: string } | undefined> {
  inner!: Button;
  protected override onLoad() {
    super.onLoad();
    log.push('load');
  }
  protected override initView() {
    log.push(`init ${this.inner.node.name} ${this.initData?.name}`);
  }
  override onPause = () => void log.push('pause');
  override onResume = () => void log.push('resume');
  override onClose = () => void log.push('close');
  override turnTo = (data?: { name?: string }) => void log.push(`turn to ${data?.name}`);
  override onHide = () => void log.push('hide');
  override onShow = () => void log.push('show');
  override handleCancelCall = () => void log.push('cancel');
  protected override onDestroy() {
    super.onDestroy();
    log.push('destroy');
  }
}

class BrokenWindow extends TestWindow {
  protected override initView() {
    throw new Error('broken');
  }
}

class SlowWindow extends TestWindow {
  override onCloseAction = () => 0.5;
}

/** The connection is lost while its pictures are loaded. */
class UnluckyWindow extends TestWindow {
  override drawAhead = async () => noteDisconnect();
}

/** Its pictures take a second. */
class LateWindow extends TestWindow {
  override drawAhead = () => new Promise<void>(resolve => void engine.clock.after(1, resolve));
  protected override initView() {
    if (this.initData?.name === 'broken') throw new Error('broken');
  }
}

/** Closes another type as it opens. */
class ClosingWindow extends TestWindow {
  protected override initView() {
    WindowKit.instance.CloseWindow(EWindowType.MAIL);
  }
}

/** It is about one thing, and can't turn to another. */
class SingleWindow extends TestWindow {
  override turnTo = undefined as never;
}

/** It goes by itself. */
class BriefWindow extends TestWindow {
  protected override start() {
    this.leaveIn(2);
  }
}

const layout = (type: new () => TestWindow) =>
  prefab(type, f => (
    <Fill>
      <Button bind={f.inner} name="BtnClose" width={50} height={50} />
    </Fill>
  ));

const prefabs = {
  Test: layout(TestWindow),
  Broken: layout(BrokenWindow),
  Slow: layout(SlowWindow),
  Unlucky: layout(UnluckyWindow),
  Late: layout(LateWindow),
  Single: layout(SingleWindow),
  Closing: layout(ClosingWindow),
  Brief: layout(BriefWindow),
};
const table = windowTable('test', {
  [EWindowType.BAG]: fullWindow(async () => ({ default: prefabs.Test })),
  [EWindowType.MAIL]: fullWindow(async () => ({ default: prefabs.Test })),
  [EWindowType.ROLE_INFO]: popup(async () => ({ default: prefabs.Test })),
  [EWindowType.SHOP]: fullWindow(async () => ({ default: prefabs.Broken })),
  [EWindowType.SETTING]: fullWindow(async () => ({ default: prefabs.Slow })),
  [EWindowType.FRIEND]: fullWindow(async () => ({ default: prefabs.Unlucky })),
  [EWindowType.TOP_RANK]: fullWindow(async () => ({ default: prefabs.Late })),
  [EWindowType.ROLE_STRATEGY]: fullWindow(async () => ({ default: prefabs.Single })),
  [EWindowType.FORMATION]: fullWindow(async () => ({ default: prefabs.Closing })),
  [EWindowType.LIMIT_GIFT]: fullWindow(async () => ({ default: prefabs.Brief })),
  [EWindowType.SHOP_BUY]: popup(async () => ({ default: prefabs.Single })),
  [EWindowType.WELFARE]: fullWindow(async () => ({ default: prefabs.Test }), {
    gift: EGiftOpenControlSystemType.WELFARE,
  }),
  [EWindowType.SHANGHANG]: fullWindow(async () => ({ default: prefabs.Test }), {
    gift: EGiftOpenControlSystemType.STORE,
  }),
});

let kit: WindowKit;

beforeEach(() => {
  startEngine();
  UIRoot.instance = uiRoot.make();
  engine.stage.root.addChild(UIRoot.instance.node);
  kit = WindowKit.instance = new WindowKit([table], { restart: vi.fn(), end: vi.fn() });
  log.length = 0;
});

test('a window is bound, told its data, loaded and laid out before its opener hears of it', async () => {
  const opened = vi.fn();
  const done = kit.OpenWindow<EWindowType>(EWindowType.BAG, { name: 'x' }, opened);
  expect(openWindows()).toEqual([]);
  await turn();
  expect(log).toEqual(['init BtnClose x', 'load']);
  const window = (await done)!;
  expect(opened).toHaveBeenCalledWith(window);
  expect(window).toMatchObject({ bundle: 'test', windowType: EWindowType.BAG, windowStyle: EWindowStyle.ALL });
  expect(window.node.width).toBe(640);
  expect(window.node.parent).toBe(kit.getLayerNode(EUILayers.UI));
});

test('while the line is down nothing opens, and what was closed meanwhile not even afterwards', async () => {
  noteDisconnect();
  for (const type of [EWindowType.BAG, EWindowType.MAIL]) kit.OpenWindow<EWindowType>(type);
  await turn(1);
  expect(log).toEqual([]);
  kit.CloseWindow(EWindowType.BAG);
  noteWholeState();
  await turn();
  expect(openWindows()).toEqual(['MAIL']);
});

test('nor does a window whose line is lost while it is drawn', async () => {
  kit.OpenWindow<EWindowType>(EWindowType.FRIEND);
  await turn(1);
  expect(log).toEqual([]);
  noteWholeState();
  await turn();
  expect(openWindows()).toEqual(['FRIEND']);
});

test('a new window enters in a later turn, so that its opener can close itself right after the call', async () => {
  await openNow(EWindowType.BAG);
  for (const next of [EWindowType.MAIL, EWindowType.MAIL]) {
    kit.OpenWindow(next);
    kit.CloseView();
    await turn();
    expect(openWindows()).toEqual(['MAIL']);
    await openNow(EWindowType.BAG);
  }
});

async function openNow(type: EWindowType, data?: unknown, layer?: EUILayers, another = false) {
  const done = kit.OpenWindow(type, data, undefined, layer, another);
  await turn();
  return (await done)!;
}

test('a type is open once unless another one is asked for', async () => {
  const first = kit.OpenWindow<EWindowType>(EWindowType.ROLE_INFO);
  const second = kit.OpenWindow<EWindowType>(EWindowType.ROLE_INFO);
  await turn();
  expect(await first).toBe(await second);
  const third = await openNow(EWindowType.ROLE_INFO, { name: 'other' }, EUILayers.TIPS_UI, true);
  expect(kit.getWindowList(EWindowType.ROLE_INFO)).toEqual([await first, third]);
  expect(third.node.parent!.name).toBe('TIPS_UI');
  kit.CloseWindow(EWindowType.ROLE_INFO);
  expect(kit.getWindowList(EWindowType.ROLE_INFO)).toEqual([await first]);
});

test('opening an open type brings it to the top without a second init', async () => {
  const bag = await openNow(EWindowType.BAG);
  await openNow(EWindowType.MAIL);
  log.length = 0;
  const again = vi.fn();
  kit.OpenWindow<EWindowType>(EWindowType.BAG, { name: 'page' }, again);
  await turn();
  expect(again).toHaveBeenCalledWith(bag);
  expect(openWindows()).toEqual(['MAIL', 'BAG']);
  expect(log).toContain('turn to page');
  expect(log).not.toContainEqual(expect.stringContaining('init'));
});

test('a window that comes to the top closes what lay on it, the top one first, and nothing else', async () => {
  const { BAG, SHOP_BUY, ROLE_INFO, MAIL } = EWindowType;
  for (const type of [BAG, SHOP_BUY, ROLE_INFO, MAIL]) await openNow(type);
  await openNow(ROLE_INFO, undefined, undefined, true);
  const result = kit.getWindow(SHOP_BUY)!;
  result.handleCancelCall = () => {
    log.push('result');
    kit.OpenWindow<EWindowType>(EWindowType.ROLE_STRATEGY);
  };
  log.length = 0;
  await openNow(BAG);
  expect(log.filter(entry => /cancel|close|result/.test(entry))).toEqual(['cancel', 'close', 'result', 'close']);
  expect(openWindows(), 'what follows a result comes over it').toEqual(['MAIL', 'ROLE_INFO', 'BAG', 'ROLE_STRATEGY']);
});

test('a lower window that is to show something else opens anew, unless it turns to that', async () => {
  const { ROLE_STRATEGY, BAG, SHOP_BUY } = EWindowType;
  const [first, second] = [{ name: 'first' }, { name: 'second' }];
  const role = await openNow(ROLE_STRATEGY, first);
  expect(await openNow(ROLE_STRATEGY, second), 'a second tap').toBe(role);
  for (const data of [first, undefined, 0]) {
    await openNow(BAG);
    expect(await openNow(ROLE_STRATEGY, data), `asked for with ${data}`).toBe(role);
  }
  await openNow(SHOP_BUY);
  const opened = vi.fn();
  // Like a popup that opens another window and closes itself.
  const done = kit.OpenWindow<EWindowType>(ROLE_STRATEGY, second, opened);
  kit.CloseView();
  await turn();
  const other = await done;
  expect([role.isValid, other?.initData, openWindows()]).toEqual([false, second, ['BAG', 'ROLE_STRATEGY']]);
  expect(opened).toHaveBeenCalledWith(other);
});

test('a window that cannot be opened is logged, the player hears of it, and the completion settles', async () => {
  const opened = vi.fn();
  for (const type of [EWindowType.SHOP, EWindowType.CHAT_TEST_GM]) {
    expectError(`Window ${EWindowType[type]} could not be opened`);
    const done = kit.OpenWindow(type, undefined, opened);
    await turn();
    expect(await done).toBeUndefined();
  }
  expect(toasts()).toContain('加载失败，请检查网络后重试');
  expect(opened).not.toHaveBeenCalled();
  expect(kit.hasOpenWindow).toBe(false);
  expect(kit.getLayerNode(EUILayers.UI).children).toEqual([]);
});

test('closing a type that still loads calls it off', async () => {
  const done = kit.OpenWindow<EWindowType>(EWindowType.BAG);
  kit.CloseWindow(EWindowType.BAG);
  await turn();
  expect(await done).toBeUndefined();
  expect(log).toEqual([]);
});

test('a window that closes another one as it opens keeps it closed, also when both are ready at once', async () => {
  void kit.OpenWindow<EWindowType>(EWindowType.FORMATION);
  void kit.OpenWindow<EWindowType>(EWindowType.MAIL);
  await turn();
  await turn();
  expect(openWindows()).toEqual(['FORMATION']);
});

test('closing tells the window once, destroys it and then calls back', async () => {
  const change = vi.fn();
  await openNow(EWindowType.BAG);
  kit.evtWindowChange.attach(change);
  const closed = vi.fn(() => log.push('closed'));
  log.length = 0;
  kit.CloseWindow(EWindowType.BAG, closed);
  kit.CloseWindow(EWindowType.BAG, closed);
  expect(log).toEqual(['close', 'destroy', 'closed']);
  expect(change).toHaveBeenCalledTimes(1);
});

test('a window that closes slowly counts as closed at once and may open again meanwhile', async () => {
  const first = await openNow(EWindowType.SETTING);
  kit.CloseWindow(EWindowType.SETTING);
  expect(kit.getWindow(EWindowType.SETTING)).toBeUndefined();
  const second = await openNow(EWindowType.SETTING);
  expect(first.isValid).toBe(true);
  await turn(0.6);
  expect([first.isValid, second.isValid]).toEqual([false, true]);
});

test('a second tap on the close button of a window that closes slowly leaves the one below open', async () => {
  await openNow(EWindowType.BAG);
  await openNow(EWindowType.SETTING);
  for (let taps = 0; taps < 2; taps++) tap('BtnClose');
  expect(openWindows()).toEqual(['BAG']);
});

test('what this build does not sell has no window, and the player is told so', async () => {
  await loadTables({
    giftOpenControl: [
      { key: EGiftOpenControlSystemType.WELFARE, switch: '1_1' },
      { key: EGiftOpenControlSystemType.STORE, switch: '1_0' },
    ],
  });
  for (const type of [EWindowType.WELFARE, EWindowType.SHANGHANG]) await openNow(type);
  expect(openWindows()).toEqual(['WELFARE']);
  expect(toasts()).toBe('功能尚未开启');
});

test('a restart does not wait for closing animations', async () => {
  const window = await openNow(EWindowType.SETTING);
  kit.restart();
  expect(window.isValid).toBe(false);
  await turn(1);
  expect(log.filter(entry => entry === 'close')).toHaveLength(1);
});

test('what closing windows open does not come into the new run', async () => {
  const bag = await openNow(EWindowType.BAG);
  const slow = await openNow(EWindowType.SETTING);
  const openings: Promise<unknown>[] = [];
  const openNext = () => void openings.push(kit.OpenWindow<EWindowType>(EWindowType.MAIL));
  bag.handleCancelCall = slow.onClose = openNext;
  kit.restart();
  await turn(0.1);
  expect([openWindows(), await Promise.all(openings)]).toEqual([[], [undefined, undefined]]);
});

test('the close button and close() close the top window, pushed views first', async () => {
  const bag = await openNow(EWindowType.BAG);
  kit.PushView(prefabs.Test, { name: 'pushed' });
  await turn();
  expect(openWindows()).toEqual(['BAG', 'NONE']);
  bag.close();
  expect(openWindows()).toEqual(['BAG']);
  tap('BtnClose');
  expect(openWindows()).toEqual([]);
});

test('only a full-screen window pauses those below it', async () => {
  await openNow(EWindowType.BAG);
  await openNow(EWindowType.ROLE_INFO);
  expect(log).not.toContain('pause');
  await openNow(EWindowType.MAIL);
  expect(log.filter(entry => entry === 'pause')).toHaveLength(2);
  kit.CloseView();
  expect(log.filter(entry => entry === 'resume')).toHaveLength(2);
});

test('hidden windows keep their place and still count as open', async () => {
  const bag = await openNow(EWindowType.BAG);
  await openNow(EWindowType.MAIL);
  log.length = 0;
  kit.HideAll();
  bag.show();
  expect(openWindows()).toEqual(['BAG', 'MAIL']);
  expect(kit.windows.map(window => window.node.active)).toEqual([true, false]);
  kit.ShowAll();
  expect(kit.windows.every(window => window.node.active)).toBe(true);
  expect(log).toEqual(['hide', 'hide', 'show', 'show']);
  for (const act of ['CloseWindow', 'HideWindowByType', 'ShowWindowByType'] as const) kit[act](EWindowType.FRIEND);
});

test('closing all tells each window that it was cancelled; others of one type stay', async () => {
  for (const type of [EWindowType.BAG, EWindowType.MAIL, EWindowType.ROLE_INFO]) await openNow(type);
  kit.CloseOtherAllWindow(EWindowType.MAIL);
  expect(openWindows()).toEqual(['MAIL']);
  kit.CloseAll();
  expect(kit.hasOpenWindow).toBe(false);
  expect(log.filter(entry => entry === 'cancel')).toHaveLength(3);
  expect(log.filter(entry => entry === 'close')).toHaveLength(3);
});

test('a hook that fails is logged and the window still closes', async () => {
  expectError('A hook of window TestWindow failed');
  const bag = await openNow(EWindowType.BAG);
  bag.onClose = () => {
    throw new Error('broken');
  };
  kit.CloseAll();
  expect(bag.isValid).toBe(false);
});

test.each([1, 3])(
  'in frames without time a first opening waits outside the scene, and is called off in frame %i',
  async frames => {
    prefabs.Test.wasMade = false;
    vi.spyOn(engine, 'isLate', 'get').mockReturnValue(true);
    const opening = WindowKit.instance.OpenWindow<EWindowType>(EWindowType.BAG);
    await turn(frames / 60);
    WindowKit.instance.CloseWindow(EWindowType.BAG);
    await turn(0.2);
    expect([await opening, log]).toEqual([undefined, []]);
  },
);

test('in frames without time a window still opens, and the second time without waiting', async () => {
  const kit = WindowKit.instance;
  prefabs.Test.wasMade = false;
  vi.spyOn(engine, 'isLate', 'get').mockReturnValue(true);
  for (const seconds of [0.2, 1 / 60]) {
    kit.OpenWindow<EWindowType>(EWindowType.BAG);
    await turn(seconds);
    expect(kit.hasOpenWindow).toBe(true);
    kit.CloseAll();
  }
});

test('what a tap has asked for says that it takes long, until it stands, fails or is called off', async () => {
  const { instance: root } = UIRoot;
  const isLoading = async (seconds: number) => {
    await turn(seconds);
    return root.isLoading;
  };
  kit.OpenWindow<EWindowType>(EWindowType.TOP_RANK);
  expect([await isLoading(0.5), await isLoading(0.6), openWindows()], 'by itself').toEqual([
    false,
    false,
    ['TOP_RANK'],
  ]);
  kit.CloseAll();

  touch(1, 1);
  kit.OpenWindow<EWindowType>(EWindowType.TOP_RANK);
  expect([await isLoading(0.5), await isLoading(0.6), openWindows()]).toEqual([true, false, ['TOP_RANK']]);
  kit.CloseAll();

  touch(1, 1);
  kit.OpenWindow<EWindowType>(EWindowType.TOP_RANK);
  await turn(0.5);
  kit.CloseWindow(EWindowType.TOP_RANK);
  expect([root.isLoading, await isLoading(1)], 'called off').toEqual([false, false]);

  touch(1, 1);
  expectError('Window TOP_RANK could not be opened');
  kit.OpenWindow<EWindowType>(EWindowType.TOP_RANK, { name: 'broken' });
  expect([await isLoading(0.5), await isLoading(0.6), openWindows()], 'failed').toEqual([true, false, []]);
});

test('an impatient second tap does not reach what a closed window has covered, a later one does', async () => {
  await openNow(EWindowType.BAG);
  await openNow(EWindowType.MAIL);
  tap('BtnClose');
  await turn(0.15);
  tap('BtnClose');
  expect(openWindows()).toEqual(['BAG']);
  await turn(0.15);
  tap('BtnClose');
  expect(openWindows()).toEqual([]);
});

test('a tap that comes too late for a window that goes by itself does not reach what lies below', async () => {
  await openNow(EWindowType.BAG);
  await openNow(EWindowType.LIMIT_GIFT);
  await turn(2);
  expect(openWindows()).toEqual(['BAG']);
  tap('BtnClose');
  expect(openWindows()).toEqual(['BAG']);
  await turn(0.6);
  tap('BtnClose');
  expect(openWindows()).toEqual([]);
});
