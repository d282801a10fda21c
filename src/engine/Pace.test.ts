import { expect, test } from 'vitest';
import { fightStage } from '#battleview/testing/fightStage';
import { stageId } from '#content/ids';
import { engine, Node, tween } from '#engine';
import { EWindowType } from '#enums';
import { startEngine, turn } from '#testing';
import { isVisible } from '#testing/hands';
import { play } from '#testing/play';
import { until } from '#testing/until';
import { WindowKit } from '#ui/kit/WindowKit';
import { Pace } from './Pace';

/** Returns the number of frames drawn in each second, on a screen that offers 120. */
async function drawn(pace: Pace, seconds: number): Promise<number[]> {
  const counts: number[] = [];
  for (let second = 0; second < seconds; second++) {
    let count = 0;
    for (let i = 0; i < 120; i++) {
      time += 1000 / 120;
      if (!pace.isDue(time)) continue;
      count++;
      await turn(1 / 60);
    }
    // One more or less is a matter of rounding.
    counts.push(Math.round(count / 5) * 5);
  }
  return counts;
}
let time = 0;

test('a fast screen draws 60 frames, and 30 once only ornament has moved for some seconds', async () => {
  startEngine();
  const node = new Node('cloud');
  engine.stage.root.addChild(node);
  const pace = new Pace(engine);
  tween(node).to(1, { x: 100 }).to(1, { x: 0 }).repeat().start();
  // A clock that ticks once a second does not count as motion.
  engine.clock.every(1, () => node.width++);
  expect((await drawn(pace, 6)).slice(4)).toEqual([30, 30]);
  tween(node).to(2, { y: 100 }).start();
  expect((await drawn(pace, 3)).at(-1)).toBe(60);
  expect((await drawn(pace, 5)).at(-1)).toBe(30);
  engine.input.touchStart(1, 5, 5);
  expect(await drawn(pace, 1)).toEqual([60]);
});

test('the main screen rests; a window that opens and a fight do not', async () => {
  await play();
  const pace = new Pace(engine);
  expect((await drawn(pace, 6)).at(-1)).toBe(30);
  WindowKit.instance.OpenWindow(EWindowType.SETTING);
  expect((await drawn(pace, 1))[0]).toBe(60);
  WindowKit.instance.CloseAll();
  fightStage(stageId(1, 1));
  await until(() => isVisible('BattleWindow'));
  expect((await drawn(pace, 6)).slice(1)).toEqual([60, 60, 60, 60, 60]);
});
