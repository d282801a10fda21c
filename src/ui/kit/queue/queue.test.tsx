/*
 * Tests the way of a message from its push to the popup on the screen, with the real queues and
 * `WindowKit` over small fakes of the features' models. `beforeEach` builds a new engine, UI root
 * and kit for each test, and a `MessageQueue` on the root moves the queues on as frames pass. A
 * test therefore pushes, lets time pass with `turn` and compares the open windows. Closing a
 * window finishes its message, but the next popup needs further frames, hence the `turn` after
 * most steps.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { loadTables } from '#content/compiler/loadTables';
import { CompBase } from '#core/CompBase';
import { dal } from '#core/dal';
import { Event } from '#core/Event';
import { Server } from '#core/net/Server';
import { SECOND } from '#core/time/units';
import { UIRoot, uiRoot } from '#core/UIRoot';
import { Component, engine, Fill, Node, prefab } from '#engine';
import { socketPair } from '#engine/platform/memory/socketPair';
import { EMenuFrameTabType, EUILayers, EWindowType } from '#enums';
import { GodWareInfo } from '#roles/records';
import { expectError, isVisible, startEngine, tap, turn } from '#testing';
import { leap } from '#testing/leap';
import { openWindows } from '#testing/openWindows';
import { UIBaseWindow } from '../UIBaseWindow';
import { WindowKit } from '../WindowKit';
import { fullWindow, windowTable } from '../WindowTable';
import * as messages from '.';
import { EMessageType, type MessageBase, MessageQueue } from '.';
import { MQ } from './MQ';
import { offer } from './offer';
import { PopServices } from './PopServices';
import { ROW_BREAK } from './PopupRow';
import { TypeMQ } from './TypeMQ';

class TestWindow extends UIBaseWindow {}
/**
 * Throws while it is being set up, so that the queue meets a window that cannot open.
 */
class BrokenWindow extends UIBaseWindow {
  protected override initView() {
    throw new Error('broken');
  }
}
const prefabs = { Test: prefab(TestWindow, () => <Fill />), Broken: prefab(BrokenWindow, () => <Fill />) };

/**
 * The windows that tests may open. They share one empty prefab, as just their type and their init
 * data matter here. `AUTO_FIGHT_RESULT` is left out because `beforeEach` gives it the broken
 * prefab.
 */
const WINDOWS = [
  EWindowType.BAG,
  EWindowType.BATTLE_RESULT,
  EWindowType.SYSTEMOPEN_WINDOW,
  EWindowType.GODFIGHT_POP_WINDOW,
  EWindowType.GODFIGHT_ADVERTISEMEN,
  EWindowType.NewRoleJoin,
  EWindowType.StageReward,
  EWindowType.LUN_JIAN_TAI_NOTICE_INFO,
  EWindowType.LEAGUE_AD_VIEW,
  EWindowType.SLG_REGISTERATION,
  EWindowType.TOP_RANK_RECORD,
  EWindowType.ARENA_LEGEND_NOTICE,
  EWindowType.SKY_BOOK_LEVEL_UP_RESULT,
];

/**
 * Begins on a tab where messages for the map may come; a test that wants them held back changes
 * the tab.
 */
class FakeUser extends CompBase {
  menuFrameSelectTabType = EMenuFrameTabType.LI_LIAN;
  power = { unLockPower: vi.fn() };
  evtMenuCheck = new Event<[EMenuFrameTabType, boolean?]>(this);
}
class FakeSession extends CompBase {
  playerId = 1;
}
class FakeStageMap extends CompBase {
  evtReloadMapEvent = new Event(this);
}
class FakeBattle extends CompBase {
  evtBattleFinish = new Event(this);
}
/**
 * State 2 is the one in which the notice of the sword platform may show.
 */
