import { pictures } from '#art/lazy';
import { hall } from '#art/scenes/halls';
import { cranes, pine } from '#art/scenes/life';
import { moods } from '#art/scenes/moods';
import { range } from '#art/scenes/mountains';
import { at, plaque } from '#art/shapes';
import { css, document, linear, path } from '#art/svg';
import { color } from '#art/theme';

const [WIDTH, HEIGHT] = [480, 140];

export const noticeArt = pictures('ui/notice', {
  /** Cranes bring word from the mountain; the left is kept clear for a title. */
  banner: () => {
    const { sky, ink, mist, disc } = moods.dawn;
    const outline = plaque(2, 2, WIDTH - 4, HEIGHT - 4, 10);
    return document(
      WIDTH,
      HEIGHT,
      `<defs>${linear('sky', sky)}<clipPath id="in">${path(outline, '')}</clipPath></defs><g clip-path="url(#in)">` +
        path(outline, 'fill="url(#sky)"') +
        `<circle cx="352" cy="52" r="26" fill="${css(disc)}" fill-opacity=".7"/>` +
        range({ seed: 5, width: WIDTH, foot: 176, height: 84, color: ink[0], mist, ink: 0.7 }) +
        path('M320 140C350 116 372 112 400 112S460 108 480 116V140z', `fill="${css(ink[1])}"`) +
        at(414, 116, 0.72, hall({ storeys: 2, width: 110 })) +
        pine(458, 118, 0.66) +
        cranes(270, 28, 0.55) +
        `</g>${path(outline, `fill="none" stroke="${css(color.gold)}" stroke-width="2.5"`)}`,
    );
  },
});
