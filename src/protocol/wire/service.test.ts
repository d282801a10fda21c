import { setImmediate } from 'node:timers/promises';
import { expect, test, vi } from 'vitest';
import { PacketHandlers } from '#core/net/PacketHandlers';
import type { PacketOut } from '#core/net/packets';
import { Server } from '#core/net/Server';
import { socketPair } from '#engine/platform/memory/socketPair';
import type { Socket } from '#engine/platform/Platform';
import { type MessageOf, serverSide } from '#protocol/wire';
import { expectError } from '#testing/loggedErrors';
import { FightService } from '../fight';
import { MailService } from '../mail';
import { MissionService } from '../mission';
import { SignService } from '../sign';

const first = [1, 2, 3, 4, 5, 6, 7, 8];
const second = [8, 7, 6, 5, 4, 3, 2, 1];

/** A player's connection as the game server holds it. */
class PlayerLine extends PacketHandlers {
  constructor(readonly socket: Socket) {
    super();
    socket.onMessage = frame => this.receive(frame, first);
  }

  send(packet: PacketOut) {
    this.socket.send(packet.bytes(second));
  }
}

async function connect() {
  const [near, far] = socketPair();
  const client = new Server(() => near, { request: first, response: second });
  await client.connect('');
  return { client, server: new PlayerLine(far) };
}

test('a request reaches the server and its reply the listeners', async () => {
  const { client, server } = await connect();
  const side = new (serverSide(MailService))(server);
  side.on('DeleteMailRequest', ({ id }) => side.DeleteMailResponse({ id: [id, 9] }));
  const deleted = vi.fn();
  new MailService(client).on('DeleteMailResponse', deleted).DeleteMailRequest({ id: 4 });
  await setImmediate();
  expect(deleted.mock.calls).toEqual([[{ id: [4, 9] }]]);
});

test('one name may stand for a request and a push', async () => {
  const { client, server } = await connect();
  const heard: string[] = [];
  const side = new (serverSide(FightService))(server);
  side.on('FightRerort', () => {
    heard.push('server');
    side.FightRerort();
  });
  new FightService(client).on('FightRerort', () => heard.push('client')).FightRerort();
  await setImmediate();
  expect(heard).toEqual(['server', 'client']);
});

test('a request without fields has no body, whatever it is given', () => {
  const send = vi.fn();
  // @ts-expect-error it takes none
  new SignService({ registerHandler: () => {}, send }).DoSign({ day: 3 });
  expect(send.mock.calls[0][0]).toMatchObject({ packetID: 23810, content: new Uint8Array() });
});

test('a second service of a kind is refused and leaves the first one working', async () => {
  const { client, server } = await connect();
  const signed = vi.fn();
  new SignService(client).on('SignInfo', signed);
  expect(() => new SignService(client)).toThrow('request duplicate protocol regist:5d01 23809');
  new (serverSide(SignService))(server).SignInfo({ times: 2 });
  await setImmediate();
  expect(signed).toHaveBeenCalledTimes(1);
});

test('a body that cannot be read is dropped alone, and named', async () => {
  const { client, server } = await connect();
  const errors = expectError(/^process packet=0x5d01 fail.2 .*SignInfo.times: a number without an end/);
  const signed = vi.fn();
  new SignService(client).on('SignInfo', signed);
  server.socket.send(Uint8Array.from([0x5d, 0x01, 8, 128]).map((byte, i) => byte ^ second[i]));
  new (serverSide(SignService))(server).SignInfo({ times: 2, sign: true });
  await setImmediate();
  expect(errors).toHaveLength(1);
  expect(signed.mock.calls).toEqual([[{ times: 2, round: 0, sign: true, canSignNum: 0 }]]);
});

test('names and fields are checked by the compiler', () => {
  const mail = new MailService({ registerHandler: () => {}, send: () => {} });
  const show = (message: MessageOf<typeof MissionService, 'PushTasks'>) => message.tasks[0].amount;
  new MissionService({ registerHandler: () => {}, send: () => {} }).on('PushTasks', show);
  // @ts-expect-error the field is called `id`
  mail.DeleteMailRequest({ mailId: 4 });
  // @ts-expect-error without an id it would delete every mail
  mail.DeleteMailRequest();
  // @ts-expect-error there is no such event
  mail.on('DeleteMailRequest', () => {});
  // @ts-expect-error the list is called `infos`
  mail.on('GetMailMsg', ({ mails }) => mails);
  expect(mail).toBeInstanceOf(MailService);
});
