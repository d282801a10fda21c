import { expect, test } from 'vitest';
import { demonBoss } from '#battle/fightTypes/demonBoss';
import { equipBoss } from '#battle/fightTypes/equipBoss';
import { exerciseLand } from '#battle/fightTypes/exerciseLand';
import { climb } from './layers';

test('no mountain is climbed where another mode is at home', () => {
  const homes = new Set<unknown>([demonBoss, equipBoss, exerciseLand].map(({ ground }) => ground));
  expect(climb.filter(({ fightBg }) => homes.has(fightBg))).toEqual([]);
});

test('no layer recommends less power than the one below it', () => {
  const lesser = climb.filter(({ type, recommendPower = 0 }, i) => {
    const below = climb[i - 1];
    return below?.type === type && recommendPower < (below.recommendPower ?? 0);
  });
  expect(lesser.map(({ id }) => id)).toEqual([]);
});
