import type { SoundNotes } from '#engine';

export type Note = SoundNotes['notes'][number];

/** The five steps of the old Chinese scale above its ground note. */
const steps = [1, 9 / 8, 5 / 4, 3 / 2, 5 / 3];

/** D above middle C. */
const ground = 293.66;

/** The pitch of a step: five of them make an octave, and they may be negative. */
export const pitch = (step: number): number =>
  Math.round(ground * steps[((step % 5) + 5) % 5] * 2 ** Math.floor(step / 5) * 100) / 100;

/** Steps one after another, `gap` seconds apart, each ringing for `length` seconds. */
export const run = (tones: readonly number[], gap: number, length: number, gain: number): Note[] =>
  tones.map((step, index) => ({ pitch: pitch(step), at: index * gap, length, gain }));

/**
 * A line of music: steps with blanks between them, one beat each; "." is a rest, a "-" holds the note before it, and
 * "0+3" sounds together. The notes ring a little beyond their time.
 */
export function line(music: string, beat: number, gain: number): Note[] {
  const notes: Note[] = [];
  const beats = music.trim().split(/\s+/);
  beats.forEach((sign, index) => {
    if (sign === '.' || sign === '-') return;
    let held = 1;
    while (beats[index + held] === '-') held++;
    for (const step of sign.split('+'))
      notes.push({ pitch: pitch(Number(step)), at: index * beat, length: held * beat + 0.9, gain });
  });
  return notes;
}

export const beatsOf = (music: string): number => music.trim().split(/\s+/).length;
