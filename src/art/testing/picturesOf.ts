import type { Drawing, SkeletonPart } from '#engine';

/** The drawings that a skeleton's parts show, with the documents of those that come late. */
export const picturesOf = (parts: readonly SkeletonPart[]): Promise<Drawing[]> =>
  Promise.all(
    parts
      .flatMap(({ picture }) => (typeof picture === 'object' ? picture : []))
      .map(async ({ later, ...drawing }) => ({ ...drawing, svg: (await later?.()) ?? drawing.svg })),
  );
