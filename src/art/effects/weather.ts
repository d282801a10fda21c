import type { Drawing } from '#engine';
import { even, linger, sway } from './curves';
import { type Layer, many } from './layers';
import { glow, spark } from './lights';
import { bubble, haze, petal } from './things';
import { tints } from './tints';

/** Seconds in which a flake crosses the screen. */
export const WEATHER_ROUND = 14;

const [WIDTH, HEIGHT] = [760, 1400];

/** Pieces that cross the whole screen, down or up, and tumble on their way. */
const flakes = (picture: Drawing, count: number, size: number, way: 'down' | 'up'): Layer[] =>
  many(count, (index, chance) => {
    const flutter = sway(WIDTH * (chance() - 0.5), 20 + 30 * chance(), 3, chance());
    const top = way === 'down' ? HEIGHT / 2 : -HEIGHT / 2;
    return {
      picture,
      at: index / count,
      x: life => flutter(life) + 160 * (0.5 - life),
      y: even(top, -top),
      angle: even(360 * chance(), 900 * (chance() - 0.5)),
      scale: size * (0.55 + 0.45 * chance()),
      opacity: linger,
    };
  });

function mist(): Layer[] {
  const picture = haze(tints.steel);
  return many(7, (index, chance) => {
    const x = WIDTH * (chance() - 0.5);
    return {
      picture,
      at: index / 7,
      x: even(x - 130, x + 130),
      y: ((index * 3) % 7) * 140 - 460,
      scale: 4,
      opacity: sway(0.3, -0.3, 1, 0.25),
    };
  });
}

/** What drifts over a battleground, round the middle of the screen. */
export const weather = {
  mist,
  petals: () => flakes(petal(tints.rose), 18, 0.24, 'down'),
  leaves: () => flakes(petal(tints.fire), 16, 0.32, 'down'),
  snow: () => flakes(bubble({ light: 0xffffff, base: 0xffffff, deep: 0xb4c8dc }), 40, 0.42, 'down'),
  embers: () => flakes(spark(tints.fire), 24, 0.5, 'up'),
  fireflies: () => flakes(glow(tints.leaf), 18, 0.22, 'up'),
} satisfies Record<string, () => Layer[]>;
