import { expect, test } from 'vitest';
import { PathConfig } from '#core/PathConfig';
import { engine } from '#engine';
import { ECampType, EOutlineType } from '#enums';
import { startEngine, tap, turn } from '#testing';
import { campOutlineTabNewGroup } from './CampOutlineTabNewGroup';

test('a role filter starts with what it was given, and can do without outlines', async () => {
  startEngine();
  const filter = campOutlineTabNewGroup.make();
  filter.init(ECampType.FAIRY, EOutlineType.DEFENSE);
  const calls: unknown[][] = [];
  filter.onSelectChangeEvent((...types) => calls.push(types));
  filter.onSelectChangeOutlineEvent(outline => calls.push(['outline', outline]));
  filter.node.position = { x: 320, y: 600 };
  engine.stage.root.addChild(filter.node);
  await turn();
  expect(filter.outlineIcon.path).toBe(PathConfig.Img_outlineIcon.setValues(EOutlineType.DEFENSE));
  tap(filter.btnShowOutline);
  await turn();
  expect([filter.campTabGroup.selectedTab!.index, filter.outlineTabGroup.selectedTab!.index]).toEqual([
    ECampType.FAIRY,
    2,
  ]);
  expect(calls).toEqual([]);
  filter.selectOutlineTab(EOutlineType.ATTACK);
  filter.selectCampTab(ECampType.EMPEROR, false);
  expect(calls).toEqual([
    [ECampType.FAIRY, EOutlineType.ATTACK],
    ['outline', EOutlineType.ATTACK],
  ]);
  expect([filter.campType, filter.outlineType]).toEqual([ECampType.EMPEROR, EOutlineType.ATTACK]);
  filter.onClick_BtnHideOutline();
  filter.showOutline = false;
  expect([filter.closeTouch.active, filter.btnShowOutline.activeInHierarchy]).toEqual([false, false]);
});
