import { expect, test } from 'vitest';
import { EWindowType } from '#enums';
import { ownGuild } from '#server/features/guild/hall/guilds';
import { log } from '#server/features/guild/hall/log';
import { settleResult } from '#server/features/guild/lunjiantai/prizes';
import { find, text, turn } from '#testing';
import { open, passTime, play } from '#testing/play';
import { RowList } from '#ui/kit/rows';
import { afterFighting } from '../../kunLun/stagings';

test('the log stays where it is read when it is drawn anew', async () => {
  await play();
  await open(EWindowType.ZONGMEN_SHIJIAN);
  const { scrollView } = find('ZongMenShiJianWindow Days').getComponent(RowList)!;
  scrollView.scrollTo(0, 40, 0);
  await turn();
  await passTime({ days: 1 });
  expect(scrollView.offset.y).toBe(40);
});

test('the log names things by keys that outlast an update of the world', async () => {
  const { player, server } = await play({ prepare: afterFighting });
  const stored = server.run(() => {
    const guild = ownGuild(player);
    settleResult(guild);
    return log(guild).entries.flatMap(({ params }) => params.split('_'));
  });
  expect(stored.filter(value => /^#\d+$/.test(value))).toEqual([]);
  await open(EWindowType.ZONGMEN_SHIJIAN);
  expect(text('ZongMenShiJianWindow Days')).toMatch(/宗门段位为\S+听剑.*在\S+偷钟猿\S+身上.*请出了\S+偷钟猿/s);
});
