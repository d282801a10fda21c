import { expect, test } from 'vitest';
import { entriesOf } from '#content/compiler/entries';
import { Way } from '#content/ids';
import { Campaign } from '#content/main/ways';
import { world } from '#content/world';
import { dal } from '#core/dal';
import { EWindowType, EMenuFrameTabType as Tab } from '#enums';
import { turn } from '#testing';
import { newcomer, play, press } from '#testing/play';
import { toasts } from '#testing/popups';
import { untilStill } from '#testing/untilStill';
import { Navigator } from '#ui/kit/nav';
import { WindowKit } from '#ui/kit/WindowKit';

const ways = entriesOf(world).filter(({ file }) => file === 'reswayInfo');

/** Ways that choose their window themselves. */
const chosen: Readonly<Record<number, EWindowType>> = {
  [Way.CLIMB]: EWindowType.BuZhouMountain,
  [Way.ARENA]: EWindowType.ARENA_CENTER,
  [Way.TRAVELS]: EWindowType.GUI_GU_GREELY,
};

test('every jump and gain way arrives, from under an open window', { timeout: 0 }, async () => {
  await play();
  const kit = WindowKit.instance;
  const astray: string[] = [];
  for (const { key } of ways) {
    const way = dal.tploader.resWayInfoTpl.getResWayInfoTpl(Number(key));
    await press(way.isMainTab() === Tab.ROLE ? 'Tab_DONG_TIAN' : 'Tab_ROLE', 'BtnSetting');
    Navigator.openSystem(way);
    await untilStill(turn);
    const window = chosen[way.id()] ?? way.windowType();
    const isAtTab = dal.user.menuFrameSelectTabType === way.isMainTab() && !kit.hasOpenWindow;
    const hasArrived = window === EWindowType.NONE ? isAtTab : kit.getWindow(window) !== undefined;
    if (!hasArrived) astray.push(`${key} to ${EWindowType[window]}: ${toasts()}`);
    kit.CloseAll();
    await untilStill(turn);
  }
  expect(astray).toEqual([]);
});

test('in the tower edition, the way to the road is closed as long as its tab', async () => {
  await play({ edition: 'tower', as: newcomer });
  Navigator.openSystem(Campaign);
  await untilStill(turn);
  expect([Tab[dal.user.menuFrameSelectTabType], toasts()]).toEqual([
    'ENDLESS_TOWER',
    expect.stringContaining('登上无尽塔'),
  ]);
});
