import { expect, test } from 'vitest';
import { EWindowType } from '#enums';
import { find, turn } from '#testing';
import { open, passTime, play } from '#testing/play';
import { RowList } from '#ui/kit/rows';

test('the log stays where it is read when it is drawn anew', async () => {
  await play();
  await open(EWindowType.ZONGMEN_SHIJIAN);
  const { scrollView } = find('ZongMenShiJianWindow Days').getComponent(RowList)!;
  scrollView.scrollTo(0, 40, 0);
  await turn();
  await passTime({ days: 1 });
  expect(scrollView.offset.y).toBe(40);
});
