/*
 * Paints the backdrop that a land floats over and the small shapes that drift through its air.
 * `seaOfMist` stacks far mountains, a band of haze and three nearer ranges, and takes any size and
 * fog colour; `sky` calls it for the screen with the fog of a palette. `plainSky` goes through the
 * same `fogOf` and `hazeOf`, so its flat colour matches the haze in the picture.
 */
import type { Drawing, Size } from '#engine';
import { distance } from '../scenes/distance';
import { mist } from '../scenes/mist';
import { type MoodName, moods } from '../scenes/moods';
import { range } from '../scenes/mountains';
import { each, oval, wash } from '../shapes';
import { document, linear, mix, path } from '../svg';
import type { Weather } from './lands';
import type { Palette } from './palette';
import { haze } from './pen';

const SCREEN = { width: 720, height: 1280 } as const;
/**
 * In pixels whatever the size asked for. The sea begins 70 above it, so a picture must be taller
 * than 400 to show any.
 */
const HORIZON = 470;

const hazeOf = (mood: MoodName, fog: number) => mix(fog, moods[mood].ink[0], 0.3);

/** Far mountains, and ranges that rise out of a sea of mist of the colour `fog`. */
export function seaOfMist(mood: MoodName, fog: number, { width, height }: Size, seed: number): string {
  const { ink } = moods[mood];
  const haziness = hazeOf(mood, fog);
  // The first stop is transparent, which hides the upper edge of the sea. The repeated stops hold
  // one even colour through the middle before it deepens at the bottom.
  const sea = linear('sea', [[fog, 0], haziness, haziness, haziness, haziness, mix(fog, ink[0], 0.45)]);
  const peaks = (index: number) => {
    // At a height of 1280 the feet lie at 794, 1075 and 1357, so the last range is cut off by the
    // lower edge. Nearer ranges are also drawn with stronger ink, from 0.3 to 0.44.
    const foot = Math.round(height * (0.62 + 0.22 * index));
    const strength = 0.3 + 0.07 * index;
    return (
      range({ seed: seed + foot, width, foot, height: 300, color: ink[1], mist: fog, ink: strength, steep: true }) +
      mist(seed + foot, width, foot - 30, Math.round(width / 120), fog, 0.7)
    );
  };
  return (
    distance(mood, width, height, HORIZON, seed) +
    `<defs>${sea}</defs>${path(`M0 ${HORIZON - 70}h${width}V${height}H0z`, 'fill="url(#sea)"')}` +
    each(3, peaks)
  );
}

/**
 * At night the fog is taken from the sky's own colours in place of the mood's mist.
 */
const fogOf = ({ light, isNight }: Palette) => (isNight ? mix(light.sky[2], light.sky[1], 0.3) : light.mist);

/** What a land floats over. */
export const sky = (palette: Palette, seed: number): Drawing =>
  document(SCREEN.width, SCREEN.height, seaOfMist(palette.mood, fogOf(palette), SCREEN, seed));

/** The one colour that comes nearest to it. */
export const plainSky = (palette: Palette): number => hazeOf(palette.mood, fogOf(palette));

const LEAF = wash('M2 16Q12 4 30 12Q18 28 2 16z', 0xffffff);
const SPARK = haze('spark', oval(16, 16, 15), 0xffffff, 1) + wash(oval(16, 16, 6), 0xffffff);

/**
 * Keyed by `Weather`, so a new kind of weather does not compile until it has a shape here.
 */
const flakes: Record<Weather, string> = {
  petals: wash('M6 16Q12 4 26 10l-4 6l4 5Q12 28 6 16z', 0xffffff),
  leaves: LEAF,
  paper: wash(`${oval(16, 16, 12)}M12 12h8v8h-8z`, 0xffffff),
  risingSnow: SPARK,
  embers: SPARK,
  motes: SPARK,
};

/** White, so that it takes any colour. */
export const flake = (weather: Weather): Drawing => document(32, 32, flakes[weather]);
