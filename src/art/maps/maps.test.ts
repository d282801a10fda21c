/*
 * Draws the sky, the tile sheets and the things of every land, then the sheets and isles of the
 * world, and expects `faults` to report nothing. The faults are gathered into one list before the
 * comparison, so a failing run shows all of them and not just the first.
 */
import { expect, test } from 'vitest';
import type { Drawing } from '#engine';
import { faults } from '../testing/faults';
import { tileSheet } from './ground/sheet';
import { type LandName, lands } from './lands';
import { paletteOf } from './palette';
import { sheetNames } from './sheets';
import { sky } from './sky';
import { things } from './things';
import { worldPlaces } from './worldPlaces';
import { worldIsle, worldSheet } from './worldSheet';

/**
 * Puts the picture's name before each fault, because the list of a land mixes many pictures.
 */
const faultsOf = (name: string, drawing: Drawing) => faults(drawing).map(fault => `${name}: ${fault}`);

test.each(Object.keys(lands) as LandName[])('everything in %s is a document that a browser can read', land => {
  const palette = paletteOf(land);
  expect([
    ...faultsOf('sky', sky(palette, 1)),
    ...sheetNames.flatMap(name => faultsOf(name, tileSheet(palette, name))),
    ...Object.entries(things).flatMap(([name, draw]) =>
      [0, 1, 2].flatMap(variant => faultsOf(name, draw(palette, variant))),
    ),
  ]).toEqual([]);
});

test.each([1, 2, 3])('so is the sheet %i of the world', area => {
  const isles = worldPlaces.filter(place => place.area === area).map(({ land }) => worldIsle(land));
  expect([worldSheet(area), ...isles].flatMap(drawing => faults(drawing))).toEqual([]);
});
