import { expect, test, vi } from 'vitest';
import { engine, Node, type TapRule } from '#engine';
import { startEngine } from '#testing';
import { PacketOut } from './packets';
import { Requests } from './Requests';

/** A request queue, nodes to tap, and a list of what was sent. */
function line() {
  startEngine();
  const requests = new Requests();
  requests.sendHeartbeat = () => requests.onHeartbeatSent();
  const sent: number[] = [];
  const thing = (name: string) => {
    const node = new Node(name);
    engine.stage.root.addChild(node);
    return node;
  };
  const send = (content: number) => {
    if (requests.admits(new PacketOut(1, Uint8Array.of(content)))) sent.push(content);
  };
  const pass = (seconds: number) => {
    for (let left = seconds; left > 0; left -= 0.1) engine.frame(0.1);
  };
  const tap = (node: Node, content: number, rule: TapRule = 'once') => requests.onTap(node, () => send(content), rule);
  return { requests, sent, thing, send, pass, tap };
}

test('a thing is deaf until the server is done with its last tap, and others are not', () => {
  const { requests, sent, thing, pass, tap } = line();
  const [first, second] = [thing('first'), thing('second')];
  tap(first, 1);
  tap(first, 2);
  tap(second, 3);
  expect([sent, requests.areOpen]).toEqual([[1, 3], true]);
  pass(0.4);
  requests.onHeartbeatAnswered();
  tap(first, 4);
  tap(second, 5);
  expect(sent).toEqual([1, 3, 4]);
  requests.clear();
  tap(second, 6);
  pass(20);
  tap(second, 6);
  requests.onHeartbeatAnswered();
  // Ignored right after the answer, however late that came: this finger was on its way before anybody could see it.
  tap(second, 7);
  expect(sent).toEqual([1, 3, 4, 6]);
  pass(0.4);
  tap(second, 7);
  // Also ignored right after the tap before, though nothing is open any more.
  requests.clear();
  tap(second, 8);
  expect(sent).toEqual([1, 3, 4, 6, 7]);
  // A list's cell that shows another entry now takes taps at once.
  second.name = 'third';
  tap(second, 9);
  expect(sent.at(-1)).toBe(9);
});

test('where no signs of life are answered, a thing is deaf for some seconds', () => {
  const { sent, thing, pass, tap } = line();
  const button = thing('button');
  tap(button, 1);
  pass(4);
  tap(button, 2);
  pass(1.1);
  tap(button, 3);
  expect(sent).toEqual([1, 3]);
});

test('a tap is followed by one sign of life, whatever it calls', () => {
  const { requests, thing, send } = line();
  const sendHeartbeat = vi.spyOn(requests, 'sendHeartbeat');
  const act = () => {
    requests.askOnce(() => send(1));
    send(2);
  };
  requests.onTap(thing('tab'), act, 'choice');
  expect(sendHeartbeat).toHaveBeenCalledTimes(1);
});

test('another tap does not send again what is on its way, unless something else was asked for since', () => {
  const { requests, sent, thing, send, tap } = line();
  const [window, again] = [thing('window'), thing('again')];
  tap(window, 1, 'choice');
  tap(again, 1, 'choice');
  requests.askOnce(() => send(1));
  tap(again, 2, 'choice');
  tap(again, 1, 'choice');
  expect(sent).toEqual([1, 2, 1]);
  for (let i = 0; i < 2; i++) tap(again, 1, 'each');
  // Requests that no tap has caused are always sent.
  send(1);
  expect(sent).toEqual([1, 2, 1, 1, 1, 1]);
});
