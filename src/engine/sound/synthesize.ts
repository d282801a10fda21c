import type { SoundNotes } from '../platform/Platform';
import { type Note, voices } from './voices';

/** Seconds for which the room's echo goes on after the last note. */
const ROOM = 0.7;
/** Seconds after which a sound comes back from each wall, and how much of it. */
const WALLS = [
  { delay: 0.0297, share: 0.78 },
  { delay: 0.0371, share: 0.76 },
  { delay: 0.0411, share: 0.74 },
  { delay: 0.0437, share: 0.72 },
];
const ROOM_SHARE = 0.09;
/** Brings the voices to the loudness of recorded sounds. */
const LOUDNESS = 1.7;
/** Samples that are finished before the generator pauses. */
const BLOCK = 1 << 16;

/** Seconds from the start to the end, or to the next round of a loop. */
export const lengthOf = ({ length, notes }: SoundNotes): number =>
  length ?? Math.max(0, ...notes.map(note => note.at + note.length));

/**
 * Makes the samples of a described sound. The generator pauses after each note and each block, so that a long piece of
 * music can be made between frames.
 */
export function* synthesize(sound: SoundNotes, rate: number): Generator<undefined, Float32Array<ArrayBuffer>> {
  const length = Math.max(Math.ceil(lengthOf(sound) * rate), 1);
  const last = Math.max(0, ...sound.notes.map(note => note.at + note.length));
  const out = new Float32Array(Math.max(Math.ceil((last + ROOM) * rate), length));
  const play = voices[sound.voice];
  const made = new Map<string, Float32Array>();
  for (const note of sound.notes) {
    const key = `${note.pitch} ${note.length}`;
    let samples = made.get(key);
    if (!samples) {
      samples = new Float32Array(Math.ceil(note.length * rate));
      play(samples, { ...note, gain: 1 }, rate);
      made.set(key, samples);
    }
    add(out, samples, note, rate);
    yield;
  }
  const walls = WALLS.map(({ delay, share }) => createWall(Math.round(delay * rate), share));
  for (let from = 0; from < out.length; from += BLOCK) {
    const block = out.subarray(from, from + BLOCK);
    for (const echo of walls) echo(block);
    for (let i = 0; i < block.length; i++) block[i] = limit(block[i] * LOUDNESS);
    yield;
  }
  return sound.loop ? closeLoop(out, length) : out;
}

function add(out: Float32Array, samples: Float32Array, { at, gain }: Note, rate: number): void {
  const start = Math.round(at * rate);
  for (let i = 0; i < samples.length; i++) out[start + i] += samples[i] * gain;
}

function createWall(delay: number, share: number): (block: Float32Array) => void {
  const wall = new Float32Array(delay);
  let at = 0;
  return block => {
    for (let i = 0; i < block.length; i++) {
      const back = wall[at];
      wall[at] = block[i] + back * share;
      block[i] += back * ROOM_SHARE;
      if (++at === delay) at = 0;
    }
  };
}

/** Loud places are rounded off instead of cut. */
function limit(value: number): number {
  const x = Math.min(Math.max(value, -3), 3);
  return (x * (27 + x * x)) / (27 + 9 * x * x);
}

/** What still sounds at the end goes on over the beginning. */
function closeLoop(out: Float32Array<ArrayBuffer>, length: number): Float32Array<ArrayBuffer> {
  for (let i = length; i < out.length; i++) out[i % length] += out[i];
  return out.subarray(0, length);
}
