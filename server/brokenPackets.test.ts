import { setImmediate } from 'node:timers/promises';
import { expect, onTestFinished, test, vi } from 'vitest';
import { PacketOut } from '#core/net/packets';
import { socketPair } from '#engine/platform/memory/socketPair';
import { type Random, sample, seeded } from '#protocol/testing/sample';
import { UserService } from '#protocol/user';
import { encode, MessageError, message } from '#protocol/wire';
import { Dice } from './people/Dice';
import { world } from './testing/sampleWorld';
import { services } from './testing/services';
import { startServer } from './testing/startServer';
import { usedMemory } from './testing/usedMemory';
import { Visitor } from './testing/Visitor';

const TIMES = 100;
const PACKETS = 1000;
/** Some of the random requests are proper: a line of chat, a win at a seat. Everybody is meant to hear of those. */
const PUBLIC_NEWS = ['ChatResponse', 'HeavenEarthInfoRes'];

const requests = services.flatMap(({ rows }) =>
  Object.entries(rows.send).map(([name, [id, of]]) => ({
    name,
    id,
    type: typeof of === 'function' ? of : message(of),
  })),
);

/** A request with any values, or one that was cut and changed on its way, or noise. */
function somePacket(random: Random): PacketOut {
  const { name, id, type } = requests[random(requests.length)];
  const body = encode(type, name, sample(type, random));
  const kind = random(3);
  if (kind === 0) return new PacketOut(id, body);
  if (kind === 1)
    return new PacketOut(
      random(0x8000),
      Uint8Array.from({ length: random(40) }, () => random(256)),
    );
  const cut = body.slice(0, random(body.length + 1));
  if (cut.length > 0) cut[random(cut.length)] = random(256);
  return new PacketOut(id, cut);
}

test('100,000 broken packets harm neither the server nor its players', async () => {
  const faults = new Set<string>();
  for (const kind of ['log', 'warn', 'error'] as const) {
    const spy = vi.spyOn(console, kind).mockImplementation((_, fault) => {
      if (fault instanceof Error) faults.add(fault instanceof MessageError ? fault.name : `${fault.stack}`);
      spy.mockClear();
    });
    onTestFinished(() => spy.mockRestore());
  }
  const server = startServer(world);
  const dice = new Dice('broken packets');
  server.random = () => dice.between(0, 1);
  const [bystander, attacker] = [new Visitor(server, '旁人'), new Visitor(server)];
  await bystander.enter();
  await attacker.enter();
  await bystander.hear();
  const heardState = async () => {
    server.pushState();
    return (await bystander.hear()).filter(([name]) => !PUBLIC_NEWS.includes(name));
  };
  const state = await heardState();
  expect(state.map(([name]) => name)).toContain('PlayerInfo');
  const random = seeded(7);
  let before = 0;
  for (let time = 0; time < TIMES; time++) {
    for (let i = 0; i < PACKETS; i++) {
      if (i % 10 > 0) attacker.send(somePacket(random));
      else {
        const [near, far] = socketPair();
        server.accept(far);
        near.send(somePacket(random).bytes(server.keys.login));
      }
    }
    attacker.service(UserService).DelayTestReq({ time: time + 1 });
    await setImmediate();
    expect((await attacker.hear()).at(-1)).toEqual(['DelayTestRes', { time: time + 1 }]);
    if (time === TIMES / 4) before = usedMemory();
  }
  expect(usedMemory() - before).toBeLessThan(2);
  // Any other fault would be one of a handler.
  expect([...faults]).toEqual([MessageError.name]);
  expect(await heardState()).toEqual(state);
});
