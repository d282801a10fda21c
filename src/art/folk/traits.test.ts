/*
 * Checks that people with nearby numbers can be told apart. One test compares the visible traits
 * of two people at set distances, the other compares every pair among 150 in a row.
 */
import { expect, test } from 'vitest';
import { campOf } from '../heroes';
import { type Traits, traitsOf } from './traits';

/** What one sees of a head, without its colours. */
const seen = ({ face: { shape, eyes, brows, nose, mouth, age, beard }, style }: Traits) => [
  shape,
  eyes,
  brows,
  nose,
  mouth,
  age,
  beard,
  style,
];
const traits = (image: number) => traitsOf(image, campOf(image));

// Distances follow how traitsOf splits the number: 2 is the next place with the same sex, 8 is the
// next round of the four schools.
test.each([
  ['next to each other', 2],
  ['a man and a woman of one place', 1],
  ['next to each other in one school', 8],
])('no two are taken for each other: %s', (_, distance) => {
  for (let image = 30_000; image < 30_300; image++) {
    const [one, other] = [seen(traits(image)), seen(traits(image + distance))];
    expect(one.filter((trait, index) => trait !== other[index]).length, `${image}`).toBeGreaterThanOrEqual(4);
  }
});

test('nobody among 150 neighbours has a double', () => {
  const heads = Array.from({ length: 150 }, (_, index) => {
    // Hair and skin are shared shade objects, so comparing them with === works.
    const { face, hair, style } = traits(30_000 + index);
    return [style, hair, face.shape, face.skin, face.beard, face.age, face.eyes];
  });
  const alike = (one: unknown[], other: unknown[]) => one.filter((trait, index) => trait === other[index]).length;
  // Slicing from index + 1 compares each pair once and nobody with themselves.
  const nearest = heads.flatMap((head, index) => heads.slice(index + 1).map(other => alike(head, other)));
  // Seven traits are compared, so a count of seven would be a double.
  expect(Math.max(...nearest)).toBeLessThan(7);
});
