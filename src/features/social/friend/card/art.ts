import { pictures } from '#art/lazy';
import { rounded } from '#art/shapes';
import { css, document, linear, mix, path } from '#art/svg';
import { color } from '#art/theme';

export const SCENE = { width: 480, height: 264 } as const;

const FAR_HILLS =
  'M0 190C30 150 56 168 84 128C112 166 140 176 176 146C214 100 240 160 280 168C330 176 420 96 480 150V264H0z';
const NEAR_HILLS = 'M0 226C60 196 110 222 170 206C230 188 260 226 330 214C400 200 440 186 480 200V264H0z';
const LEDGE = 'M236 264C246 244 270 232 310 229C370 224 440 226 480 232V264z';
const STARS = [
  [236, 26],
  [268, 62],
  [212, 104],
  [452, 24],
  [464, 92],
  [150, 14],
];

const fill = (tone: number, opacity = 1) => `fill="${css(tone)}" opacity="${opacity}"`;
const disc = (x: number, y: number, radius: number, paint: string) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" ${paint}/>`;

/** A lamp on its pole at the wayside. */
const lamp = () =>
  path('M456 232V128h-16v8', `fill="none" stroke="${css(color.nightDeep)}" stroke-width="3"`) +
  [26, 17].map(radius => disc(440, 148, radius, fill(color.goldLight, 0.18))).join('') +
  path(rounded(432, 136, 16, 23, 7), `${fill(color.goldLight)} stroke="${css(color.cinnabar)}" stroke-width="1.5"`);

export const art = pictures('ui/playerCard', {
  /** Where one meets: a ledge on the road, under the moon. */
  scene: () => {
    const { width, height } = SCENE;
    const frame = rounded(1.5, 1.5, width - 3, height - 3, 14);
    const sky = linear('s', [color.nightDeep, mix(color.night, color.azure, 0.45), color.jade]);
    return document(
      width,
      height,
      `<defs>${sky}<clipPath id="c">${path(frame, '')}</clipPath></defs><g clip-path="url(#c)">` +
        path(frame, 'fill="url(#s)"') +
        STARS.map(([x, y]) => disc(x, y, 1.4, fill(color.goldLight, 0.8))).join('') +
        disc(356, 108, 98, fill(color.goldLight, 0.12)) +
        disc(356, 108, 82, fill(color.goldLight, 0.75)) +
        path(FAR_HILLS, fill(mix(color.jadeDeep, color.azure, 0.3), 0.9)) +
        path(NEAR_HILLS, fill(mix(color.jadeDeep, color.night, 0.5))) +
        path(LEDGE, fill(color.nightDeep)) +
        lamp() +
        `</g>${path(frame, `fill="none" stroke="${css(color.gold)}" stroke-width="3"`)}`,
    );
  },
});
