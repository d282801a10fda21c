import { setImmediate } from 'node:timers/promises';
import { expect, test, vi } from 'vitest';
import { type MemoryConnection, socketPair } from '#engine/platform/memory/socketPair';
import { startEngine } from '#testing';
import { expectError } from '#testing/loggedErrors';
import { PacketIn, PacketOut } from './packets';
import { Server } from './Server';

const keys = { request: [1, 2, 3, 4, 5, 6, 7, 8], response: [8, 7, 6, 5, 4, 3, 2, 1] };
const body = Uint8Array.from([10, 20, 30]);

/** A server, and the far ends of the sockets that it has opened. */
function start(refuse = false) {
  startEngine();
  const opened: MemoryConnection[] = [];
  const events: string[] = [];
  const server = new Server(() => {
    const [near, far] = socketPair();
    opened.push(far);
    if (refuse) near.close(1006);
    return near;
  }, keys);
  server.evtConnect.attach(() => events.push('connect'));
  server.evtError.attach(({ code }) => events.push(`error ${code}`));
  server.evtClose.attach(({ code }) => events.push(`close ${code}`));
  return { server, opened, events };
}

test('a packet is its id and body under the key in force', () => {
  const frame = new PacketOut(257, body).bytes(keys.request);
  expect([...frame]).toEqual([1 ^ 1, 1 ^ 2, 10 ^ 3, 20 ^ 4, 30 ^ 5]);
  expect(new PacketIn(frame, keys.request)).toEqual({ packetID: 257, content: body });
  const long = new PacketOut(0xff00, new Uint8Array(100)).bytes(keys.request);
  expect(new PacketIn(long, keys.request)).toEqual({ packetID: 0xff00, content: new Uint8Array(100) });
});

test('one attempt at a time, and none while the line is open', async () => {
  const { server, opened, events } = start();
  expect(server.connected).toBe(false);
  expect(await Promise.all([server.connect('ws://a'), server.connect('ws://b'), server.reconnect()])).toEqual([
    true,
    true,
    true,
  ]);
  expect(await server.reconnect()).toBe(true);
  expect([opened.length, server.connected, server.wsURL, events]).toEqual([1, true, 'ws://a', ['connect']]);
});

test('a server that cannot be reached is an error and a close', async () => {
  const { server, events } = start(true);
  expect(await server.connect('ws://a')).toBe(false);
  expect([server.connected, events]).toEqual([false, ['error 1006', 'close 1006']]);
});

test('an address that the platform refuses is one that cannot be reached', async () => {
  expectError('http//a cannot be connected to: SyntaxError: no such scheme');
  const server = new Server(() => {
    throw new SyntaxError('no such scheme');
  }, keys);
  const events: string[] = [];
  server.evtError.attach(({ reason }) => events.push(`error ${reason}`));
  expect(await server.connect('http//a')).toBe(false);
  expect([server.connected, events]).toEqual([false, ['error SyntaxError: no such scheme']]);
});

test('handlers outlive a lost line, and what is sent meanwhile is dropped', async () => {
  const { server, opened, events } = start();
  const handler = vi.fn();
  server.registerHandler(257, handler);
  await server.connect('ws://a');
  opened[0].close(1006);
  await setImmediate();
  server.send(new PacketOut(1, body));
  await server.reconnect();
  const heard: number[] = [];
  opened[1].onMessage = frame => heard.push(new PacketIn(frame, keys.request).packetID);
  opened[1].send(new PacketOut(257, body).bytes(keys.response));
  server.send(new PacketOut(2, body));
  await setImmediate();
  expect([handler.mock.calls, heard]).toEqual([[[body]], [2]]);
  expect(events).toEqual(['connect', 'close 1006', 'connect']);
});

test('a repeatable request goes out again on the next connection, in its order, until it is answered', async () => {
  const { server, opened } = start();
  const { requests } = server;
  requests.sendHeartbeat = () => requests.onHeartbeatSent();
  const ask = (id: number) => server.send(new PacketOut(id, body, true));
  const heardOn = (line: MemoryConnection) => {
    const heard: number[] = [];
    line.onMessage = frame => heard.push(new PacketIn(frame, keys.request).packetID);
    return heard;
  };
  await server.connect('ws://a');
  ask(1);
  expect(requests.questions.areOpen).toBe(false);
  requests.onHeartbeatAnswered();
  ask(1);
  expect(requests.questions.areOpen).toBe(true);
  await setImmediate();
  requests.onHeartbeatAnswered();
  expect(requests.questions.areOpen).toBe(false);

  // The connection has died, but still looks open.
  opened[0].die();
  for (const id of [2, 3, 2]) ask(id);
  server.send(new PacketOut(4, body));
  server.giveUp();
  ask(5);
  await server.reconnect();
  const heard = heardOn(opened[1]);
  // A screen has repeated this request by itself, before `askAgain` does.
  ask(3);
  server.askAgain();
  await setImmediate();
  expect([heard, requests.questions.areOpen]).toEqual([[3, 2, 5], true]);

  requests.onHeartbeatAnswered();
  server.giveUp();
  await server.reconnect();
  const rest = heardOn(opened[2]);
  server.askAgain();
  await setImmediate();
  expect([rest, requests.questions.areOpen]).toEqual([[], false]);
});

test('a question on which the server hangs up is not asked for ever', async () => {
  const { server } = start();
  await server.connect('ws://a');
  server.requests.onHeartbeatAnswered();
  server.send(new PacketOut(1, body, true));
  const missed: number[] = [];
  for (let line = 0; line < 5; line++) {
    server.giveUp();
    await server.reconnect();
    missed.push(server.requests.questions.missed.length);
    server.askAgain();
  }
  expect(missed).toEqual([1, 1, 0, 0, 0]);
});

test('a disconnect is silent, and answers an attempt under way', async () => {
  const { server, events } = start();
  const attempt = server.connect('ws://a');
  server.disconnect();
  expect(await attempt).toBe(false);
  await server.connect('ws://a');
  server.disconnect();
  await setImmediate();
  expect([server.connected, events]).toEqual([false, ['connect']]);
});

test('a packet that fails is logged and the next one handled', async () => {
  const { server, opened } = start();
  const warn = vi.spyOn(console, 'warn').mockReturnValue();
  expectError('packet dropped. RangeError: A frame of 1 bytes holds no message id');
  expectError('process packet=0x101 fail.2 Error: at once');
  expectError('process packet=258 fail.1 Error: later');
  const target = { heard: 0 };
  const count = function (this: typeof target) {
    this.heard++;
  };
  const fail = () => {
    throw new Error('at once');
  };
  server
    .registerHandler(undefined, fail)
    .registerHandler(257, fail)
    .registerHandler(258, () => Promise.reject(new Error('later')))
    .registerHandler(259, count, target);
  expect(() => server.registerHandler(257, count)).toThrow('request duplicate protocol regist:101 257');
  await server.connect('ws://a');
  opened[0].send(Uint8Array.of(1));
  for (const id of [257, 258, 260, 259]) opened[0].send(new PacketOut(id, body).bytes(keys.response));
  await setImmediate();
  expect(target.heard).toBe(1);
  expect(warn.mock.calls.flat()).toEqual(['not exist protocol code.', 'not found packetIn received:0x104']);
});
