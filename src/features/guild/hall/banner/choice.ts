import { FIRST_BANNER, parseBanner } from '../rules/banner';

/** What the banner window opens with; all count from 1. */
export interface BannerChoice {
  readonly bgIndex: number;
  readonly iconIndex: number;
  /** Of the flag, and of the emblem. */
  readonly colorIndex: readonly [number, number];
}

export function bannerChoiceOf(bannerId: string): BannerChoice {
  const { flag, emblem, flagColor, emblemColor } = parseBanner(bannerId) ?? FIRST_BANNER;
  return { bgIndex: flag, iconIndex: emblem, colorIndex: [flagColor, emblemColor] };
}
