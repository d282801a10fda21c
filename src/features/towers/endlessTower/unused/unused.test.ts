import { expect, test } from 'vitest';
import { dal } from '#core/dal';
import { EWindowType, EMenuFrameTabType as Tab } from '#enums';
import { openWindows } from '#testing/openWindows';
import { open, play, press } from '#testing/play';

test('who is too weak for a layer is led to the roles', async () => {
  await play();
  await open(EWindowType.ENDLESS_TOWER_XIU_XING);
  await open(EWindowType.ENDLESS_TOWER_FAIL);
  await press('EndlessTowerFailWindow BtnUpPower');
  expect([openWindows(), dal.user.menuFrameSelectTabType]).toEqual([[], Tab.ROLE]);
});
