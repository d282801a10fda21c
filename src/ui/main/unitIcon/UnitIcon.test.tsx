import { beforeEach, expect, test, vi } from 'vitest';
import { General } from '#app/General';
import { ServerFunctionOpen } from '#app/ServerFunctionOpen';
import { loadTables } from '#content/compiler/loadTables';
import { CompBase } from '#core/CompBase';
import { dal } from '#core/dal';
import { Event, Event1 } from '#core/Event';
import { noteWholeState } from '#core/following';
import { UIRoot, uiRoot } from '#core/UIRoot';
import { Component, engine, Fill, prefab } from '#engine';
import { EFunctionOpenType, EMenuFrameTabType, ERankType, EWindowType, EXiuXingType } from '#enums';
import { startEngine, tap, text, turn } from '#testing';
import { openWindows } from '#testing/openWindows';
import { toasts } from '#testing/popups';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { WindowKit } from '#ui/kit/WindowKit';
import { fullWindow, windowTable } from '#ui/kit/WindowTable';
import type { DoorType } from '../art/doors';
import { Unit, UnitIcon } from './UnitIcon';

class Page extends Component {}
class TestWindow extends UIBaseWindow {}
const prefabs = { Test: prefab(TestWindow, () => <Fill />) };

/** Stands for every model behind the icons: each request is answered in the next frame. */
class FakeModel extends CompBase {
  myGuildInfo: object | undefined;
  DemonDataSc = { bossId: 4 };
  onChangGainWays = new Event1<EMenuFrameTabType>(this);
  evtAnswer = new Event(this);
  evtFightCenterUpdate = this.evtAnswer;
  evtEarCharacterUpdate = this.evtAnswer;
  evtDemonBossDataUpdate = this.evtAnswer;
  evtGetShopMsg = this.evtAnswer;
  evtCurrentMapDataUpdate = new Event(this);
  evtEndlessTowerInfoUpdate = new Event(this);
  evtClimbInfoUpdate = new Event(this);
  answer = () => engine.clock.after(0, () => this.evtAnswer.trigger());
  fightCenter = this.answer;
  applyGetEraStageMsg = this.answer;
  onApplyGetDemoRequest = this.answer;
  GetShopRequest = this.answer;
  getPreachAreaRequest = vi.fn();
  openRankInfoV2 = vi.fn();
  GetEquipBossReq = vi.fn();
  GetClimbStatusRequest = vi.fn();
  askForOwnGroup = vi.fn();
  getOpenInfo = () => false;
}

const answering = [
  'stageMap',
  'guild',
  'arena',
  'godFight',
  'demonBoss',
  'equipBoss',
  'rank',
  'era',
  'shop',
  'preachArea',
  'climb',
  'fight',
  'endlessTower',
] as const;
type Fakes = { readonly [Name in (typeof answering)[number]]: FakeModel };
const models = {
  general: General,
  serverFunction: ServerFunctionOpen,
  ...Object.fromEntries(answering.map(name => [name, FakeModel])),
};
const fakes = dal as unknown as Fakes;

const LOCKED = 9;

async function place(type: DoorType, functionId = 0): Promise<UnitIcon> {
  const { node } = prefab(Page, () => (
    <Fill>
      <Unit type={type} functionId={functionId} />
    </Fill>
  )).make();
  UIRoot.instance.hub.addChild(node);
  await turn(0.1);
  return node.getComponentInChildren(UnitIcon)!;
}

async function press(): Promise<void> {
  tap('UnitNameClick');
  await turn(0.2);
}

beforeEach(async () => {
  startEngine();
  const functionOpen = [
    { id: LOCKED, openTips: '先去历练', condition1: [{ type: EFunctionOpenType.LEVEL, value: 30 }] },
    { id: 2001, condition1: [{ type: EFunctionOpenType.SWITCH }] },
  ];
  await loadTables(
    { functionOpen, texts: { common_function_openlevel: '{0}级开启', XiuXing_Unit13: '破境台' } },
    models,
  );
  Object.assign(dal, { session: { playerInfo: { level: 1 } } });
  UIRoot.instance = uiRoot.make();
  engine.stage.root.addChild(UIRoot.instance.node);
  const types = Object.values(EWindowType).filter(type => typeof type === 'number');
  const entries = Object.fromEntries(types.map(type => [type, fullWindow(async () => ({ default: prefabs.Test }))]));
  const table = windowTable('test', entries);
  WindowKit.instance = new WindowKit([table], { restart: vi.fn(), end: vi.fn() });
});

