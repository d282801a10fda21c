import { distance } from '#art/scenes/distance';
import { mist } from '#art/scenes/mist';
import { moods } from '#art/scenes/moods';
import { range } from '#art/scenes/mountains';
import { document as drawing } from '#art/svg';

const WIDTH = 1920;
const HEIGHT = 1080;
const HORIZON = 620;
/** The game in the middle stays the brightest. */
const SHADE = 'linear-gradient(#0d1a20a0, #0d1a20c8)';

/** The valley at night, on both sides of a game that a wide window leaves room beside. */
export function showLandscape({ style }: HTMLElement): void {
  const { ink, mist: fog } = moods.night;
  const near = { width: WIDTH, color: ink[2], mist: fog, ink: 0.8, thread: 0.2 };
  const { svg } = drawing(
    WIDTH,
    HEIGHT,
    distance('night', WIDTH, HEIGHT, HORIZON, 7, 250) +
      mist(3, WIDTH, HORIZON + 70, 22, fog, 0.4) +
      range({ ...near, seed: 21, foot: HORIZON + 330, height: 330 }) +
      mist(4, WIDTH, HORIZON + 330, 22, fog, 0.3) +
      range({ ...near, seed: 22, foot: HEIGHT + 60, height: 300 }),
  );
  style.background = `${SHADE}, url("data:image/svg+xml,${encodeURIComponent(svg)}") center / cover`;
}
