import { pictures } from '#art/lazy';
import { sweepersWork, torchRing, torchStairs } from '#art/places/cloudRing';
import { glimpse, place } from '#art/places/Place';
import { glow, line, solid, thing } from '#art/scenes/parts';
import { oval } from '#art/shapes';
import { document } from '#art/svg';
import { blankBanner, closedStall, lots } from './things';

const string = (way: string): string => line(way, 0x3c1a2a, 9) + line(way, 0xf0c070, 4);

/** The bracket's lines: from above to the right, from below to the right, and straight. */
const lines = [
  () => document(143, 80, string('M6 4V74H122')),
  () => document(143, 103, string('M6 74V10H122')),
  () => document(16, 100, string('M8 0V100')),
];

/** What waits for the champion, the best four and the best eight. */
const PRIZES = [
  thing('trophy', 'gold', 48, 50, 72),
  thing('medal', 'silver', 48, 50, 72),
  thing('medal', 'wood', 48, 50, 72),
];

export const art = pictures('ui/eternalPinnacle', {
  ring: () => place(torchRing),
  /** Behind the bracket and the podiums. */
  stairs: () => place(torchStairs),
  line: (resIdx: number) => lines[resIdx](),
  banner: (team: number) => glimpse(blankBanner(team), { left: -48, top: -46, width: 96, height: 92 }),
  cup: () => document(160, 176, glow(80, 74, 74, 0xffd98a) + thing('trophy', 'gold', 80, 74, 112)),
  report: () => document(44, 44, solid(oval(22, 22, 17), 0x7c2434) + thing('crossedSwords', 'gold', 22, 22, 24)),
  prize: (tier: number) => document(96, 96, glow(48, 48, 46, 0xffd98a) + PRIZES[tier]),
  stall: () => glimpse(closedStall, { left: -172, top: -242, width: 344, height: 304 }),
  lots: () => glimpse(lots, { left: -96, top: -186, width: 192, height: 224 }),
  sweeper: () => glimpse(sweepersWork, { left: -110, top: -156, width: 262, height: 196 }),
});