class FakeLunjiantai extends CompBase {
  ljtInfo = { state: 2 };
}
class FakeLegendArena extends CompBase {
  legendArenaInfo = { endTime: 99 };
}
class FakeGodFight extends CompBase {
  announceSeason = vi.fn();
}
const models = {
  mq: MQ,
  typeMQ: TypeMQ,
  popService: PopServices,
  session: FakeSession,
  user: FakeUser,
  stageMap: FakeStageMap,
  battle: FakeBattle,
  lunjiantai: FakeLunjiantai,
  legendArena: FakeLegendArena,
  godFight: FakeGodFight,
};
type Fakes = { [K in keyof typeof models]: InstanceType<(typeof models)[K]> };
/**
 * The same objects that `dal` holds, but typed as the fakes, so that tests can reach the spies and
 * change the state.
 */
const fakes = dal as unknown as Fakes;

let kit: WindowKit;
const dataOf = (type: EWindowType) => kit.getWindow(type)?.initData;

/** A message that opens a window, and is finished only when that closes. */
const notice = () => new messages.MessageGodFightPopWindow();
/**
 * Uses the plain queue. All messages are in before a frame can run, so the first popup does not
 * depend on timing; the turn then gives it time to load and open.
 */
const push = async (...list: MessageBase[]) => {
  for (const message of list) dal.mq.push(message);
  await turn(0.1);
};

beforeEach(async () => {
  startEngine();
  await loadTables({}, models);
  UIRoot.instance = uiRoot.make();
  engine.stage.root.addChild(UIRoot.instance.node);
  const entries = Object.fromEntries(WINDOWS.map(type => [type, fullWindow(async () => ({ default: prefabs.Test }))]));
  const broken = { [EWindowType.AUTO_FIGHT_RESULT]: fullWindow(async () => ({ default: prefabs.Broken })) };
  const table = windowTable('test', { ...entries, ...broken });
  kit = WindowKit.instance = new WindowKit([table], { restart: vi.fn(), end: vi.fn() });
  // Without the main screen the queue would hold everything back.
  kit.hasUiPersist = true;
  // Comes last, when the models, the UI root and the kit are in place.
  UIRoot.instance.node.addComponent(MessageQueue);
});

test('messages show one after the other, the oldest first, each once the one before is gone', async () => {
  const isEmpty = vi.fn();
  dal.mq.evtEmpty.attach(isEmpty);
  await turn(0.1);
  // A queue that was empty from the start announces nothing: the event marks the end of a run of
  // messages.
  expect(isEmpty).not.toHaveBeenCalled();

  const first = notice();
  await push(first, new messages.MessageFunctionOpen([]), new messages.MessageTopRank());
  expect(openWindows()).toEqual(['GODFIGHT_POP_WINDOW']);
  // Any way of closing will do: a jump closes all windows.
  kit.CloseAll();
  await turn(0.1);
  expect(first.isFinish).toBe(true);
  expect(openWindows()).toEqual(['SYSTEMOPEN_WINDOW']);
  // Finishes the message but leaves its window open. The next popup then comes on top, which shows
  // that the queue waits for the message and not for the window.
  (dataOf(EWindowType.SYSTEMOPEN_WINDOW) as MessageBase).finish();
  await turn(0.1);
  expect(openWindows()).toEqual(['SYSTEMOPEN_WINDOW', 'TOP_RANK_RECORD']);
  expect(isEmpty).not.toHaveBeenCalled();
  kit.CloseAll();
  await turn(0.1);
  // Once for the whole run, after the last of the three messages.
  expect(isEmpty).toHaveBeenCalledTimes(1);
  // With nothing to show it costs no frame any time.
  expect(engine.isIdle).toBe(true);
});

test('a popup that cannot open, or is open already, does not stop the queue', async () => {
  expectError('AUTO_FIGHT_RESULT');
  await push(new messages.MessageAutoResult(), notice());
  expect(openWindows()).toEqual(['GODFIGHT_POP_WINDOW']);
  const window = kit.getWindow(EWindowType.GODFIGHT_POP_WINDOW)!;
  // The window stays open although its message is finished, so the next notice finds its own
  // window already there. The queue must pass on to the rank list all the same.
  (window.initData as MessageBase).finish();
  await push(notice(), new messages.MessageTopRank());
  expect(openWindows()).toEqual(['GODFIGHT_POP_WINDOW', 'TOP_RANK_RECORD']);
});

