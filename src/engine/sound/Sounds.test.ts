import { expect, test } from 'vitest';
import { startEngine, turn } from '#testing';

function start() {
  const engine = startEngine();
  engine.assets.compose = path => ({
    voice: 'string',
    notes: [{ pitch: 440, at: 0, length: path === 'long' ? 4 : 0.5, gain: 1 }],
  });
  const { audio } = engine.platform;
  const heard = () => audio.playing.map(({ path, volume }) => [path, Number(volume.toFixed(3))]);
  return { engine, sounds: engine.sounds, heard };
}

test('the latest request for music wins, and its track tells its state', async () => {
  const { sounds, heard } = start();
  sounds.music('home');
  sounds.music('battle', { volume: 0.5 });
  await turn(10);
  expect(heard()).toEqual([['battle', 0.5]]);
  expect([sounds.track.state, sounds.track.clip?.path]).toEqual(['playing', 'battle']);
  sounds.track.pause();
  expect(sounds.track.state).toBe('paused');
  sounds.track.resume();
  sounds.music('home');
  sounds.stopMusic();
  await turn(1);
  expect(heard()).toEqual([]);
  expect(sounds.track.state).toBe('stopped');
});

test('music fades into music', async () => {
  const { sounds, heard } = start();
  await sounds.music('home');
  await sounds.music('battle', { fade: 1 });
  await turn(0.5);
  expect(heard()).toEqual([
    ['home', 0.5],
    ['battle', 0.5],
  ]);
  await turn(0.5);
  expect(heard()).toEqual([['battle', 1]]);
});

test('short sounds overlap and are held together', async () => {
  const { sounds, heard } = start();
  await sounds.play('long');
  await sounds.play('click', 0.2);
  expect(heard()).toEqual([
    ['long', 1],
    ['click', 0.2],
  ]);
  sounds.shots.pause();
  await turn(2);
  sounds.shots.resume();
  await turn(0.5);
  expect(heard()).toEqual([['long', 1]]);
  expect(sounds.shots.count).toBe(1);
  sounds.shots.stop();
  expect(heard()).toEqual([]);
});
