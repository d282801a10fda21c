/*
 * Plays clips through a test engine, moves its time on with turn, and compares what the platform
 * still plays with what the track and the shots should have left.
 */
import { expect, test } from 'vitest';
import { startEngine, turn } from '#testing';

function start() {
  const { platform, sounds } = startEngine();
  const heard = () => platform.audio.playing.map(({ path, volume }) => [path, volume]);
  return { sounds, heard };
}

test('a track plays one sound at a time, and tells its state', async () => {
  const { sounds, heard } = start();
  const { track } = sounds;
  track.play({ path: 'home', length: 4 }, { loop: true });
  track.play({ path: 'battle', length: 4 }, { loop: true, volume: 0.5 });
  // 10 is more than twice the clip's length of 4, so it is still heard only because it loops.
  await turn(10);
  expect(heard()).toEqual([['battle', 0.5]]);
  expect([track.state, track.clip?.path]).toEqual(['playing', 'battle']);
  track.pause();
  expect(track.state).toBe('paused');
  track.resume();
  track.play({ path: 'voice', length: 4 });
  // The voice does not loop, so its full length of 4 ends it and leaves the track stopped.
  await turn(4);
  expect([track.state, heard()]).toEqual(['stopped', []]);
});

test('short sounds overlap and are held together', async () => {
  const { sounds, heard } = start();
  sounds.shots.play({ path: 'long', length: 4 });
  sounds.shots.play({ path: 'click', length: 0.5 }, 0.2);
  expect(heard()).toEqual([
    ['long', 1],
    ['click', 0.2],
  ]);
  sounds.shots.pause();
  // Longer than the click's 0.5: had the pause not held it, it would be gone before the resume.
  // The next 0.5 then ends the click, but not the clip of length 4.
  await turn(2);
  sounds.shots.resume();
  await turn(0.5);
  expect(heard()).toEqual([['long', 1]]);
  sounds.shots.stop();
  expect(heard()).toEqual([]);
});
