import { beforeEach, expect, test, vi } from 'vitest';
import { StoreManager } from '#core/assets/StoreManager';
import { startEngine } from '#testing';
import { BaseAnimPlayer } from './BaseAnimPlayer';

class Player extends BaseAnimPlayer {
  played: string[] = [];
  protected override onPlayAnimation(name: string) {
    this.played.push(name);
  }
  protected override onSetAnimSpeedScale() {
    this.played.push(`speed ${this.animSpeedScale}`);
  }
}

beforeEach(() => void startEngine());

test('a name waits for the animations to be known, and unknown ones are ignored', () => {
  const player = new Player();
  player.playAnimation('walk');
  expect(player.played).toEqual([]);
  player.setAnimations(new Set(['walk', 'stand']));
  for (const name of ['', 'walk', 'fly', 'stand']) player.playAnimation(name);
  player.animSpeedScale = 2;
  expect(player.played).toEqual(['walk', 'stand', 'speed 2']);
  expect(player.currentAnimName).toBe('stand');
});

test('the end of a play is told to its caller once, and to those who wait for its name every time', () => {
  const player = new Player();
  player.setAnimations(new Set(['hit']));
  const [once, ignored, always, event] = [vi.fn(), vi.fn(), vi.fn(), vi.fn()];
  player.setAnimCompletedCallback(['hit', ''], always);
  player.setAnimEventCallback(['spark'], event);
  player.playAnimation('hit', once);
  player.playAnimation('hit', ignored);
  player.onTriggerAnimEvent('spark');
  for (let i = 0; i < 2; i++) player.onAnimPlayCompleted('hit');
  player.setAnimCompletedCallback(['hit']);
  player.setAnimCompletedCallback(undefined, always);
  player.onAnimPlayCompleted('hit');
  expect([once, ignored, always, event].map(call => call.mock.calls.length)).toEqual([1, 0, 2, 1]);
  expect(once).toHaveBeenCalledWith(player);
});

test('a player comes back from the store as if it were new', () => {
  const player = new Player();
  player.setAnimations(new Set(['hit']));
  player.animSpeedScale = 3;
  player.playAnimation('hit');
  player.dispose();
  expect(StoreManager.get(Player)).toBe(player);
  expect([player.animSpeedScale, player.currentAnimName, player.hasAnimation('hit')]).toEqual([1, undefined, false]);
});
