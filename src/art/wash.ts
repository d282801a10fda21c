import type { Drawing } from '#engine';
import { campLook } from './camps';
import { css, document, linear, mix, path } from './svg';

/** Washed ink: a disc of light behind three ranges that fade into each other. */
export const wash = (camp: number): string => {
  const { light, base, deep } = campLook(camp);
  return (
    `<defs>${linear('sky', [mix(base, deep, 0.25), mix(base, light, 0.45), mix(light, 0xffffff, 0.3)])}</defs>` +
    path('M-20-80h240v300h-240z', 'fill="url(#sky)"') +
    `<circle cx="138" cy="66" r="46" fill="#fff6e0" opacity=".5"/>` +
    path(
      'M-20 128C0 108 14 84 30 96C44 70 60 112 78 104C110 80 130 124 154 96C170 76 188 100 220 88V220H-20z',
      `fill="${css(deep)}" opacity=".28"`,
    ) +
    path(
      'M-20 160C10 132 30 140 52 150C90 130 130 160 160 136C184 124 200 140 220 132V220H-20z',
      `fill="${css(deep)}" opacity=".3"`,
    )
  );
};

/** The same in pale light, from which a head stands out at any size. */
export const paleWash = (camp: number): string =>
  wash(camp) + path('M-20-80h240v300h-240z', 'fill="#fffaf0" fill-opacity=".42"');

/** Darkened, behind white hair. */
export const deepWash = (camp: number): string =>
  wash(camp) + path('M-20-80h240v300h-240z', `fill="${css(campLook(camp).deep)}" fill-opacity=".55"`);

/** The ground behind a whole figure. */
export const campGround = (camp: number): Drawing =>
  document(420, 560, `<svg viewBox="0 -60 200 267">${wash(camp)}</svg>`);
