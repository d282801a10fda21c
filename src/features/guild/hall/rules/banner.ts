export const FLAGS = 6;
export const EMBLEMS = 20;

/** Of flags and emblems alike. */
export const colorList: readonly number[] = [0xff6060, 0x2fc090, 0x3095e8, 0xffa650, 0xae74f5, 0x64527c];

/** All four count from 1. */
export interface Banner {
  readonly flag: number;
  readonly emblem: number;
  readonly flagColor: number;
  readonly emblemColor: number;
}

export const FIRST_BANNER: Banner = { flag: 1, emblem: 1, flagColor: 6, emblemColor: 4 };

export const bannerIdOf = ({ flag, emblem, flagColor, emblemColor }: Banner): string =>
  [flag, emblem, flagColor, emblemColor].join('_');

/** Nothing for a text that names no banner. */
export function parseBanner(bannerId: string): Banner | undefined {
  if (!/^[1-9]\d?(_[1-9]\d?){3}$/.test(bannerId)) return undefined;
  const [flag, emblem, flagColor, emblemColor] = bannerId.split('_').map(Number);
  const exists = flag <= FLAGS && emblem <= EMBLEMS && Math.max(flagColor, emblemColor) <= colorList.length;
  return exists ? { flag, emblem, flagColor, emblemColor } : undefined;
}

/** The index counts from 0, unlike a banner's numbers. */
export const getQiZhiHuaWenColor = (index: number): number => colorList[index];
