import { expect, test } from 'vitest';
import { stageId } from '#content/ids';
import { dal } from '#core/dal';
import { EWindowType } from '#enums';
import { ExperienceService } from '#protocol/experience';
import { isVisible, text, turn } from '#testing';
import { open, play, press } from '#testing/play';

const POP = 'StageUsersPopWindow';

const twoHighest = (roles: Iterable<{ power: number }>) =>
  [...roles]
    .map(({ power }) => power)
    .sort((a, b) => b - a)
    .slice(0, 2);
const powersOn = (side: string) => [...text(`${side} Roles`).matchAll(/战力 (\d+)/g)].map(([, power]) => Number(power));

test('the heads at a stage lead to the two strongest roles of both, with the sides swapped or not', async () => {
  await play();
  await press('Stage5 BtnHeads', 'Users 0');
  const { info, roles } = dal.general.queryData!;
  expect(text('Upper')).toMatch(new RegExp(`${dal.session.playerInfo?.name} 我方主力.*10-5`));
  expect(text('Lower')).toMatch(new RegExp(`${info?.name} 对方主力.*10-5`));
  expect(powersOn('Upper')).toEqual(twoHighest(dal.role.getAllRoleInfo().values()));
  expect(powersOn('Lower')).toEqual(twoHighest(roles));
  expect(text(`${POP} Tips`)).toContain(info?.name);

  await press(`${POP} BtnClose`);
  await open(EWindowType.STAGE_USERS_POP, true);
  expect([powersOn('Upper'), isVisible(`${POP} Tips`)]).toEqual([twoHighest(roles), false]);

  await press(`${POP} BtnClose`);
  roles.length = 0;
  await open(EWindowType.STAGE_USERS_POP, false);
  expect([powersOn('Lower'), isVisible(`${POP} Tips`)]).toEqual([[], false]);
});

test('each tab lists its own of this stage, and a player who is gone holds nobody up', async () => {
  const { server, player } = await play();
  const at = (place: number, name: string, flags = {}) => ({
    stageId: stageId(10, place),
    playerId: 7,
    name,
    ...flags,
  });
  const infos = [at(5, '甲'), at(6, '乙'), at(5, '丙', { friend: true })];
  server.run(() => player.service(ExperienceService).GetStageUsersResponse({ mapId: 10, infos }));
  await turn(0.1);
  const names = () => text('Users').match(/[甲乙丙]/g) ?? [];
  await press('Stage5 BtnHeads');
  expect(names()).toEqual(['甲', '丙']);
  await press('StageUsersMainWindow TabItem1', 'Users 0');
  expect([names(), isVisible(POP)]).toEqual([['丙'], false]);
  await press('StageUsersMainWindow TabItem2');
  expect([names(), text('StageUsersMainWindow').includes('还没有')]).toEqual([[], true]);
});
