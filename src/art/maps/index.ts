import { hash } from '../chance';
import { pictures } from '../lazy';
import { tileSheet } from './ground/sheet';
import type { LandName } from './lands';
import { paletteOf } from './palette';
import type { SheetName } from './sheets';
import { flake, sky } from './sky';
import { bossStone, stageStone } from './stones';
import { type ThingName, things } from './things';
import { worldIsle, worldSheet } from './worldSheet';

/** The pictures of the tiled maps. */
export const mapArt = pictures('TileMap', {
  sheet: (land: LandName, name: SheetName) => tileSheet(paletteOf(land), name),
  thing: (land: LandName, name: ThingName, variant: number) => things[name](paletteOf(land), variant),
  sky: (land: LandName) => sky(paletteOf(land), hash(land) % 97),
  flake,
  /** By area, from 1; `worldPlaces` says where its chapters lie. */
  world: worldSheet,
  isle: worldIsle,
  /** A stage's number belongs 38 below the middle of these two. */
  stageStone,
  bossStone,
});
