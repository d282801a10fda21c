import { expect, test } from 'vitest';
import { world } from '#content/world';
import { type GetLjtInfoResp, LunjiantaiService } from '#protocol/lunjiantai';
import { createServer } from '#server/createServer';
import { roundOf } from '#server/features/guild/lunjiantai/round';
import { Content } from '#server/frame/Content';
import { DAY, HOUR } from '#server/frame/days';
import { Store } from '#server/frame/Store';
import { advance } from '#server/progress/advance';
import { veteran } from '#server/progress/Progress';
import { MemoryStorage } from '#server/store/MemoryStorage';
import { NOON } from '#server/testing/startServer';
import { Visitor } from '#server/testing/Visitor';
import { AwardType, ELjtState } from './rules';
import { haveAttacked, inBattle } from './stagings';

const content = new Content(world);

async function start(storage: MemoryStorage, now: number) {
  const server = createServer({ clock: { now: () => now, after() {} }, store: new Store(storage), content });
  server.switches.holdsTournament = false;
  server.onNewPlayer = player => advance(player, veteran);
  const visitor = new Visitor(server);
  const info = new Map(await visitor.enterGame()).get('GetLjtInfoResp') as unknown as GetLjtInfoResp;
  const claim = async (type: number) => {
    visitor.service(LunjiantaiService).GetLjtAwardReq({ type });
    return new Map(await visitor.hear()).has('GetLjtAwardResp');
  };
  return { server, player: server.player(10_000_001)!, info, claim };
}

test('a battle that ends while the server is off is settled once, and pays once', async () => {
  const storage = new MemoryStorage();
  const { server, player, info } = await start(storage, NOON);
  server.run(() => inBattle(player, 1));
  server.run(() => haveAttacked(player));
  const afterEnd = NOON + roundOf(player).timeOf('ended') + HOUR - server.now();

  const ended = await start(storage, afterEnd);
  const [own, opponent] = ended.info.ginfo;
  expect([ended.info.state, opponent.score > 0]).toEqual([ELjtState.ENDED, true]);
  expect(own.dwScore - info.ginfo[0].dwScore).toBe(own.score > opponent.score ? 100 : 30);
  expect(await ended.claim(AwardType.RESULT)).toBe(true);

  const again = await start(storage, afterEnd + HOUR);
  expect(again.info.ginfo).toEqual(ended.info.ginfo);
  expect(await again.claim(AwardType.RESULT)).toBe(false);

  const next = await start(storage, afterEnd + DAY);
  expect(next.info).toMatchObject({ state: ELjtState.ENROLMENT, isEnrolled: false, attTimes: 0, banList: [] });
  expect(next.info.ginfo[0].dwScore).toBe(own.dwScore);
});