// `PopupHold` relies on this: it locks at each `hold`, but unlocks once at the end. The locks of
// `TypeMQ` are counted instead.
test('nothing shows while the queue is locked; locks do not add up', async () => {
  dal.mq.lock();
  dal.mq.lock();
  await push(notice());
  expect([dal.mq.isLock(), openWindows()]).toEqual([true, []]);
  dal.mq.unLock();
  dal.mq.unLock();
  expect(fakes.user.power.unLockPower).toHaveBeenCalledTimes(1);
  await turn(0.1);
  expect(openWindows()).toEqual(['GODFIGHT_POP_WINDOW']);
});

// Puts four obstacles in the way: no main screen, a battle result, a loading view and the loading
// indicator. Each one is set up before a frame can run without the one before, so the queue has no
// free moment until the end.
test('the queue waits for a free screen', async () => {
  kit.hasUiPersist = false;
  await push(notice());
  kit.hasUiPersist = true;
  kit.OpenWindow<EWindowType>(EWindowType.BATTLE_RESULT);
  await turn(0.1);
  expect(openWindows()).toEqual(['BATTLE_RESULT']);
  const cover = new Node('LoadingView');
  UIRoot.instance.getLayerNode(EUILayers.LOADING).addChild(cover);
  kit.CloseAll();
  await turn(0.1);
  expect(openWindows()).toEqual([]);
  // Hidden is enough: the node stays on the loading layer to the end of the test, and the popup
  // comes nevertheless.
  cover.active = false;
  // The title stays with the loading indicator until the main screen has its pictures.
  UIRoot.instance.onLoadingStart();
  await turn(0.1);
  expect(openWindows()).toEqual([]);
  UIRoot.instance.onLoadingFinish();
  await turn(0.1);
  expect(openWindows()).toEqual(['GODFIGHT_POP_WINDOW']);
});

test('what nobody asked for waits for a free screen and for its turn', async () => {
  const { typeMQ } = dal;
  // Pushed directly, because `offer` would not even queue an offer that is not due.
  const gone = new messages.MessageOffer(EWindowType.SYSTEMOPEN_WINDOW, () => false);
  await push(notice());
  for (const message of [new messages.MessageLunjiantaiNotice(), gone]) typeMQ.push(message);
  // The second call finds the first offer still waiting and adds nothing, so the bag opens only
  // once below.
  for (let fights = 0; fights < 2; fights++) offer(EWindowType.BAG, () => true);
  await turn(0.1);
  expect(openWindows()).toEqual(['GODFIGHT_POP_WINDOW']);
  kit.CloseView();
  await turn(0.2);
  expect(openWindows()).toEqual(['LUN_JIAN_TAI_NOTICE_INFO']);
  // What comes meanwhile does not cover it.
  await push(notice());
  expect(openWindows()).toEqual(['LUN_JIAN_TAI_NOTICE_INFO']);
  kit.CloseView();
  await turn(0.1);
  // The notice overtakes the bag, which was queued earlier: unasked messages wait until the plain
  // queue is empty.
  expect(openWindows()).toEqual(['GODFIGHT_POP_WINDOW']);
  // Of the two offers the outdated one is older, so it is taken first. It is finished without a
  // window, and the bag follows.
  kit.CloseView();
  await turn(0.2);
  // A finger on its way down was not meant for it.
  expect([openWindows(), gone.isFinish, engine.input.blocked]).toEqual([['BAG'], true, true]);
  // What an offer pays shows at once.
  await push(notice());
  expect(openWindows()).toEqual(['BAG', 'GODFIGHT_POP_WINDOW']);
  kit.CloseAll();
  await turn(0.2);
  expect(openWindows()).toEqual([]);
  // An offer does not come before the main screen, or between a tap and its answer.
  kit.hasUiPersist = false;
  offer(EWindowType.BAG, () => true);
  await turn(0.2);
  expect(openWindows()).toEqual([]);
  kit.hasUiPersist = true;
  // `isActing` is a getter, so the spy replaces its `get`. It has to be restored before the offer
  // can come.
  const acting = vi.spyOn(dal, 'isActing', 'get').mockReturnValue(true);
  await turn(0.2);
  expect(openWindows()).toEqual([]);
  acting.mockRestore();
  await turn(0.2);
  expect(openWindows()).toEqual(['BAG']);
});

