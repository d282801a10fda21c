/** The folder of the gallery as it is now, for the journeys in a browser. */
export function currentGallery(): Promise<string>;
