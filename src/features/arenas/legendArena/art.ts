import type { Material } from '#art/emboss';
import type { GlyphName } from '#art/glyphs';
import { pictures } from '#art/lazy';
import { catsSeat, lanternLake, moonLake, nightLake } from '#art/places/lanternLake';
import { glimpse, place } from '#art/places/Place';
import { framed } from '#art/scenes/banner';
import { solid, terrace, thing, tint } from '#art/scenes/parts';
import { at, wash } from '#art/shapes';
import { document, mix } from '#art/svg';
import { openSeat, postOf, seatOf, viewFrom } from './seats';

const DUSK = 0x231d3d;

interface Look {
  readonly cloth: number;
  readonly sign: GlyphName;
  readonly metal: Material;
}

const looks: readonly Look[] = [
  { cloth: 0x7d6446, sign: 'eyes', metal: 'wood' },
  { cloth: 0x5d7487, sign: 'wine', metal: 'silver' },
  { cloth: 0x2f7a66, sign: 'meditation', metal: 'gold' },
  { cloth: 0x35569a, sign: 'fan', metal: 'azure' },
  { cloth: 0x6d3f94, sign: 'lantern', metal: 'gold' },
  { cloth: 0xa82f22, sign: 'throne', metal: 'gold' },
];

const lookOf = (grade: number): Look => looks[grade - 1] ?? looks[0];

const badge = ({ cloth, sign, metal }: Look): string =>
  solid('M45 2L82 22V68L45 88L8 68V22z', tint.gold) +
  solid('M45 8L77 25V65L45 82L13 65V25z', cloth) +
  wash('M45 8L77 25V65L45 82z', DUSK, 0.18) +
  thing(sign, metal, 45, 45, 48);

export const CARD = { width: 584, height: 200 };

export const art = pictures('ui/legendArena', {
  lake: () => place(lanternLake),
  /** Where one's own seat is the only one. */
  openLake: () => place(nightLake),
  catsSeat: () => glimpse(catsSeat, { left: -135, top: -220, width: 270, height: 290 }),
  /** Behind the podium. */
  moon: () => place(moonLake),
  card: (grade: number) => {
    const [view, post] = [viewFrom(grade), postOf(grade)].map(part => glimpse(part, { left: 0, top: 0, ...CARD }).svg);
    return framed(CARD.width, CARD.height, mix(0x0e1634, lookOf(grade).cloth, 0.45), view, post);
  },
  badge: (grade: number) => document(90, 90, badge(lookOf(grade))),
  seat: (grade: number) => glimpse(seatOf(grade), { left: -90, top: -154, width: 180, height: 180 }),
  /** The seat on its post, which goes on behind whatever lies below the picture. */
  seatInLake: (grade: number) => glimpse(postOf(grade), { left: 346, top: 0, width: 264, height: 214 }),
  podium: (rank: number) =>
    document(170, 80, at(85, 58, 1, terrace(0, 80, 14, tint.darkStone) + terrace(-14, 64, 18, lookOf(7 - rank).cloth))),
  poster: () => framed(490, 280, 0x0e1634, '', glimpse(openSeat, { left: 0, top: 0, width: 490, height: 280 }).svg),
});