/** Closes popups one after the other, for as long as more come. Returns the names of their windows. */
async function row(): Promise<string[]> {
  const seen: string[] = [];
  // Waits before the first look and again after each closing, so a popup that is still loading is
  // not missed. The row ends when 0.2 seconds bring nothing new.
  for (await turn(0.2); kit.hasOpenWindow; await turn(0.2)) {
    seen.push(...openWindows());
    kit.CloseView();
  }
  return seen;
}

test('of the news two come in a row; the others wait for the end of a fight or for a while, but no reward does', async () => {
  const news = [
    new messages.MessageLunjiantaiNotice(),
    new messages.MessageLegendArenaNotice(),
    new messages.MessageLegendArenaNotice(),
    new messages.MessageLegendArenaNotice(),
    new messages.MessageGodFightPopWindow(),
    new messages.MessageGodFightAdvertisement(),
  ];
  for (const message of news) dal.typeMQ.push(message);
  // Types come in the order in which they were first pushed, one unasked message at a time. After
  // the sword platform and the first arena notice the count is 2, and the row is full.
  expect(await row()).toEqual(['LUN_JIAN_TAI_NOTICE_INFO', 'ARENA_LEGEND_NOTICE']);
  expect([dal.typeMQ.allEmpty(), engine.isIdle], 'what waits costs no frame any time').toEqual([false, true]);
  // Both come although the row is full: the stage box uses the plain queue, and an offer is not
  // among the types that may wait.
  dal.mq.push(new messages.MessageOpenStageBox(1));
  offer(EWindowType.BAG, () => true);
  expect(await row()).toEqual(['StageReward', 'BAG']);

  // The end of a fight sets the count back to 0, so two more may come. The remaining arena notices
  // go first, as their type was pushed before the other two.
  fakes.battle.evtBattleFinish.trigger();
  expect(await row()).toEqual(['ARENA_LEGEND_NOTICE', 'ARENA_LEGEND_NOTICE']);
  // No fight this time: 300 seconds pass, exactly the break, and that is enough to begin a new
  // row.
  leap(ROW_BREAK / SECOND);
  expect(await row()).toEqual(['GODFIGHT_POP_WINDOW', 'GODFIGHT_ADVERTISEMEN']);
  expect(dal.typeMQ.allEmpty()).toBe(true);
});

test('a popup waits for the news that is still being loaded', async () => {
  dal.typeMQ.push(new messages.MessageLunjiantaiNotice());
  // Takes the notice from the typed queue, so that its window begins to load.
  engine.frame(0);
  dal.mq.push(notice());
  // These frames run without an `await` between them, so the window cannot finish loading
  // meanwhile. The queue gets three chances to let the other popup overtake it, and must use none.
  for (let frames = 0; frames < 3; frames++) engine.frame(0.02);
  await turn(0.1);
  expect(openWindows()).toEqual(['LUN_JIAN_TAI_NOTICE_INFO']);
  kit.CloseView();
  await turn(0.1);
  expect(openWindows()).toEqual(['GODFIGHT_POP_WINDOW']);
});

