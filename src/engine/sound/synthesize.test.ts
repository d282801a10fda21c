/*
 * Runs the synthesizer to its end and measures the samples: their loudness, how strongly a pitch
 * sounds in them, and where a loop puts its tail.
 */
import { expect, test } from 'vitest';
import type { SoundNotes } from '#engine';
import { synthesize } from './synthesize';
import type { Voice } from './voices';

const RATE = 24_000;

function samplesOf(sound: SoundNotes): Float32Array {
  const work = synthesize(sound, RATE);
  let step = work.next();
  // The samples are the generator's return value, which a for...of loop would throw away.
  while (!step.done) step = work.next();
  return step.value;
}

const loudest = (samples: Float32Array) => samples.reduce((most, sample) => Math.max(most, Math.abs(sample)), 0);

/** How much of one pitch is in the samples. */
function strength(samples: Float32Array, pitch: number): number {
  // Compares the samples with a cosine and a sine of the pitch; taking both together makes the
  // result independent of the phase. A steady sine of amplitude 1 gives about 0.5.
  let real = 0;
  let imaginary = 0;
  samples.forEach((sample, i) => {
    real += sample * Math.cos((2 * Math.PI * pitch * i) / RATE);
    imaginary += sample * Math.sin((2 * Math.PI * pitch * i) / RATE);
  });
  return Math.hypot(real, imaginary) / samples.length;
}

test.each<[Voice, number, number]>([
  ['string', 440, 1],
  ['bell', 660, 1.5],
  ['wood', 900, 0.2],
  ['flute', 587, 0.8],
  ['drum', 80, 0.6],
  ['breath', 900, 0.7],
])('the %s is heard, at its own loudness, and dies away', (voice, pitch, length) => {
  const samples = samplesOf({ voice, notes: [{ pitch, at: 0, length, gain: 0.6 }] });
  expect(loudest(samples)).toBeGreaterThan(0.2);
  expect(loudest(samples)).toBeLessThan(0.95);
  // The last 1200 samples, or 50 ms, lie in the 0.7 seconds of echo added after the note.
  expect(loudest(samples.slice(-RATE / 20))).toBeLessThan(0.01);
  const soft = samplesOf({ voice, notes: [{ pitch, at: 0, length, gain: 0.1 }] });
  expect(loudest(soft)).toBeLessThan(loudest(samples) / 2);
});

test.each<Voice>(['string', 'flute'])('the %s is in tune', voice => {
  for (const pitch of [220, 523.3, 1174.7]) {
    const samples = samplesOf({ voice, notes: [{ pitch, at: 0, length: 1, gain: 0.5 }] });
    // Skips the attack. The remaining 0.35 seconds tell pitches about 1 / 0.35 = 2.9 Hz apart,
    // finer than the 3 % tested below, which is 6.6 Hz at 220.
    const middle = samples.slice(RATE * 0.05, RATE * 0.4);
    expect(strength(middle, pitch)).toBeGreaterThan(4 * strength(middle, pitch * 1.03));
    expect(strength(middle, pitch)).toBeGreaterThan(4 * strength(middle, pitch / 1.03));
  }
});

test('a loop is as long as it says and carries its end over to its beginning', () => {
  const notes = [{ pitch: 330, at: 1.5, length: 1, gain: 0.5 }];
  const samples = samplesOf({ voice: 'flute', notes, loop: true, length: 2 });
  expect(samples).toHaveLength(2 * RATE);
  // The note lasts from 1.5 to 2.5 in a loop of 2, so its last half second is added to the
  // beginning.
  expect(loudest(samples.slice(0, RATE / 10))).toBeGreaterThan(0.1);
  // The echo ends at 2.5 + 0.7 = 3.2, which wraps to 1.2, and the note starts at 1.5; between them
  // it must be quiet.
  expect(loudest(samples.slice(RATE * 1.3, RATE * 1.45))).toBeLessThan(0.01);
});
