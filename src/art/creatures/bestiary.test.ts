import { expect, test } from 'vitest';
import { Puppet } from '#engine/skeleton/Puppet';
import { startEngine } from '#testing';
import { figure } from '../figures/figure';
import { faults } from '../testing/faults';
import { foeImages } from './bestiary';

test.each(foeImages)('foe %i can be drawn, moves all its limbs, and looks hurt below half of its life', async image => {
  startEngine();
  const data = await figure(image);
  // Throws at a motion that moves nothing.
  expect(new Puppet(`spine/role/${image}`, data).pictures.size).toBeGreaterThan(3);
  const names = data.parts.map(({ name }) => name);
  expect(new Set(names).size).toBe(names.length);
  expect(data.parts.some(({ worn }) => worn)).toBe(true);
  expect(data.parts.flatMap(({ picture }) => (typeof picture === 'object' ? faults(picture) : []))).toEqual([]);
});
