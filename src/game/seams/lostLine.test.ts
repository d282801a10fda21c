import { expect, test } from 'vitest';
import { isVisible, text, turn } from '#testing';
import { play, press } from '#testing/play';

// The models forget everything with the line, so an open window has to fill itself again.
test.each([
  { way: ['Side_MISSION'], part: 'Tasks' },
  { way: ['Side_MISSION', 'Tabs TabItem15'], part: 'Groups' },
  { way: ['Side_SEVEN_DAY', 'Challenge3 BtnEnter'], part: 'SevenDayMainWindow Tasks' },
  { way: ['Side_WELFARE', 'WelfareWindow TabItem3'], part: 'Levels' },
  { way: ['Side_WELFARE', 'WelfareWindow TabItem6'], part: 'Steps' },
  { way: ['Side_SIGNIN', 'NormalSignView TabItem2'], part: 'FundDays' },
  { way: ['Side_YC_GIFTS', 'YCGiftsWindow TabItem3'], part: 'AwakeGiftPanel Tasks' },
  { way: ['Side_YC_GIFTS', 'YCGiftsWindow TabItem5'], part: 'Prizes' },
  { way: ['Side_DAILY_DEAL'], part: 'NormalCardPanel' },
  { way: ['Tab_XIU_XING', 'Unit_JI_YUAN_XUAN_SHANG', 'Errands 0 BtnReceive'], part: 'AdventureNewsTaskWindow' },
  { way: ['Tab_ROLE', 'RolePanel 0', 'EquipPanel BtnTalent'], part: 'RoleTalentMainWindow' },
])('$part is the same when the line is back', async ({ way, part }) => {
  const { server } = await play();
  await press(...way);
  const before = text(part);
  server.cutLines();
  await turn(6);
  expect(isVisible(part) && text(part)).toBe(before);
});
