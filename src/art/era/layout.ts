import type { Size } from '#engine';

/** The sheet on which the stations of a journey lie. */
export const JOURNEY = { width: 640, height: 1860 } as const;
/** A station's isle, with its place in the middle. */
export const STATION = { width: 300, height: 340 } as const;
/** A thing on a map of the journey. It stands `foot` above the picture's lower edge. */
export const SPOT = { width: 160, height: 220, foot: 40 } as const;
export const LANTERN = { width: 100, height: 100 } as const;

/** Where the stations lie, from the middle of the sheet's lower edge. The way leads up. */
export const stationPlaces = [
  { x: -114, y: 246 },
  { x: 166, y: 390 },
  { x: -130, y: 740 },
  { x: 150, y: 970 },
  { x: -115, y: 1286 },
  { x: 5, y: 1610 },
] as const;

/** The size of a picture in "ui/era/", by its name. */
export function eraPictureSize(name: string): Size {
  if (name.startsWith('journey_')) return JOURNEY;
  if (name.startsWith('station_')) return STATION;
  return name.startsWith('lantern_') ? LANTERN : SPOT;
}
