import { pictures } from '#art/lazy';
import { backdrop } from '#art/scenes/backdrop';
import { distance } from '#art/scenes/distance';
import { hall } from '#art/scenes/halls';
import { isle } from '#art/scenes/isle';
import { lanternLine } from '#art/scenes/lanterns';
import { cloud, pine } from '#art/scenes/life';
import { mist } from '#art/scenes/mist';
import { moods } from '#art/scenes/moods';
import { at, onBothSides, oval, plaque, rounded, wash } from '#art/shapes';
import { css, document, linear, path } from '#art/svg';
import { block, glow, line, roof, solid, thing, tint } from '#ui/main/art/doors/parts';
import { mansion, upliftTree } from './places';

export const LAND = { width: 720, height: 1640 } as const;

/** Far mountains, and below them the lake that holds the moon. */
function landscape() {
  const { width, height } = LAND;
  const shore = 620;
  const water = linear('water', [[0xcfe8e0, 0], 0xa6d6d2, 0x74b8be, 0x4b93a6, 0x2f6c86]);
  const ripples = Array.from(
    { length: 26 },
    (_, i) => `M${(i * 263) % 660} ${shore + 130 + i * 34}h${40 + (i % 4) * 18}`,
  );
  const moon = glow(360, 1075, 130, 0xfff3c4) + wash(oval(360, 1075, 62, 26), 0xfff8dc, 0.9);
  const lotuses = [
    [70, 1560],
    [660, 1540],
    [620, 1600],
    [130, 1610],
  ].map(([x, y]) => solid(oval(x, y, 40, 13), 0x4f9a6e) + thing('lotus', 'rose', x, y - 16, 42));
  return document(
    width,
    height,
    distance('spring', width, height, 520, 14) +
      `<defs>${water}</defs>${path(`M0 ${shore - 120}H${width}V${height}H0z`, 'fill="url(#water)"')}` +
      moon +
      line(ripples.join(''), 0xffffff, 2.4, 'stroke-opacity=".4"') +
      mist(5, width, shore + 40, 6) +
      mist(9, width, 1200, 4, 0xffffff, 0.25) +
      lotuses.join(''),
  );
}

const CABINET = { width: 560, height: 470 } as const;

/** A shrine with three windows, behind which the reels turn. */
function cabinet() {
  const { width, height } = CABINET;
  const drum = linear('drum', [0xb89c68, 0xf8efd6, 0xfffaf0, 0xf8efd6, 0xb89c68]);
  const windows = [-146, 0, 146].map(x => rounded(x - 66, -338, 132, 300, 12)).join('');
  return document(
    width,
    height,
    at(
      width / 2,
      height,
      1,
      solid(plaque(-240, -366, 480, 350, 14), 0x7c2419) +
        `<defs>${drum}</defs>${path(windows, `fill="url(#drum)" stroke="${css(tint.gold)}" stroke-width="5"`)}` +
        wash(rounded(-212, -238, 424, 100, 6), tint.gold, 0.2) +
        onBothSides(block(-246, -14, 20, 354, tint.red) + solid('M-240-206l26 18-26 18z', tint.gold)) +
        block(0, -2, 540, 22, tint.stone) +
        at(0, -366, 2.2, roof(0, 0, 118, tint.teal, 30)) +
        thing('heart', 'rose', 0, -398, 52),
    ),
  );
}

const raidedHome = () =>
  isle({ x: 360, y: 760, scale: 2.7, falls: true }, moods.dawn) +
  at(190, 748, 1.3, hall({ storeys: 1, width: 130 })) +
  at(540, 750, 1.2, hall({ storeys: 2, width: 110, roof: css(tint.indigo) })) +
  at(370, 756, 1.6, mansion()) +
  pine(640, 760, 1.1) +
  cloud(-30, 900, 1.2, 0xffffff, moods.dawn.line) +
  cloud(470, 960, 1.2, 0xffffff, moods.dawn.line);

export const scenes = pictures('ui/home', {
  landscape,
  cabinet,
  lake: () => backdrop({ mood: 'spring', horizon: 520, seed: 14, shade: 0x2f6c86 }, ''),
  grotto: () =>
    backdrop({ mood: 'night', horizon: 700, seed: 6, shade: 0x1d1834 }, at(0, 150, 1, lanternLine(720, 40, 70, 7))),
  library: () => backdrop({ mood: 'autumn', horizon: 720, seed: 21, shade: 0x3a2a20 }, glow(360, 500, 280, 0xfff0c0)),
  uplift: () =>
    backdrop(
      { mood: 'spirit', horizon: 900, seed: 4, shade: 0x2c2850 },
      isle({ x: 360, y: 800, scale: 2.2 }, moods.spirit) + at(360, 802, 2.7, upliftTree()),
    ),
  raidedHome: () => backdrop({ mood: 'dawn', horizon: 1000, seed: 9, shade: 0x1d3a41 }, raidedHome()),
});
