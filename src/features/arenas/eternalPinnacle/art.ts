import { pictures } from '#art/lazy';
import { backdrop, eaves } from '#art/scenes/backdrop';
import { at, oval, wash } from '#art/shapes';
import { document } from '#art/svg';
import { color } from '#art/theme';
import { glow, line, peak, solid, thing, tint, wisp } from '#ui/main/art/doors/parts';

const summit =
  peak(-150, 130, 170, 0x51657c) +
  peak(160, 120, 150, 0x51657c) +
  glow(0, -330, 110, 0xbfe3ff) +
  peak(0, 200, 320, 0x6d829b, tint.marble) +
  wisp(-120, -30, 1.6) +
  wisp(130, -70, 1.2);

const dimmed = wash('M0 0H720V1280H0z', color.nightDeep, 0.55);

/** The bracket's lines: from above to the right, from below to the right, and straight. */
const lines = [
  () => document(143, 80, line('M6 4V74H122', tint.gold, 4)),
  () => document(143, 103, line('M6 74V10H122', tint.gold, 4)),
  () => document(16, 100, line('M8 0V100', tint.gold, 4)),
];

export const art = pictures('ui/eternalPinnacle', {
  summit: () =>
    backdrop(
      { mood: 'night', horizon: 880, seed: 17, shade: color.nightDeep },
      at(360, 880, 1.7, summit) + dimmed + eaves(color.nightDeep),
    ),
  line: (resIdx: number) => lines[resIdx](),
  emptySeat: () => document(84, 84, solid(oval(42, 42, 39), tint.gold) + solid(oval(42, 42, 35), color.night)),
  report: () => document(44, 44, solid(oval(22, 22, 20), tint.indigo) + thing('scroll', 'gold', 22, 22, 28)),
});
