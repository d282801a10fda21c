import { pictures } from '#art/lazy';
import { distance } from '#art/scenes/distance';
import { cloud } from '#art/scenes/life';
import { mist } from '#art/scenes/mist';
import { moods } from '#art/scenes/moods';
import { css, document, linear, path, radial } from '#art/svg';
import { color } from '#art/theme';

const [WIDTH, HEIGHT] = [720, 1280];
const STONE_EDGE = '#241f3c';

/** A round step of the dais, seen from a little above. */
const tier = (y: number, radius: number, height: number): string =>
  path(
    `M${170 - radius} ${y}v${height}a${radius} ${radius * 0.36} 0 0 0 ${2 * radius} 0v${-height}z`,
    `fill="url(#side)" stroke="${STONE_EDGE}" stroke-width="2"`,
  ) +
  `<ellipse cx="170" cy="${y}" rx="${radius}" ry="${radius * 0.36}" fill="url(#top)" stroke="${STONE_EDGE}" stroke-width="2"/>` +
  `<ellipse cx="170" cy="${y}" rx="${radius - 7}" ry="${radius * 0.36 - 4}" fill="none" stroke="${css(color.gold)}" stroke-width="2"/>`;

export const art = pictures('ui/rise', {
  /** Dusk above the clouds. */
  summit: () => {
    const { mist: fog, line } = moods.spirit;
    const clouds = cloud(-70, 600, 1.6, fog, line) + cloud(790, 640, 1.7, fog, line, true);
    return document(WIDTH, HEIGHT, distance('spirit', WIDTH, HEIGHT, 640, 14) + mist(7, WIDTH, 720, 9, fog) + clouds);
  },

  /** Its top step lies 50 above the middle. */
  dais: () =>
    document(
      340,
      220,
      `<defs>${linear('side', [0x39335e, 0x7d74a6, 0x39335e], 'x2="1" y2="0"')}${radial('top', [0x6c64a0, 0x474075])}</defs>` +
        tier(88, 154, 20) +
        tier(60, 134, 22),
    ),
});
