import { emboss, materials } from '#art/emboss';
import type { GlyphName } from '#art/glyphs';
import { pictures } from '#art/lazy';
import { desert, desertRoad } from '#art/places/desertRoad';
import { glimpse, place } from '#art/places/Place';
import { framed } from '#art/scenes/banner';
import { cloud, pine } from '#art/scenes/life';
import { type MoodName, moods } from '#art/scenes/moods';
import { at, onBothSides, oval, plaque, wash } from '#art/shapes';
import { css, document, path, radial } from '#art/svg';
import { color } from '#art/theme';
import { ECampType } from '#enums';
import { OFFER_PICTURE } from '#ui/items/lines';
import { TRAIL, trail } from './trail';

export const BANNER = { width: 580, height: 270 } as const;
const GATE = 520;

const moodOfCamp: Partial<Record<ECampType, MoodName>> = {
  [ECampType.WARRIOR]: 'fire',
  [ECampType.ZEN]: 'autumn',
  [ECampType.TAOISM]: 'spring',
  [ECampType.CONFUCIANIST]: 'snow',
  [ECampType.EMPEROR]: 'night',
};

const moodOf = (camp: ECampType): MoodName => moodOfCamp[camp] ?? 'spirit';

/** The valley's round gate, lit from behind, between two cliffs. Its middle is the origin. */
function gate(camp: ECampType): string {
  const { disc, mist, line, ink, sky } = moods[moodOf(camp)];
  const cliff = wash('M70 206L104 120L130 132L150 52L176 70L198 24A200 200 0 0 1 70 190z', ink[1]);
  return (
    `<defs>${radial('beyond', [mist, sky[2], sky[0]])}${radial('halo', [
      [disc, 1],
      [disc, 0.8],
      [disc, 0],
    ])}</defs>` +
    path(oval(0, 0, 258), 'fill="url(#halo)"') +
    path(oval(0, 0, 200), 'fill="url(#beyond)"') +
    onBothSides(cliff + pine(160, 62, 0.7)) +
    path(oval(0, 0, 204), `fill="none" stroke="${css(ink[2])}" stroke-width="18"`) +
    path(oval(0, 0, 204), `fill="none" stroke="${css(color.gold)}" stroke-width="4"`) +
    cloud(-255, -130, 0.6, mist, line) +
    cloud(100, -60, 0.6, mist, line)
  );
}

const DUSK = 0x4c2838;

/** A piece of the road, framed. */
const view = (size: { readonly width: number; readonly height: number }, left: number, top: number) =>
  framed(size.width, size.height, DUSK, glimpse(desertRoad, { left, top, ...size }).svg);

const way = () => {
  const { width, height } = TRAIL;
  const outline = plaque(2, 2, width - 4, height - 4, 14);
  return document(
    width,
    height,
    `<defs><clipPath id="trail">${path(outline, '')}</clipPath></defs>` +
      `<g clip-path="url(#trail)">${glimpse(trail, { left: 0, top: 0, width, height }).svg}</g>` +
      path(outline, `fill="none" stroke="${css(color.gold)}" stroke-width="3"`),
  );
};

const box = (glyph: GlyphName) =>
  document(100, 100, `<svg viewBox="-6 -6 112 112">${emboss(glyph, materials.gold)}</svg>`);

/** The passport lies in the gate. */
const bookInGate = at(380, 85, 0.34, gate(ECampType.TAOISM)) + at(336, 41, 0.88, emboss('book', materials.gold));

export const art = pictures('ui/guiGuFreely', {
  road: () => place(desertRoad),
  trail: way,
  gate: (camp: ECampType) => document(GATE, GATE, at(GATE / 2, GATE / 2, 1, gate(camp))),
  banner: () => view(BANNER, 20, 126),
  plate: () => view(OFFER_PICTURE, 190, 114),
  offer: () => {
    const { width, height } = OFFER_PICTURE;
    return framed(width, height, DUSK, glimpse(desert, { left: 240, top: 114, ...OFFER_PICTURE }).svg, bookInGate);
  },
  shutBox: () => box('chest'),
  openBox: () => box('openChest'),
});
