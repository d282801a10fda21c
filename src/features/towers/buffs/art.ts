import { pictures } from '#art/lazy';
import { oval, plaque, wash } from '#art/shapes';
import { css, document, linear, path } from '#art/svg';
import { color, qualityShades } from '#art/theme';

export const CARD = { width: 164, height: 300 };

function card(quality: number): string {
  const { light, base, deep } = qualityShades(quality);
  const { width, height } = CARD;
  return (
    `<defs>${linear('silk', [base, light, color.paper, color.paper, color.paper])}</defs>` +
    path(plaque(2, 2, width - 4, height - 4, 12), `fill="url(#silk)" stroke="${css(deep)}" stroke-width="3"`) +
    path(plaque(8, 8, width - 16, height - 16, 9), `fill="none" stroke="${css(color.gold)}" stroke-width="1.5"`) +
    wash(oval(width / 2, 72, 54), deep, 0.35)
  );
}

export const art = pictures('ui/buffs', {
  /** A slip of silk in the colour of a quality. */
  card: (quality: number) => document(CARD.width, CARD.height, card(quality)),
});
