/** A negative scale mirrors the portrait. */
export type Place = readonly [x: number, y: number, scale?: number];

/** Where the hosts of one kind of screen stand, by their roles. Whoever is not named stands at `home`. */
export interface Places {
  readonly home: Place;
  readonly byRole: Readonly<Record<number, Place | undefined>>;
}

export const popupPlaces: Places = {
  home: [0, -860],
  byRole: {
    1: [0, -890],
    8: [-30, -610, 0.8],
    60: [0, -600, 0.7],
    61: [40, -540, 0.65],
    64: [-20, -600, 0.65],
    65: [0, -540, 0.65],
    318: [0, -540, 0.7],
    323: [-40, -600, 0.75],
    324: [0, -700, 0.85],
    325: [0, -600, 0.7],
    334: [-40, -600, 0.7],
    337: [-20, -540, 0.65],
    342: [-20, -600, 0.7],
    343: [-55, -590, 0.8],
    349: [0, -490, 0.57],
  },
};

export const bannerPlaces: Places = {
  home: [-140, 70],
  byRole: {
    8: [-170, 70],
    61: [-140, 50],
    65: [-140, 100],
    318: [-140, 100],
    323: [-90, 0, -0.7],
    324: [-140, 70],
    342: [-140, 50],
    343: [-180, 80],
    349: [-140, 70],
  },
};

export const recruitPlaces: Places = {
  home: [-20, 40],
  byRole: {
    8: [-30, 40, 0.8],
    64: [-40, 30],
    65: [0, 80],
    318: [-20, 100],
    323: [30, 50, -0.85],
    324: [0, 40],
    325: [-40, 40],
    334: [-40, 40],
    337: [-40, 40],
    342: [-20, 40],
    343: [-55, 0],
  },
};