test('each type of the typed queue has its own order, lock and gate', async () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const { typeMQ } = dal;
  const isEmpty = vi.fn();
  typeMQ.evtTypeEmpty.attach(isEmpty);
  const [a, b] = [new messages.MessageDayOpenFirstRecharge(), new messages.MessageDayOpenFirstRecharge()];
  const [marquee, rank] = [new messages.MessageMarquee('x'), new messages.MessageTopRank()];
  for (const message of [a, b, marquee, rank]) typeMQ.push(message);
  // Two locks and one `unLock` leave a count of 1, so this type stays locked.
  typeMQ.lock(EMessageType.TOP_RANK);
  typeMQ.lock(EMessageType.TOP_RANK);
  typeMQ.unLock(EMessageType.TOP_RANK);
  fakes.user.menuFrameSelectTabType = EMenuFrameTabType.CHAT;
  // On this tab the recharge messages, meant for the map, are held back, and the rank list is
  // locked. The marquee depends on neither.
  expect(typeMQ.popAllType()).toEqual([marquee]);
  fakes.user.menuFrameSelectTabType = EMenuFrameTabType.ENDLESS_TOWER;
  // The tab is right again, but now an open window keeps the recharge messages back.
  kit.OpenWindow<EWindowType>(EWindowType.BAG);
  marquee.finish();
  // The event comes from the pass that notices the finished marquee, so a frame has to run first.
  await turn();
  expect(isEmpty).toHaveBeenCalledWith([EMessageType.MARQUEE]);
  expect(typeMQ.popAllType()).toEqual([]);
  kit.CloseAll();
  typeMQ.unLock(EMessageType.TOP_RANK);
  // The oldest recharge message and the rank list come in one pass, as the latter is not unasked.
  // `b` stays behind: a type has one message on show at a time.
  expect(typeMQ.popAllType()).toEqual([a, rank]);
  a.finish();
  expect(typeMQ.popAllType()).toEqual([b]);
  // Nothing of this type waits any longer, but its message has not been finished.
  expect(typeMQ.empty(EMessageType.TOP_RANK)).toBe(false);
  // One `unLock` too many: it is reported with the count of -1, but 0 is stored, so a later lock
  // works at once.
  typeMQ.unLock(EMessageType.TOP_RANK);
  expect(warn).toHaveBeenCalledWith('解锁队列数量错误type=', EMessageType.TOP_RANK, -1);
  expect(typeMQ.isLock(EMessageType.TOP_RANK)).toBe(false);
});

// Covers the different forms: a bare id, an object with the message as `vote`, and the message
// under `data`. A window that reads another form than `dispatch` passes would find nothing there.
test('each window gets its message in the form that it reads', async () => {
  const book = new messages.MessageSkyBookUpgrade(new GodWareInfo({ level: 2 }), 1);
  const arena = new messages.MessageLegendArenaNotice();
  const rank = new messages.MessageTopRank();
  const data = [];
  await push(new messages.MessageOpenStageBox(7), arena, book, rank);
  for (; kit.hasOpenWindow; await turn(0.1)) {
    // The init data is noted before the window is closed; closing then makes room for the next
    // message. The list below is thus in the order of the pushes.
    data.push(...kit.windows.map(({ windowType, initData }) => [windowType, initData]));
    kit.CloseView();
  }
  expect(data).toEqual([
    [EWindowType.StageReward, 7],
    [EWindowType.ARENA_LEGEND_NOTICE, { endTime: 99, vote: arena }],
    [EWindowType.SKY_BOOK_LEVEL_UP_RESULT, { godWareInfo: book.info, oldLevel: 1, vote: book }],
    [EWindowType.TOP_RANK_RECORD, { data: rank }],
  ]);
});

test('a box from another map leads back to the campaign', async () => {
  const { stageMap, user } = fakes;
  const [reload, tab] = [vi.fn(), vi.fn()];
  stageMap.evtReloadMapEvent.attach(reload);
  user.evtMenuCheck.attach(tab);
  // The player is somewhere else: the map's content is hidden and a window is open. Both must be
  // put right, while the window that greets the new role stays.
  UIRoot.instance.mapContent.active = false;
  kit.OpenWindow<EWindowType>(EWindowType.BAG);
  await push(new messages.MessageMapOpenBoxWindow(5));
  expect(openWindows()).toEqual(['NewRoleJoin']);
  expect(dataOf(EWindowType.NewRoleJoin)).toEqual({ id: 5 });
  expect(reload).toHaveBeenCalledTimes(1);
  expect(tab).toHaveBeenCalledWith(EMenuFrameTabType.LI_LIAN, true);
  expect(UIRoot.instance.mapContent.active).toBe(true);
});

