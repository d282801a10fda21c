import { pictures } from '#art/lazy';
import { backGarden } from '#art/places/backGarden';
import { moonPond, steppingStone } from '#art/places/moonPond';
import { glimpse, place } from '#art/places/Place';
import { distance } from '#art/scenes/distance';
import { mist } from '#art/scenes/mist';
import { block, glow, line, roof, solid, thing, tint } from '#art/scenes/parts';
import { at, onBothSides, oval, plaque, rounded, wash } from '#art/shapes';
import { css, document, linear, path } from '#art/svg';
import { bundle, homeOnIsle, plume, raidedYard, scorched, stormSky, thunderer } from './raid';
import { gardenGate, litLeaf, march, signboard } from './uplift';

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

/** Where the hole in the roof lies on the picture of the yard. */
export const SCORCH = { left: 280, top: 400, width: 320, height: 290 } as const;

/** Where its smoke stands. */
export const PLUME = { left: 400, top: 120, width: 320, height: 440 } as const;

export const CABINET = { width: 560, height: 470 } as const;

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

export const scenes = pictures('ui/home', {
  landscape,
  cabinet,
  pond: () => place(moonPond),
  /** What people stand on in it; its top lies in the upper half. */
  stone: () => glimpse(steppingStone, { left: -190, top: -40, width: 380, height: 110 }),
  garden: () => place(backGarden),
  raidedHome: () => place(raidedYard),
  scorched: () => glimpse(scorched, SCORCH),
  plume: () => glimpse(plume, PLUME),
  bundle: () => glimpse(bundle, { left: -60, top: -66, width: 120, height: 116 }),
  storm: () => place(stormSky),
  thunderer: () => glimpse(thunderer, { left: -240, top: -125, width: 480, height: 250 }),
  /** The homes of a high plunder, by their place. */
  homeOnIsle: (index: number) => glimpse(homeOnIsle(index), { left: -125, top: -142, width: 250, height: 234 }),
  gardenGate: () => glimpse(gardenGate, { left: -115, top: -160, width: 230, height: 210 }),
  march: () => glimpse(march, { left: -440, top: -110, width: 880, height: 146 }),
  signboard: () => glimpse(signboard, { left: -144, top: -50, width: 288, height: 104 }),
  litLeaf: () => glimpse(litLeaf, { left: -115, top: -180, width: 230, height: 200 }),
});
