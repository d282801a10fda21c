/*
 * Builds the figure of each listed foe, runs it through its motions and then draws its parts,
 * expecting no faults.
 */
import { expect, test } from 'vitest';
import { Puppet } from '#engine/skeleton/Puppet';
import { startEngine } from '#testing';
import { figure } from '../figures/figure';
import { faults } from '../testing/faults';
import { picturesOf } from '../testing/picturesOf';
import { foeImages } from './bestiary';

test.each(foeImages)('foe %i can be drawn, moves all its limbs, and looks hurt below half of its life', async image => {
  startEngine();
  const data = await figure(image);
  const puppet = new Puppet(`spine/role/${image}`, data);
  expect(puppet.pictures.size).toBeGreaterThan(3);
  // Tells of a joint that is missing.
  for (const motion of Object.values(data.animations)) puppet.take(motion, 0, 1);
  const names = data.parts.map(({ name }) => name);
  // Joints find their pieces by name, so two pieces must not share one.
  expect(new Set(names).size).toBe(names.length);
  expect(data.parts.some(({ worn }) => worn)).toBe(true);
  // Comparing with an empty list makes a failure print the faults themselves.
  expect((await picturesOf(data.parts)).flatMap(faults)).toEqual([]);
});
