import type { SoundNotes } from '#engine';
import { beatsOf, line } from './scale';

interface Tune {
  readonly voice: SoundNotes['voice'];
  /** Seconds. */
  readonly beat: number;
  readonly melody: string;
  readonly bass?: string;
}

const zither: Tune = {
  voice: 'string',
  beat: 0.42,
  melody: `
    5 - 7 8 - 7 5 -  3 - 5 - 4 - . .   3 - 5 7 - 5 3 -  2 - 3 - 0 - . .
    5 - 8 - 10 - 9 8  7 - 8 - 5 - . .   7 8 7 5 3 - 2 3  5 - - - - - . .
    3 - 2 0 - 2 3 -  5 - 7 - 5 - . .   8 - 7 5 7 - 5 3  2 - 0 - - - . .`,
  bass: `
    -5 - . -2 - . . .  -7 - . -4 - . . .   -5 - . -2 - . . .  -8 - . -5 - . . .
    -5 - . -2 - . . .  -7 - . -4 - . . .   -8 - . -5 - . . .  -5 - . 0 - . . .
    -7 - . -4 - . . .  -5 - . -2 - . . .   -8 - . -5 - . . .  -10 - . -5 - . . .`,
};

const flute: Tune = {
  voice: 'flute',
  beat: 0.62,
  melody: `
    3 - - 5 7 - - -  8 - 7 5 3 - - .   2 - - 3 5 - 3 2  0 - - - - - . .
    5 - - 7 8 - 10 -  9 - 8 7 5 - - .   7 - 5 3 2 - 3 -  5 - - - - - . .`,
};

const march: Tune = {
  voice: 'string',
  beat: 0.19,
  melody: `
    0 . 0 3 . 0 5 .  0 . 0 3 . 5 7 5   0 . 0 3 . 0 5 .  7 . 5 3 . 2 0 .
    2 . 2 5 . 2 7 .  2 . 2 5 . 7 8 7   3 . 3 5 . 3 8 .  7 . 5 3 . 2 3 .
    5 . 5 8 . 5 10 .  8 . 7 5 . 7 8 .   0 . 0 3 . 0 5 .  3 . 2 0 . -2 0 .`,
  bass: `
    -10 . . . -5 . . .  -10 . . . -5 . -5 .   -10 . . . -5 . . .  -7 . . . -5 . -5 .
    -8 . . . -3 . . .  -8 . . . -3 . -3 .   -7 . . . -2 . . .  -7 . . . -5 . -5 .
    -10 . . . -5 . . .  -8 . . . -3 . -3 .   -10 . . . -5 . . .  -10 . -10 . -5 . -5 .`,
};

/** Which tune a track plays, and how fast. */
const tracks: Record<string, readonly [Tune, tempo: number]> = {
  home: [zither, 1],
  dongtian: [flute, 1],
  zongmen: [zither, 0.86],
  zhujue: [zither, 1.2],
  feishengtai: [flute, 1.15],
  xuzhangbeijing: [flute, 0.88],
  fight: [march, 1],
  fight_boss: [march, 1.14],
  xuzhangbeijing_zhandou: [march, 0.92],
  slg: [march, 0.85],
};

export function music(track: string): SoundNotes {
  const [{ voice, beat, melody, bass }, tempo] = tracks[track] ?? tracks.home;
  const time = beat / tempo;
  return {
    voice,
    notes: [...line(melody, time, 0.2), ...(bass ? line(bass, time, 0.15) : [])],
    loop: true,
    length: beatsOf(melody) * time,
  };
}
