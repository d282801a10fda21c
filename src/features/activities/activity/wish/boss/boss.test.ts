import { expect, test } from 'vitest';
import { showOnlyResults } from '#battle/testing/UnseenScene';
import { Item, stageId } from '#content/ids';
import { dal } from '#core/dal';
import { goods } from '#core/text/rewards';
import { ERankType, ErrorCode, EWindowType } from '#enums';
import { runOfType } from '#server/features/activities/runs';
import { challengeBoss, countDamage, damageList } from '#server/features/activities/wish/boss';
import { mailbox } from '#server/features/social/mail';
import { abandonFight } from '#server/fights';
import { MINUTE } from '#server/frame/days';
import { isVisible, tap, text, turn } from '#testing';
import { ask } from '#testing/ask';
import { hasDot } from '#testing/hasDot';
import { held } from '#testing/owned';
import { logInAgain, open, passTime, play, press } from '#testing/play';
import { closeGains, tapResultAway, toasts } from '#testing/popups';
import { enterWishList, Tab, WISH, wishRecord } from '../testing';

const bossId = () => dal.tploader.guiGuFreelyFightTpl.getListForActivityId(WISH)[0].id();
const ownEntry = () => dal.rank.getRankInfo(ERankType.WISH_BOSS)!.my!;

async function fight(): Promise<void> {
  await press('BtnFight');
  showOnlyResults();
  dal.general.isAuto = true;
  tap('FormationWindow BtnBattle');
  await tapResultAway();
}

test('the damage of fights adds up, finishes a task and shows in the rank at once', async () => {
  await play();
  await enterWishList(Tab.BOSS);
  expect([text('Place'), hasDot('WishListBossPanel BtnTask')]).toEqual(['未上榜', false]);
  await fight();
  const first = wishRecord().wishBoss.damage;
  await fight();
  const { damage, fightsLeft } = wishRecord().wishBoss;
  expect(damage).toBeGreaterThan(first);
  expect([fightsLeft, ownEntry().value, text('Place')]).toEqual([1, damage, String(ownEntry().rank)]);

  const before = held(goods(Item.WISH_TICKET));
  expect(hasDot('WishListBossPanel BtnTask')).toBe(true);
  await press('WishListBossPanel BtnTask', 'Tasks 0 BtnGet');
  await closeGains();
  expect([held(goods(Item.WISH_TICKET)) - before, isVisible('Tasks 4 HasGet')]).toEqual([1, true]);
  await logInAgain();
  expect(wishRecord().wishBoss).toEqual({ damage, fightsLeft });
});

test('the own place shows however the window was reached, and outlasts a cut line', async () => {
  const { server } = await play({ prepare: one => countDamage(one, runOfType(one, WISH)!, 5_000_000_000) });
  await open(EWindowType.WISH_LIST, { option: { selectKey: Tab.BOSS } });
  expect(text('Place')).toBe('1');
  server.cutConnections();
  await turn(6);
  expect(text('Place')).toBe('1');
});

test('rivals gather their damage day by day, and places are paid against that of the whole run', async () => {
  const { player, server } = await play();
  const best = () => server.run(() => damageList.scores(player)[0].value);
  const first = best();
  server.run(() => countDamage(player, runOfType(player, WISH)!, 3 * first));
  expect(server.run(() => damageList.placeOf(player))).toBe(1);
  await passTime({ days: 7 });
  const letter = server.run(() => mailbox(player).mails.find(({ title }) => title === `activity.rankMail.${WISH}`));
  expect(Number(letter?.params?.[0])).toBeGreaterThan(3);
  await passTime({ days: 2 });
  expect(best()).toBeLessThan(3 * first);
});

test('the place of the last evening is the one that is paid', async () => {
  const { player, server } = await play();
  const run = server.run(() => runOfType(player, WISH)!);
  await passTime({ minutes: (run.endTime - server.now()) / MINUTE - 2 });
  server.run(() => countDamage(player, run, damageList.scores(player)[2].value + 1));
  const place = server.run(() => damageList.placeOf(player));
  await passTime({ minutes: 3 });
  const letter = server.run(() => mailbox(player).mails.find(({ title }) => title === `activity.rankMail.${WISH}`));
  expect(letter?.params).toEqual([String(place)]);
});

test('a try is taken at the begin, and there are three a day', async () => {
  await play({
    prepare(player) {
      const run = runOfType(player, WISH)!;
      const [row] = player.server.content.guiGuFreelyFightTpl.getListForActivityId(WISH);
      for (let tries = 0; tries < 3; tries++) challengeBoss(player, run, row.id());
      abandonFight(player);
    },
  });
  await enterWishList(Tab.BOSS);
  await press('BtnFight');
  expect([toasts(), isVisible('FormationWindow')]).toEqual(['今日挑战次数已用完', false]);
  expect(await ask(() => dal.activity.GgzhChallengeReq(WISH, bossId(), []))).toBe(ErrorCode.NUMBER_NOT_ENOUGH);
  await passTime({ days: 1 });
  expect(text('FightsLeft')).toBe('今日还可挑战3次');
  expect(await ask(() => dal.activity.GgzhChallengeReq(WISH, 1, []))).toBe(ErrorCode.ERROR_PARAMETER);
});

test('after a month away the place is paid once, and the new run begins without damage', async () => {
  const { player, server } = await play({ prepare: one => countDamage(one, runOfType(one, WISH)!, 5_000_000_000) });
  expect(wishRecord().wishBoss.damage).toBe(5_000_000_000);
  await passTime({ days: 30 });
  await logInAgain();
  const letters = server.run(() => mailbox(player).mails.filter(({ title }) => title === `activity.rankMail.${WISH}`));
  expect([letters.length, wishRecord().wishBoss.damage, server.run(() => damageList.placeOf(player))]).toEqual([
    1, 0, 0,
  ]);
});

test('who has just reached the wish list finishes the first task with the fights of one day', async () => {
  await play({ as: { stage: stageId(5, 6), hasEndedGuide: true } });
  await enterWishList(Tab.BOSS);
  for (let tries = 0; tries < 3; tries++) await fight();
  expect(hasDot('WishListBossPanel BtnTask')).toBe(true);
});
