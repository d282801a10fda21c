import { expect, test, vi } from 'vitest';
import { dal } from '#core/dal';
import { UIRoot } from '#core/UIRoot';
import { ErrorCode, EWindowType } from '#enums';
import { welcome } from '#server/features/welfare/createRoleReward';
import { isVisible, text, turn } from '#testing';
import { ask } from '#testing/ask';
import { heldTickets } from '#testing/owned';
import { logInAgain, newcomer, open, play, press, startWithoutEntering } from '#testing/play';
import { closeGains } from '#testing/popups';
import { until } from '#testing/until';
import { WindowKit } from '#ui/kit/WindowKit';

const WINDOW = 'CreateRoleRewardWindow';

test('a new player is welcomed once, and a tap shows the gift once', async () => {
  const { player, server } = await play({ as: newcomer });
  const before = heldTickets();
  server.run(() => (welcome(player).isDue = true));
  await logInAgain({ keepsPopups: true });
  await press(`${WINDOW} BtnDraw`);
  await closeGains();
  await turn(6);
  expect([isVisible(WINDOW), isVisible('GainRewardWindow'), heldTickets()]).toEqual([false, false, before + 3]);

  await logInAgain({ keepsPopups: true });
  expect(isVisible(WINDOW)).toBe(false);
  expect(await ask(() => dal.privilege.createRoleReward.drawCreateRoleReward())).toBe(ErrorCode.REWARD_RECEIVE);
  expect(heldTickets()).toBe(before + 3);
});

test('it does not come over the login', async () => {
  await startWithoutEntering();
  const { instance } = WindowKit;
  const openWindow = instance.OpenWindow.bind(instance);
  const seen: boolean[] = [];
  vi.spyOn(instance, 'OpenWindow').mockImplementation((type, ...rest) => {
    if (type === EWindowType.CREATE_ROLE_REWARD) seen.push(UIRoot.instance.isLoading);
    return openWindow(type, ...rest);
  });
  await press('BtnAgree', 'BtnStart');
  await until(() => isVisible(WINDOW));
  expect(seen).toEqual([false]);
});

test('without a tap it counts down and hands the gift over by itself', async () => {
  await play({ as: newcomer, keepsPopups: true, prepare: player => (welcome(player).isDue = true) });
  const seconds = Number.parseInt(text(`${WINDOW} Time`), 10);
  await turn(seconds - 1);
  expect(text(`${WINDOW} Time`)).toBe('1秒后自动领取');
  await turn(1.5);
  expect([isVisible(WINDOW), isVisible('GainRewardWindow')]).toEqual([false, true]);
});

test('nothing shows as gained until the server has given it', async () => {
  await play({ as: newcomer });
  const draw = vi.spyOn(dal.privilege.createRoleReward, 'drawCreateRoleReward').mockImplementation(() => {});
  await open(EWindowType.CREATE_ROLE_REWARD);
  await press('BtnDraw');
  expect([isVisible(WINDOW), isVisible('GainRewardWindow')]).toEqual([true, false]);

  draw.mockRestore();
  expect(await ask(() => dal.privilege.createRoleReward.drawCreateRoleReward())).toBe(ErrorCode.REWARD_RECEIVE);
  await turn(1);
  expect([isVisible(WINDOW), isVisible('GainRewardWindow')]).toEqual([false, false]);
});
