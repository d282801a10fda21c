/*
 * Finds a ground by name and turns it into what the game shows. Each row keeps its weather at hand
 * but imports its scene only on request, so a static import of a scene here would load it along
 * with the table. One ground is used in two ways: its back becomes the still picture, and the
 * whole of it goes to the puppets for the moving and near layers.
 */
import type { Drawing, SkeletonData } from '#engine';
import type { WeatherKind } from '../effects';
import { inked } from '../ink/Pen';
import { lazily } from '../lazy';
import type { MoodName } from '../scenes/moods';
import { document } from '../svg';
import { type Ground, SHEET } from './Ground';

/**
 * Read by position: airOver takes the first entry without loading anything, and groundOf calls the
 * second.
 */
type Row = readonly [air: WeatherKind, load: () => Promise<Ground>];

/**
 * Four rows share one module and differ in light and seed. The inner terrace is that module's
 * export, called anew on each load, whereas the other rows hand out a finished constant.
 */
const terrace = (air: WeatherKind, light: MoodName, seed: number): Row => [
  air,
  async () => (await import('./terrace')).terrace(light, seed),
];

/** Where fights take place, by the name of the picture, each with what drifts over it. */
const grounds = {
  kitchenYard: ['mist', async () => (await import('./kitchen')).kitchenYard],
  ferry: ['leaves', async () => (await import('./ferry')).ferry],
  paperTown: ['petals', async () => (await import('./paperTown')).paperTown],
  bamboo: ['leaves', async () => (await import('./bamboo')).bamboo],
  ironPass: ['embers', async () => (await import('./ironPass')).ironPass],
  abyss: ['snow', async () => (await import('./ice')).abyss],
  candleTemple: ['embers', async () => (await import('./candleTemple')).candleTemple],
  sunkenLibrary: ['mist', async () => (await import('./sunkenLibrary')).sunkenLibrary],
  raftMarket: ['mist', async () => (await import('./raftMarket')).raftMarket],
  heavenGate: ['petals', async () => (await import('./heavenGate')).heavenGate],
  starLedge: ['fireflies', async () => (await import('./starLedge')).starLedge],
  roundTower: ['mist', async () => (await import('./roundTower')).roundTower],
  bronzeAltar: ['mist', async () => (await import('./bronzeAltar')).bronzeAltar],
  edgeShore: ['mist', async () => (await import('./edgeShore')).edgeShore],
  giantRoots: ['fireflies', async () => (await import('./giantRoots')).giantRoots],
  scaffold: ['mist', async () => (await import('./scaffold')).scaffold],
  blackMirror: ['fireflies', async () => (await import('./blackMirror')).blackMirror],
  sealedCave: ['snow', async () => (await import('./sealedCave')).sealedCave],
  tornSky: ['embers', async () => (await import('./tornSky')).tornSky],
  warField: ['leaves', async () => (await import('./warField')).warField],
  sandYard: ['petals', async () => (await import('./sandYard')).sandYard],
  ghostValley: ['leaves', async () => (await import('./ghostValley')).ghostValley],
  battleScroll: ['petals', async () => (await import('./battleScroll')).battleScroll],
  lampNight: ['fireflies', async () => (await import('./lampNight')).lampNight],
  terrace: terrace('petals', 'spring', 26),
  terraceAtDawn: terrace('mist', 'dawn', 22),
  terraceAtNight: terrace('fireflies', 'night', 25),
  terraceInSnow: terrace('snow', 'snow', 20),
} satisfies Record<string, Row>;

/**
 * The names come from the keys of the table, so a new row is a new name. This works because
 * satisfies checks the rows without widening the keys to string.
 */
export type GroundName = keyof typeof grounds;

/**
 * Has no fallback, unlike groundOf: the name must be a key of the table, or there is no row to
 * read from.
 */
export const airOver = (name: GroundName): WeatherKind => grounds[name][0];

/** The ground of this name or, where there is none, the terrace. */
const groundOf = (name: string): Promise<Ground> => (grounds[name as GroundName] ?? grounds.terrace)[1]();

/**
 * Only the back is painted here; life and front reach the screen through groundPuppet.
 */
const paint = ({ back }: Ground): Drawing => document(SHEET.width, SHEET.height, inked(back));

/**
 * Returns at once, because the size is known before the scene is; loading and painting wait inside
 * the callback. An unknown name gives the terrace in spring.
 */
export const groundPicture = (name: string): Drawing => ({
  ...lazily(SHEET.width, SHEET.height, async () => paint(await groundOf(name))),
  phoneWidth: SHEET.phoneWidth,
});

/** What moves behind the fighters, or stands in front of them. */
export async function groundPuppet(layer: string, name: string): Promise<SkeletonData> {
  // The same lookup as for the still picture, so an unknown name gets the same terrace in both.
  const ground = await groundOf(name);
  // Imported on demand, so a still picture alone does not need the puppets.
  const { before, behind } = await import('./puppets');
  // Any layer other than 'before' counts as behind.
  return layer === 'before' ? before(ground) : behind(ground);
}