test('a locked icon says why, until its function opens', async () => {
  const icon = await place(EXiuXingType.PO_JING_TAI, LOCKED);
  expect(text(icon.node)).toBe('破境台 30级开启');
  expect([icon.unitIcon.grayscale, icon.unitName.outlineWidth]).toEqual([true, 0]);
  await press();
  expect(openWindows()).toEqual([]);
  expect(toasts()).toBe('先去历练');

  Object.assign(dal, { session: { playerInfo: { level: 30 } } });
  noteWholeState();
  await turn(1);
  expect(text(icon.node)).toBe('破境台');
  expect(icon.unitIcon.grayscale).toBe(false);
  await press();
  expect(openWindows()).toEqual(['ROLE_UP_QUALITY']);
});

test.each<[DoorType, string | undefined]>([
  [EXiuXingType.BU_ZHOU, 'BuZhouMountainPanel'],
  [EXiuXingType.XUAN_YUAN, 'XUAN_YUAN_MAIN_VIEW'],
  [EXiuXingType.LUN_JIAN_FENG, 'ARENA_CENTER'],
  [EXiuXingType.SHANG_GU_RU_QING, 'MYSTICAL_WINODW'],
  [EXiuXingType.JI_YUAN_XUAN_SHANG, 'ADVENTURE_NEWS'],
  [EXiuXingType.GUI_XU, 'RETURN_STAGE_INFO'],
  [EXiuXingType.JI_YUAN_SHI_KONG, 'EARS_SPACETIME_MMAIN_WINDOW'],
  [EXiuXingType.TIAN_DI_LEI_TAI, undefined],
  [EXiuXingType.ZHAN_YAO_TAI, 'DEMON_BOSS'],
  [EXiuXingType.KAI_TUO_HONG_HUANG, 'OPEN_CHAO_WINDOW'],
  [EXiuXingType.SHUI_YUE_DONG_TIAN, 'SHUI_YUE_DONG_TIAN_MAIN'],
  [EXiuXingType.WANG_BAO_GE, 'SHOP'],
  [EXiuXingType.GUI_ZHEN_TANG, 'GUI_ZHEN_TAN'],
  [EXiuXingType.ZHAO_MU, 'RECRUIT_MAIN'],
  [EXiuXingType.CHUANG_DAO_PING, 'CHUAN_DAO_PING'],
  [EXiuXingType.XIAN_YUAN_BANG, 'XIAN_YUAN_BANG_MAIN_VIEW'],
  [EXiuXingType.ZONG_MEN, 'ZONGMEN_LIST'],
  [EXiuXingType.HEAVENEARTH, 'HEAVEN_EARTH_MAIN'],
  [EXiuXingType.ENDLESS_TOWER, 'ENDLESS_TOWER_XIU_XING'],
])('mode %i opens %s', async (type, window) => {
  await place(type);
  await press();
  expect(openWindows()).toEqual(window ? [window] : []);
  expect(UIRoot.instance.isLoading).toBe(false);
});

test('some modes ask for more than their window', async () => {
  await place(EXiuXingType.LUN_JIAN_FENG);
  await press();
  expect(fakes.godFight.askForOwnGroup).toHaveBeenCalledTimes(1);
  await place(EXiuXingType.SHANG_GU_RU_QING);
  expect(fakes.equipBoss.GetEquipBossReq).toHaveBeenCalledTimes(1);
  await place(EXiuXingType.KAI_TUO_HONG_HUANG);
  await press();
  expect(fakes.rank.openRankInfoV2).toHaveBeenCalledWith(ERankType.RECLAIM);
});

test('between two seasons the demon boss is away', async () => {
  fakes.demonBoss.DemonDataSc.bossId = 0;
  await place(EXiuXingType.ZHAN_YAO_TAI);
  await press();
  expect(openWindows()).toEqual([]);
  expect(toasts()).toBe('赛季准备中！');
});

test('members go to their guild', async () => {
  const tabs = vi.fn();
  fakes.guild.myGuildInfo = {};
  fakes.stageMap.onChangGainWays.attach(tabs);
  await place(EXiuXingType.ZONG_MEN);
  await press();
  expect(tabs).toHaveBeenCalledWith(EMenuFrameTabType.FACTION);
  expect(openWindows()).toEqual([]);
});
