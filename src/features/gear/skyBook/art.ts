import { emboss, materials } from '#art/emboss';
import { pictures } from '#art/lazy';
import { dryingTerrace } from '#art/places/dryingTerrace';
import { place } from '#art/places/Place';
import { sleeplessLibrary } from '#art/places/sleeplessLibrary';
import { at, onBothSides, oval, rounded, wash } from '#art/shapes';
import { document, linear, path } from '#art/svg';
import { color } from '#art/theme';

const { wood, gold } = materials;

/** A low reading table with curled ends, and a pool of light on it. */
const lectern = () =>
  document(
    420,
    120,
    `<defs>${linear('top', [wood.light, wood.base, wood.deep])}</defs>` +
      wash(oval(210, 108, 190, 11), color.nightDeep, 0.45) +
      onBothSides(wash('M66 44h40q-12 30 4 62H52q26-26 14-62z', wood.deep), 420) +
      wash('M80 44h260v14q-60 0-130 12-70-12-130-12z', wood.deep) +
      path('M6 8q20 18 50 18h308q30 0 50-18 2 36-44 40H50Q4 44 6 8z', 'fill="url(#top)"') +
      wash(rounded(60, 35, 300, 3, 1), gold.light, 0.7) +
      wash(oval(210, 26, 110, 8), gold.light, 0.55),
  );

export const art = pictures('ui/skyBook', {
  terrace: () => place(dryingTerrace),
  library: () => place(sleeplessLibrary),
  lectern,
  story: () => document(50, 50, at(0, 0, 0.5, emboss('scroll', gold))),
});
