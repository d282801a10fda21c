import { expect, test } from 'vitest';
import { dal } from '#core/dal';
import { UIRoot } from '#core/UIRoot';
import { EHeadResType, EWindowType } from '#enums';
import { amounts } from '#server/owned/resources';
import { open, play } from '../play';
import { disagreements } from './agreement';
import { staleDots } from './dots';
import { obstacles } from './obstacles';
import { Soak } from './Soak';

const TAPS = 300;

test.each([
  { seed: 1, hasBadLine: false },
  { seed: 2, hasBadLine: true },
])('random taps with seed $seed log no error, lead back home and leave both sides agreed', async plan => {
  const { findings, reached, mishaps } = await new Soak({ ...plan, taps: TAPS }).run();
  expect(findings).toEqual([]);
  expect(reached.size).toBeGreaterThan(10);
  expect(mishaps > 0).toBe(plan.hasBadLine);
});

test('what is left standing is seen, and what only one side knows', async () => {
  const { player, server } = await play();
  server.run(() => (amounts(player)[EHeadResType.COIN] += 1));
  dal.user.modifyNameNum += 1;
  const wrong = (await disagreements(player)).join('\n');
  expect(wrong).toContain(`resource ${EHeadResType.COIN} is`);
  expect(wrong).toContain('user.modifyNameNum is');

  expect(staleDots()).toEqual([]);
  dal.privilege.gmVipInfo!.level = 1;
  expect(staleDots()).toEqual(['the dot of gmVip was still there']);
  await open(EWindowType.BAG);
  UIRoot.instance.showNotTouchLayer(true);
  expect(obstacles()).toEqual(expect.arrayContaining(['open BAG', 'touch block', 'tabs out of reach']));
});
