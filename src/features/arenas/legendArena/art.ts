import type { Material } from '#art/emboss';
import type { GlyphName } from '#art/glyphs';
import { pictures } from '#art/lazy';
import { lanternLake } from '#art/places/lanternLake';
import { glimpse, place } from '#art/places/Place';
import { banner, framed } from '#art/scenes/banner';
import type { MoodName } from '#art/scenes/moods';
import { at, onBothSides, oval, wash } from '#art/shapes';
import { document } from '#art/svg';
import {
  block,
  darker,
  flame,
  glow,
  lantern,
  lighter,
  line,
  peak,
  solid,
  terrace,
  thing,
  tint,
  wisp,
} from '#ui/main/art/doors/parts';

// Each grade is a seat. All stand on (0, 0).

const STRAW = 0xd9b86a;
const DUSK = 0x231d3d;

const cushion = (y: number, cloth: number) =>
  terrace(y, 40, 14, cloth) + line(oval(0, y - 14, 18, 4), darker(cloth), 1);

const stumpAtFence =
  line('M-66-62H66M-66-36H66', darker(tint.wood, 0.1), 6) +
  [-54, -18, 18, 54].map(x => block(x, -8, 9, 72, lighter(tint.wood, 0.15))).join('') +
  terrace(4, 28, 30, lighter(tint.wood, 0.35));

const bench =
  onBothSides(solid('M-44-40h11L-42 2h-11z', tint.wood)) +
  line('M-42-18H42', tint.wood, 5) +
  block(0, -38, 136, 13, lighter(tint.wood, 0.25)) +
  thing('wine', 'jade', 30, -70, 42);

const mat = terrace(2, 66, 10, tint.stone) + cushion(-8, STRAW) + thing('incense', 'gold', 0, -66, 58);

const screen =
  [-52, 0, 52].map(x => block(x, -14, 52, 104, tint.red) + block(x, -20, 42, 92, tint.paper)).join('') +
  at(0, -30, 1, peak(-48, 20, 44, tint.teal) + peak(0, 20, 66, tint.indigo) + peak(52, 18, 38, tint.teal)) +
  cushion(4, tint.indigo);

const underLamp =
  glow(6, -70, 76, tint.ember) +
  terrace(2, 66, 10, tint.darkStone) +
  line('M54-10V-112Q54-128 34-128H4', darker(tint.wood), 6) +
  at(4, -128, 1.9, lantern(0, 0)) +
  cushion(-8, tint.red);

const emptyChair =
  glow(0, -72, 84, 0xffe2a0) +
  terrace(2, 70, 10, tint.marble) +
  onBothSides(flame(-58, -12, 0.7, 0xc9a2ff)) +
  thing('throne', 'gold', 0, -66, 116);

interface Look {
  readonly seat: string;
  readonly mood: MoodName;
  readonly cloth: number;
  readonly sign: GlyphName;
  readonly metal: Material;
}

const looks: readonly Look[] = [
  { seat: stumpAtFence, mood: 'spring', cloth: 0x7d6446, sign: 'eyes', metal: 'wood' },
  { seat: bench, mood: 'snow', cloth: 0x5d7487, sign: 'wine', metal: 'silver' },
  { seat: mat, mood: 'autumn', cloth: 0x2f7a66, sign: 'meditation', metal: 'gold' },
  { seat: screen, mood: 'spirit', cloth: 0x35569a, sign: 'fan', metal: 'azure' },
  { seat: underLamp, mood: 'night', cloth: 0x6d3f94, sign: 'lantern', metal: 'gold' },
  { seat: emptyChair, mood: 'fire', cloth: 0xa82f22, sign: 'throne', metal: 'gold' },
];

const lookOf = (grade: number): Look => looks[grade - 1] ?? looks[0];

const badge = ({ cloth, sign, metal }: Look): string =>
  solid('M45 2L82 22V68L45 88L8 68V22z', tint.gold) +
  solid('M45 8L77 25V65L45 82L13 65V25z', cloth) +
  wash('M45 8L77 25V65L45 82z', DUSK, 0.18) +
  thing(sign, metal, 45, 45, 48);

export const CARD = { width: 584, height: 200 };

const clouds = wisp(-42, 12, 0.9) + wisp(36, 14, 0.95);

export const art = pictures('ui/legendArena', {
  lake: () => place(lanternLake),
  card: (grade: number) =>
    banner({ ...CARD, mood: lookOf(grade).mood, seed: grade }, at(478, 146, 0.95, lookOf(grade).seat)),
  badge: (grade: number) => document(90, 90, badge(lookOf(grade))),
  seat: (grade: number) => document(180, 180, at(90, 154, 1, lookOf(grade).seat + clouds)),
  podium: (rank: number) =>
    document(170, 80, at(85, 58, 1, terrace(0, 80, 14, tint.darkStone) + terrace(-14, 64, 18, lookOf(7 - rank).cloth))),
  poster: () => framed(490, 280, 0x0e1634, glimpse(lanternLake, { left: 200, top: 128, width: 490, height: 280 }).svg),
});
