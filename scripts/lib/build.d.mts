/** Builds the gallery if a source has changed, and returns its folder. For the journeys in a browser. */
export function currentGallery(): Promise<string>;
