import { pictures } from '#art/lazy';
import { dovecote } from '#art/places/dovecote';
import { place } from '#art/places/Place';
import { at, oval, rounded, turned, wash } from '#art/shapes';
import { css, document, path } from '#art/svg';
import { color } from '#art/theme';

const inked = (d: string, fill: number, width = 2) =>
  path(d, `fill="${css(fill)}" stroke="${css(color.inkSoft)}" stroke-width="${width}" stroke-linejoin="round"`);

const FEATHERS = 0xfdfbf4;
const SHADED_FEATHERS = 0xd9e0e2;

/** In flight to the right, with a letter at its foot. */
const pigeon =
  inked('M6-8C10-36 26-56 44-62C44-50 40-44 42-40C36-34 38-28 34-24C32-16 28-8 22-2z', SHADED_FEATHERS) +
  inked('M-34 4L-72-2L-66 8L-74 15L-63 19L-66 28L-28 18z', SHADED_FEATHERS) +
  path('M4 22l-4 14', `stroke="${css(color.cinnabar)}" stroke-width="3"`) +
  turned(-2, 40, -14, inked(rounded(-17, -6, 34, 12, 4), color.goldLight) + wash('M-3-6h6v12h-6z', color.cinnabar)) +
  inked('M-40 8C-20-6 8-8 26-12C30-28 52-28 55-14C54-2 48 8 38 16C18 32-18 28-40 8z', FEATHERS) +
  inked('M14 0C8-32-16-58-48-64C-46-52-40-48-42-42C-34-36-36-30-30-26C-26-16-24-6-12 6z', FEATHERS) +
  inked('M54-18l12 5l-12 3z', color.gold, 1.5) +
  wash(oval(45, -16, 2.4), color.ink);

const LETTER = 84;
const envelope = inked(rounded(6, 26, 72, 48, 5), color.paperDeep);

export const art = pictures('ui/mail', {
  loft: () => place(dovecote),
  pigeon: () => document(150, 120, at(78, 68, 1, pigeon)),
  mail_icon_wd: () =>
    document(
      LETTER,
      LETTER,
      at(0, -8, 1, envelope + inked('M7 28L42 56L77 28z', color.paper) + inked(oval(42, 53, 9), color.cinnabar, 1.5)),
    ),
  mail_icon_yd: () =>
    document(
      LETTER,
      LETTER,
      inked('M7 28L42 4L77 28z', color.paperEdge) +
        envelope +
        inked('M17 14h50v40h-50z', FEATHERS) +
        path('M56 21v20M46 21v24M36 21v16', `stroke="${css(color.inkFaint)}" stroke-width="2.5"`) +
        inked('M6 30L42 54L78 30V74H6z', color.paperDeep),
    ),
});
