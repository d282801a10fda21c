import { lazily, pictures } from '#art/lazy';
import { oval, rounded, wash } from '#art/shapes';
import { document, linear, path } from '#art/svg';
import { color } from '#art/theme';

const bust = 'M8 80C10 62 26 57 34 55V48H46V55C54 57 70 62 72 80z';

/** The silhouette of somebody with a knot of hair, for a frame without a portrait. */
const sitter = () =>
  document(
    80,
    80,
    `<defs>${linear('wall', [color.paper, color.paperDeep])}</defs>` +
      path(rounded(0, 0, 80, 80, 14), 'fill="url(#wall)"') +
      wash(oval(40, 36, 14, 16) + bust, color.paperEdge) +
      wash(`${oval(40, 15, 7, 6)}M25 36C22 12 58 12 55 36C50 28 44 25 40 25S30 28 25 36z`, color.inkFaint, 0.7),
  );

/** Somebody on a team's photo, in the units of the people's drawings. Half as many pixels will do. */
export const PERSON = { width: 330, height: 300 } as const;

export const art = pictures('ui/people', {
  sitter,
  amongOthers: (image: number) =>
    lazily(PERSON.width / 2, PERSON.height / 2, async () => (await import('#art/portraits')).amongOthers(image)),
});
