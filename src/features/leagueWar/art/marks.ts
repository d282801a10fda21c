import { haze, line, moved, pole, solid } from '#art/maps/pen';
import { onBothSides, oval, turned, wash } from '#art/shapes';
import { document, linear, path } from '#art/svg';
import { color } from '#art/theme';
import type { Drawing } from '#engine';
import { WAR_CELL } from '../map/warMapFile';
import { hexagon } from './hexagon';

// What is white here takes a league's colour.

const WHITE = color.white;

/** A darker shade of that colour, which sets green off against the grass. */
const RIM = 0x777777;

const around = (width: number, height: number, drawing: string): Drawing =>
  document(width, height, moved([width / 2, height / 2], drawing));

/** A cell of a link between two buildings. */
export const claim = (): Drawing =>
  around(
    WAR_CELL.width,
    WAR_CELL.height,
    wash(hexagon(0.92), WHITE, 0.36) + line(hexagon(0.92), RIM, 10, 0.6) + line(hexagon(0.92), WHITE, 5),
  );

/** Lies around the tapped building. */
export const choice = (): Drawing =>
  around(300, 240, wash(hexagon(1.36), color.goldLight, 0.4) + pole(hexagon(1.36), color.goldLight, 7));

/** A cell of the route to it. */
export const step = (): Drawing =>
  around(64, 52, solid(oval(0, 0, 26, 20), color.goldLight, 3) + wash(oval(0, 0, 13, 10), color.cinnabar));

/** Repeated along a march; it points upwards. */
export const chevron = (): Drawing =>
  document(36, 44, wash('M8 0h20v44H8z', WHITE, 0.3) + solid('M18 6L33 24V37L18 21L3 37V24z', WHITE, 2.2));

const BLADE = solid('M0-62L8-46V24H-8V-46z', 0xeef6f8, 2) + line('M0-50V22', 0x9fb6c2, 1.6);
const HILT =
  pole('M0 28v22', color.cinnabarDeep, 6) + pole('M-16 26h32', color.gold, 6) + solid(oval(0, 53, 6), color.gold);

/** Armies fly on it; it points upwards. */
export const flyingSword = (): Drawing => around(64, 140, haze('wind', oval(0, 0, 32, 70), WHITE, 0.8) + BLADE + HILT);

export const clash = (): Drawing =>
  around(128, 128, haze('heat', oval(0, 0, 64), 0xff7a3c, 0.9) + onBothSides(turned(0, 0, 42, BLADE + HILT)));

/** A tongue of fire on what is besieged; it stands on its foot. */
export const blaze = (): Drawing =>
  document(
    56,
    84,
    moved(
      [28, 80],
      haze('blaze', oval(0, -34, 28, 42), 0xff8a3c, 0.7) +
        wash('M0 0C-24-4-20-32-10-44C-10-34-6-36-4-42C-6-56 0-66 8-74C6-56 24-40 18-18C16-6 8 0 0 0z', 0xf8622c) +
        wash('M0-2C-12-6-10-22-2-34C0-24 10-20 8-10C6-4 4-2 0-2z', 0xffd75e),
    ),
  );

export const smoke = (): Drawing => around(96, 96, haze('smoke', oval(0, 0, 46), 0x2c2a34, 0.75));

/** Of a cloud, on the land below it. */
export const cloudShade = (): Drawing =>
  around(300, 150, haze('a', oval(-50, 8, 96, 58), 0x1c3c44, 0.6) + haze('b', oval(56, -6, 88, 56), 0x1c3c44, 0.6));

/** Over a main building in the safe time. */
export function ward(): Drawing {
  const dome = 'M-186 0C-186-390 186-390 186 0A186 88 0 0 1-186 0z';
  const veil = linear('veil', [
    [0xd9fff0, 0.55],
    [0xd9fff0, 0.08],
    [0xd9fff0, 0.3],
  ]);
  const shine = line('M-142-130Q-118-232-48-262', WHITE, 8, 0.7);
  return document(
    380,
    394,
    moved([190, 300], `<defs>${veil}</defs>${path(dome, 'fill="url(#veil)"')}${line(dome, 0xeafff7, 3.5)}${shine}`),
  );
}

/** Over the player's own head. */
export const pointer = (): Drawing => around(48, 40, solid('M-20-15L0-7L20-15L0 17z', 0xffd75e, 2.5));

export const burst = (): Drawing =>
  around(256, 200, haze('burst', oval(0, 0, 126, 98), WHITE, 0.8) + line(hexagon(1.1), WHITE, 8));