test('the notice of the sword platform shows once a day', async () => {
  const next = () => push(new messages.MessageLunjiantaiNotice());
  await next();
  expect(openWindows()).toEqual(['LUN_JIAN_TAI_NOTICE_INFO']);
  kit.CloseAll();
  await next();
  // The second notice of the day opens no window, but it is used up and does not block the queue.
  expect([openWindows(), dal.mq.empty()]).toEqual([[], true]);
  // On the next day the first message comes too early, and counts.
  (engine.platform as unknown as { time: number }).time += 24 * 3600 * 1000;
  fakes.lunjiantai.ljtInfo.state = 1;
  await next();
  fakes.lunjiantai.ljtInfo.state = 2;
  await next();
  expect(openWindows()).toEqual([]);
});

test('the league does not advertise to whom is registering', async () => {
  kit.OpenWindow<EWindowType>(EWindowType.SLG_REGISTERATION);
  await push(new messages.MessageLeagueAD());
  // The advertisement is dropped: the queue is empty, so it does not come once the registration is
  // closed.
  expect([openWindows(), dal.mq.empty()]).toEqual([['SLG_REGISTERATION'], true]);
});

test("a feature's own popup shows on the tips layer", async () => {
  // The class carries the name under which `dispatch` asks for this popup, and the bundle below
  // offers it under the same name.
  class GainRewardWindow extends Component {
    /**
     * `gain` is declared further down, but is not read until `show` is called, when it exists.
     */
    static show = vi.fn(() => UIRoot.instance.tipsUILayer.addChild(gain.make().node));
  }
  const gain = prefab(GainRewardWindow, () => <Fill />);
  engine.assets.bundles.register('items', async () => ({ default: { prefabs: { GainRewardWindow: gain } } }));
  const message = new messages.MessageGainReward({ items: [], simple: false });
  await push(message, notice());
  expect(GainRewardWindow.show).toHaveBeenCalledWith(message);
  // The popup is a node on the tips layer and no window of the kit, yet the notice must wait until
  // that node is gone.
  expect(openWindows()).toEqual([]);
  UIRoot.instance.tipsUILayer.getComponentInChildren(GainRewardWindow)!.node.destroy();
  await turn(0.1);
  expect(openWindows()).toEqual(['GODFIGHT_POP_WINDOW']);
});

test('a change of power shows by itself for a while', async () => {
  // One digit becomes two more places' worth of rolling strips here: 99 has two digits and 100 has
  // three, so the shorter number is padded.
  const message = new messages.MessagePowerUp(99, 100);
  await push(message, new messages.MessageVipUpgrade(2));
  expect(isVisible('PowerChangeTips')).toBe(true);
  // Longer than the 2.7 seconds that the tips last. The VIP window comes after them and stays
  // until it is closed.
  await turn(5);
  expect([message.isFinish, isVisible('PowerChangeTips'), isVisible('VipUpgradeWindow')]).toEqual([true, false, true]);
  tap('BtnClose');
  await turn(0.1);
  expect(dal.mq.empty()).toBe(true);
});

test('the server announces a season', () => {
  // One end of a socket pair is enough, as nothing is sent: the message is emitted on the service
  // itself.
  const server = new Server(() => socketPair()[0], { request: [], response: [] });
  // Must come first, since connecting creates the `popService` that the next line uses.
  dal.popService.onServerConnect(server);
  dal.popService.popService.emit('GodFightSeasonBeginPopMsg', {});
  expect(fakes.godFight.announceSeason).toHaveBeenCalledOnce();
});
