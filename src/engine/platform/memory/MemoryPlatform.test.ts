import { expect, test, vi } from 'vitest';
import { startEngine, turn } from '#testing';
import type { Font } from '../Platform';

const font: Font = { size: 20, face: 'body', bold: false, italic: false };

test('texts have plausible widths', () => {
  const { platform } = startEngine();
  expect(platform.measure('修仙之路', font)).toBe(80);
  expect(platform.measure('', font)).toBe(0);
  const plain = platform.measure('Level 10/20', font);
  expect(plain).toBeGreaterThan(80);
  expect(plain).toBeLessThan(120);
  expect(platform.measure('Level 10/20', { ...font, bold: true })).toBeGreaterThan(plain);
});

test('sockets are joined in pairs, and what was sent before the closing arrives', async () => {
  const { platform } = startEngine();
  platform.accept = socket => {
    socket.onMessage = bytes => {
      socket.send(bytes.map(byte => byte + 1));
      socket.close(4001, 'bye');
    };
  };
  const socket = platform.connect('ws://server');
  const events: unknown[] = [];
  socket.onOpen = () => {
    events.push('open');
    socket.send(new Uint8Array([1, 2]));
  };
  socket.onMessage = bytes => events.push([...bytes]);
  socket.onClose = event => events.push(event);
  expect(events).toEqual([]);
  await turn();
  expect(events).toEqual(['open', [2, 3], { code: 4001, reason: 'bye' }]);
});

test('a server that nobody plays refuses', async () => {
  const { platform } = startEngine();
  const socket = platform.connect('ws://nobody');
  socket.onOpen = vi.fn();
  socket.onClose = vi.fn();
  await turn();
  expect(socket.onOpen).not.toHaveBeenCalled();
  expect(socket.onClose).toHaveBeenCalledWith({ code: 1006, reason: 'refused' });
  await expect(platform.http({ url: 'http://nobody/list' })).rejects.toThrow('http://nobody/list');
});

test('requests are answered, or time out on the game clock', async () => {
  const { platform, clock } = startEngine();
  platform.answer = ({ url }) => (url === '/slow' ? new Promise(done => clock.after(3, () => done('late'))) : 'here');
  const { status, body } = await platform.http({ url: '/fast', timeout: 1 });
  expect([status, new TextDecoder().decode(body)]).toEqual([200, 'here']);
  const outcomes: string[] = [];
  platform.http({ url: '/slow', timeout: 2 }).catch((error: Error) => outcomes.push(error.message));
  platform.http({ url: '/slow', timeout: 4 }).then(response => outcomes.push(`status ${response.status}`));
  await turn(3);
  expect(outcomes).toEqual(['/slow did not answer within 2 s', 'status 200']);
  expect(clock.pending).toBe(0);
});

test('sounds end on the game clock, and a pause holds them', async () => {
  const { platform } = startEngine();
  const { audio } = platform;
  const clip = await audio.prepare('bell', {
    voice: 'bell',
    notes: [{ pitch: 440, at: 0.5, length: 1, gain: 1 }],
  });
  const sound = audio.play(clip, { loop: false, volume: 0.5 });
  const music = audio.play(clip, { loop: true, volume: 1 });
  sound.onEnd = vi.fn();
  await turn(1);
  sound.paused = true;
  await turn(5);
  expect(audio.playing).toEqual([sound, music]);
  sound.paused = false;
  await turn(0.5);
  expect(sound.onEnd).toHaveBeenCalledTimes(1);
  expect(audio.playing).toEqual([music]);
  expect(audio.played).toEqual(['bell', 'bell']);
});

test('a text field takes what fits and tells how it ended', () => {
  const { platform } = startEngine();
  const place = () => ({ x: 0, y: 0, width: 100, height: 30 });
  const field = platform.edit({ text: '道', font, color: 0, maxLength: 3, kind: 'text', place });
  field.onChange = vi.fn();
  field.onEnd = vi.fn();
  field.type('一二三四');
  field.enter();
  field.blur();
  expect(field.onChange).toHaveBeenCalledWith('一二三');
  expect(vi.mocked(field.onEnd).mock.calls).toEqual([['一二三', true]]);
});

test('the game hears when its page is hidden and shown again', () => {
  const engine = startEngine();
  const heard: string[] = [];
  engine.on('hide', () => heard.push('hide'));
  engine.on('show', () => heard.push('show'));
  engine.platform.onVisibility?.(false);
  engine.platform.onVisibility?.(true);
  expect(heard).toEqual(['hide', 'show']);
});

test('a smaller screen is the scene from the next frame on', async () => {
  const { platform, stage } = startEngine();
  expect(stage.root.size).toEqual({ width: 640, height: 1136 });
  platform.resize(640, 1400, 50, 30);
  await turn();
  expect(stage.root.size).toEqual({ width: 640, height: 1400 });
  expect(platform.screen.safeArea).toEqual({ x: 0, y: 30, width: 640, height: 1320 });
});

test('only whole http and https addresses are opened', () => {
  const { platform } = startEngine();
  const good = ['https://example.com/notice?id=1', 'HTTP://example.com'];
  const bad = ['javascript:alert(1)', ' java\nscript:alert(1)', 'data:text/html,x', 'file:///x', '//example.com', ''];
  expect([...good, ...bad].filter(url => platform.openAddress(url))).toEqual(good);
  expect(platform.addresses).toEqual(good);
});
