import { pictures } from '#art/lazy';
import { hall } from '#art/scenes/halls';
import { cranes, curls, pine, puffs } from '#art/scenes/life';
import { moods } from '#art/scenes/moods';
import { range } from '#art/scenes/mountains';
import { at, each, onBothSides, oval, plaque, wash } from '#art/shapes';
import { css, document, linear, path } from '#art/svg';
import { color } from '#art/theme';

const [WIDTH, HEIGHT] = [480, 140];
/** Heights of the lacquer, and of its part that is kept free for text. */
export const LACQUER = { height: 300, words: 204 } as const;

const gilt = (d: string, width: number, opacity = 1): string =>
  path(
    d,
    `fill="none" stroke="${css(color.gold)}" stroke-width="${width}" stroke-opacity="${opacity}" stroke-linecap="round"`,
  );

const GRAINS = 40;
/** Gold dust, which lies thicker the lower it fell. */
const grain = (index: number): string =>
  oval((index * 173) % WIDTH, LACQUER.height - ((index * 61) % 90) - 8, 0.7 + (index % 3) * 0.4);

/** A lucky cloud, strewn with gold. */
const goldCloud = (x: number, y: number, scale: number): string =>
  at(x, y, scale, path(puffs, 'fill="url(#lacquer)"') + path(puffs, 'fill="url(#dust)"') + gilt(puffs + curls, 2));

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

  /** Lacquer with clouds of gold at its foot. It is dark enough for grey words. */
  lacquer: () => {
    const { height } = LACQUER;
    const outline = plaque(2, 2, WIDTH - 4, height - 4, 12);
    return document(
      WIDTH,
      height,
      `<defs>${linear('lacquer', [0x0b181f, 0x060e13])}${linear('dust', [
        [color.gold, 0.42],
        [color.gold, 0],
      ])}<clipPath id="in">${path(outline, '')}</clipPath></defs><g clip-path="url(#in)">${path(outline, 'fill="url(#lacquer)"')}` +
        gilt(plaque(9, 9, WIDTH - 18, height - 18, 10), 1, 0.55) +
        onBothSides(gilt('M26 15H19v11M15 26v-7h11', 1.3), WIDTH) +
        wash(oval(376, 232, 36), color.gold, 0.16) +
        wash(oval(376, 232, 22), color.goldLight) +
        wash(each(GRAINS, grain), color.goldLight, 0.6) +
        cranes(196, 232, 0.5, color.goldLight) +
        goldCloud(150, 250, 0.7) +
        onBothSides(goldCloud(-34, 240, 0.9), WIDTH) +
        `</g>${gilt(outline, 2.5)}`,
    );
  },
});
