import { pictures } from '#art/lazy';
import { beams } from '#art/puppets/light';
import { curls, puffs } from '#art/scenes/life';
import { at, rounded } from '#art/shapes';
import { css, document, linear, path, radial } from '#art/svg';
import { color } from '#art/theme';

const GOLD = css(color.gold);
const LACQUER = [0x35525a, color.night, color.nightDeep, color.nightDeep];

/** A lucky cloud in gold thread. */
const thread = (x: number, y: number, scale: number) =>
  at(x, y, scale, path(puffs + curls, `fill="none" stroke="${GOLD}" stroke-opacity=".2" stroke-width="2.4"`));

/** Both bars reach far beyond the screen's edge, so that no notch leaves a gap. */
function bar(edge: string, direction: string, clouds: string) {
  return document(
    640,
    240,
    `<defs>${linear('l', LACQUER, direction)}</defs>` +
      path(edge, `fill="url(#l)" stroke="${css(color.nightDeep)}" stroke-opacity=".35" stroke-width="12"`) +
      clouds +
      path(edge, `fill="none" stroke="${GOLD}" stroke-width="3"`),
  );
}

export const frameArt = pictures('ui/main', {
  topBar: () =>
    bar(
      'M-9-9V230H96C116 230 118 216 140 216H649V-9z',
      'x2="0" y1="1" y2="0"',
      thread(190, 112, 0.9) + thread(430, 150, 0.9),
    ),
  tabBar: () =>
    bar(
      'M-9 249V6C40 22 120 24 320 24S600 22 649 6V249z',
      'x2="0" y2="1"',
      thread(-30, 66, 0.9) + thread(450, 66, 0.9),
    ),
  /** A lit niche in the tab bar. */
  selectedTab: () =>
    document(
      104,
      144,
      `<defs>${linear('n', [0xd9744a, color.cinnabar, [color.cinnabarDeep, 0.9], [color.cinnabarDeep, 0.35]])}` +
        `${linear('e', [color.goldLight, color.gold, [color.gold, 0]])}</defs>` +
        path(
          'M8 144V52C8 36 16 30 24 28C28 14 42 14 52 4C62 14 76 14 80 28C88 30 96 36 96 52V144',
          'fill="url(#n)" stroke="url(#e)" stroke-width="3.5"',
        ),
    ),
  /** What the side buttons hang on. */
  rail: () =>
    document(
      84,
      96,
      path(
        rounded(1, 1, 82, 94, 40),
        `fill="${css(color.night)}" fill-opacity=".62" stroke="${css(color.gold)}" stroke-opacity=".7"`,
      ),
      { left: 41, right: 41, top: 44, bottom: 44 },
    ),
  spark: () =>
    document(
      32,
      32,
      `<defs>${radial('s', [color.white, [color.white, 0.45], [color.white, 0]])}</defs><circle cx="16" cy="16" r="16" fill="url(#s)"/>`,
    ),
  /** Light that spreads from a point; it is turned slowly. */
  rays: () => beams({ light: color.goldLight, base: color.gold }),
});
