import type { SoundNotes } from '../platform/Platform';

export type Voice = SoundNotes['voice'];
export type Note = SoundNotes['notes'][number];

/** Adds one note's samples to a buffer, from its start on. */
type Play = (out: Float32Array, note: Note, rate: number) => void;

/** The same noise every time, so that a sound always sounds the same. */
function createNoise(): () => number {
  let seed = 22695477;
  return () => {
    seed = (Math.imul(seed, 1664525) + 1013904223) | 0;
    return seed / 2147483648;
  };
}

/** The factor per sample that leaves a hundredth after some seconds. */
const decay = (seconds: number, rate: number) => 0.01 ** (1 / (seconds * rate));

/** The last quarter of a note dies away, so that nothing breaks off with a click. */
const fadeOut = (i: number, count: number) => Math.min((4 * (count - i)) / count, 1);

/** A ringing body: pure tones, each with its own pitch (as a multiple), strength and share of the ringing time. */
function ring(partials: readonly (readonly [ratio: number, gain: number, time: number])[], strike: number): Play {
  return (out, { pitch, length, gain }, rate) => {
    const count = Math.min(out.length, Math.ceil(length * rate));
    for (const [ratio, strength, time] of partials) {
      const step = (2 * Math.PI * pitch * ratio) / rate;
      if (step > 2.5) continue;
      const fall = decay(length * time, rate);
      let level = gain * strength;
      for (let i = 0; i < count; i++, level *= fall) {
        out[i] += Math.sin(step * i) * level * Math.min(i / (rate * 0.001), 1) * fadeOut(i, count);
      }
    }
    const noise = createNoise();
    const knock = Math.min(count, Math.round(rate * 0.006));
    for (let i = 0; i < knock; i++) out[i] += noise() * gain * strike * (1 - i / knock) ** 2;
  };
}

/** A plucked silk string: its bent shape runs round a loop as long as one wave and loses its edges on the way. */
const string: Play = (out, { pitch, length, gain }, rate) => {
  const count = Math.min(out.length, Math.ceil(length * rate));
  // High strings would fall silent at once if they lost as much in each round.
  const loss = Math.min(90 / pitch, 0.4);
  const wave = rate / pitch - loss;
  const size = Math.floor(wave - 0.1);
  const lag = (1 - (wave - size)) / (1 + (wave - size));
  const loop = bend(size);
  const hold = 0.01 ** (1 / (length * pitch));
  let old = 0;
  let soft = 0;
  let back = 0;
  for (let i = 0, at = 0; i < count; i++, at = (at + 1) % size) {
    const value = loop[at];
    out[i] += value * gain * 0.6 * Math.min(i / 30, 1) * fadeOut(i, count);
    const softer = (value * (1 - loss) + old * loss) * hold;
    // Delays by the part of a sample that the loop is too short, or the string would be out of tune.
    back = lag * softer + soft - lag * back;
    loop[at] = back;
    old = value;
    soft = softer;
  }
};

/** A string drawn aside near its end, with the roughness of the nail. */
function bend(size: number): Float32Array {
  const noise = createNoise();
  const pluck = size * 0.13;
  let rough = 0;
  return new Float32Array(size).map((_, i) => {
    rough += (noise() - rough) * 0.5;
    return 2 * (i < pluck ? i / pluck : 1 - (i - pluck) / (size - pluck)) - 1 + rough * 0.5;
  });
}

/** A bamboo flute: few overtones, breath around them, and a slow tremble that comes after the start. */
const flute: Play = (out, { pitch, length, gain }, rate) => {
  const count = Math.min(out.length, Math.ceil(length * rate));
  const noise = createNoise();
  let phase = 0;
  let air = 0;
  let airBefore = 0;
  for (let i = 0; i < count; i++) {
    const time = i / rate;
    const swell = Math.min(time / 0.07, 1) * Math.min((length - time) / 0.12, 1);
    const tremble = Math.sin(2 * Math.PI * 5.2 * time) * 0.005 * Math.min(time / 0.5, 1);
    phase += (2 * Math.PI * pitch * (1 + tremble - 0.02 * Math.exp(-time * 40))) / rate;
    const tone = Math.sin(phase) + 0.32 * Math.sin(2 * phase) + 0.16 * Math.sin(3 * phase) + 0.05 * Math.sin(4 * phase);
    air += (noise() - air) * 0.35;
    const hiss = air - airBefore;
    airBefore = air;
    out[i] += (tone * 0.5 + hiss * (0.12 + 0.5 * Math.exp(-time * 30))) * swell * gain;
  }
};

/** A drum's skin: its pitch falls right after the stroke. */
const drum: Play = (out, { pitch, length, gain }, rate) => {
  const count = Math.min(out.length, Math.ceil(length * rate));
  const noise = createNoise();
  const fall = decay(length, rate);
  let phase = 0;
  let level = gain;
  let skin = 0;
  for (let i = 0; i < count; i++, level *= fall) {
    const time = i / rate;
    phase += (2 * Math.PI * pitch * (1 + 0.9 * Math.exp(-time * 28))) / rate;
    skin += (noise() - skin) * 0.12;
    const body = Math.sin(phase) + 0.35 * Math.sin(phase * 1.59) * Math.exp(-time * 9);
    out[i] += 0.6 * (body + skin * 2.4 * Math.exp(-time * 45)) * level * Math.min(i / 40, 1) * fadeOut(i, count);
  }
};

/** Moving air: noise around a pitch that rises and sinks with it. */
const breath: Play = (out, { pitch, length, gain }, rate) => {
  const count = Math.min(out.length, Math.ceil(length * rate));
  const noise = createNoise();
  let low = 0;
  let band = 0;
  for (let i = 0; i < count; i++) {
    const share = i / count;
    const swell = Math.sin(Math.PI * share ** 0.6) ** 2;
    const tune = 2 * Math.sin((Math.PI * Math.min(pitch * (0.5 + swell), rate / 8)) / rate);
    low += tune * band;
    band += tune * (noise() - low - 0.45 * band);
    out[i] += band * swell * gain * 0.8;
  }
};

export const voices: Readonly<Record<Voice, Play>> = {
  string,
  flute,
  drum,
  breath,
  bell: ring(
    [
      [0.5, 0.07, 1],
      [1, 0.42, 0.9],
      [1.19, 0.14, 0.6],
      [1.51, 0.08, 0.5],
      [2, 0.28, 0.55],
      [2.66, 0.12, 0.35],
      [4.07, 0.08, 0.2],
      [5.4, 0.04, 0.12],
    ],
    0.05,
  ),
  wood: ring(
    [
      [1, 0.75, 1],
      [2.42, 0.3, 0.5],
      [4.9, 0.12, 0.25],
    ],
    0.35,
  ),
};
