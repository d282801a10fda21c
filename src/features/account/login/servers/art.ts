import { pictures } from '#art/lazy';
import { FOUR_GATES, fourGates, gatesEvening } from '#art/places/fourGates';
import { glimpse, place } from '#art/places/Place';
import { hall } from '#art/scenes/halls';
import { cranes, pine } from '#art/scenes/life';
import { type MoodName, moods } from '#art/scenes/moods';
import { range } from '#art/scenes/mountains';
import { at, plaque } from '#art/shapes';
import { css, document, linear, path } from '#art/svg';
import { color } from '#art/theme';

/** The size of the landscape on a server's card. */
export const VIEW = { width: 348, height: 140 };

const weathers: readonly MoodName[] = ['dawn', 'spring', 'autumn', 'snow', 'spirit'];

export const art = pictures('ui/servers', {
  evening: () => place(gatesEvening),
  gates: () => glimpse(fourGates, FOUR_GATES),
  /** Each realm has its own weather. */
  realm: (weather: number) => {
    const { width, height } = VIEW;
    const { sky, ink, mist, disc } = moods[weathers[weather]];
    const outline = plaque(2, 2, width - 4, height - 4, 10);
    const far = { width, mist, height: 92 };
    return document(
      width,
      height,
      `<defs>${linear('sky', sky)}<clipPath id="in">${path(outline, '')}</clipPath></defs><g clip-path="url(#in)">` +
        path(outline, 'fill="url(#sky)"') +
        `<circle cx="${84 + 22 * weather}" cy="44" r="24" fill="${css(disc)}" fill-opacity=".8"/>` +
        range({ ...far, seed: 5 + weather, foot: 158, color: ink[0], ink: 0.62, steep: true }) +
        path(
          `M${width - 190} ${height}C${width - 150} 116 ${width - 120} 112 ${width - 80} 112S${width - 16} 108 ${width} 116V${height}z`,
          `fill="${css(ink[1])}"`,
        ) +
        at(width - 92, 118, 0.8, hall({ storeys: 1 + (weather % 3), width: 110 })) +
        pine(width - 26, 120, 0.7) +
        cranes(width * 0.44, 28, 0.5) +
        `</g>${path(outline, `fill="none" stroke="${css(color.gold)}" stroke-width="2"`)}`,
    );
  },
});

export const realmOf = (serverId: number) => art.realm(serverId % weathers.length);
