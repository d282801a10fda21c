import { emboss, materials } from '#art/emboss';
import type { GlyphName } from '#art/glyphs';
import { pictures } from '#art/lazy';
import { desertRoad } from '#art/places/desertRoad';
import { place } from '#art/places/Place';
import { beams } from '#art/puppets/light';
import { banner } from '#art/scenes/banner';
import { distance } from '#art/scenes/distance';
import { cloud, pine } from '#art/scenes/life';
import { type MoodName, moods } from '#art/scenes/moods';
import { at, onBothSides, oval, plaque, wash } from '#art/shapes';
import { css, document, path, radial } from '#art/svg';
import { color } from '#art/theme';
import { ECampType } from '#enums';
import { OFFER_PICTURE } from '#ui/items/lines';

export const BANNER = { width: 580, height: 270 } as const;
export const TRAIL = { width: 584, height: 660 } as const;
const GATE = 520;

/** Where the day boxes stand on the trail, from its upper left corner; the last place is the final box's. */
export const STOPS = [
  [100, 560],
  [292, 572],
  [484, 540],
  [440, 376],
  [270, 380],
  [100, 340],
  [130, 160],
  [410, 128],
] as const;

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

/** A way up the mountain, with a ledge at each stop. */
function trail(camp: ECampType) {
  const { width, height } = TRAIL;
  const { ink, mist, line } = moods[moodOf(camp)];
  const outline = plaque(2, 2, width - 4, height - 4, 14);
  const way = `M${STOPS.map(([x, y]) => `${x} ${y + 34}`).join('L')}`;
  const stroke = (paint: number, more: string) =>
    path(way, `fill="none" stroke="${css(paint)}" stroke-linejoin="round" stroke-linecap="round" ${more}`);
  const ledge = wash('M-64 0Q-50 30-14 34L0 48L18 32Q52 28 64 0z', ink[2]) + wash(oval(0, 0, 64, 16), ink[0]);
  const scene =
    distance(moodOf(camp), width, height, 250, 9) +
    wash(`M0 270Q150 200 300 250T${width} 230V${height}H0z`, ink[1], 0.75) +
    pine(540, 330, 0.9, ink[2]) +
    pine(36, 500, 0.7, ink[2]) +
    cloud(210, 250, 0.6, mist, line) +
    stroke(mist, 'stroke-width="22" opacity="0.35"') +
    stroke(color.goldLight, 'stroke-width="5" stroke-dasharray="2 14"') +
    STOPS.map(([x, y], i) => (i < STOPS.length - 1 ? at(x, y + 34, 1, ledge) : at(x, y + 54, 1.6, ledge))).join('');
  return document(
    width,
    height,
    `<defs><clipPath id="trail">${path(outline, '')}</clipPath></defs><g clip-path="url(#trail)">${scene}</g>` +
      path(outline, `fill="none" stroke="${css(color.gold)}" stroke-width="3"`),
  );
}

const box = (glyph: GlyphName) =>
  document(100, 100, `<svg viewBox="-6 -6 112 112">${emboss(glyph, materials.gold)}</svg>`);

/** The passport lies in the gate. */
const bookInGate = at(380, 85, 0.34, gate(ECampType.TAOISM)) + at(336, 41, 0.88, emboss('book', materials.gold));

/** The host's school gives most of them their colours. */
export const art = pictures('ui/guiGuFreely', {
  road: () => place(desertRoad),
  trail,
  gate: (camp: ECampType) => document(GATE, GATE, at(GATE / 2, GATE / 2, 1, gate(camp))),
  banner: (camp: ECampType) => banner({ ...BANNER, mood: moodOf(camp), seed: 13 }, ''),
  plate: (camp: ECampType) => banner({ ...OFFER_PICTURE, mood: moodOf(camp), seed: 4 }, ''),
  offer: () => banner({ ...OFFER_PICTURE, mood: 'spring', seed: 4 }, '', bookInGate),
  shutBox: () => box('chest'),
  openBox: () => box('openChest'),
  glow: () => beams(materials.gold),
});
