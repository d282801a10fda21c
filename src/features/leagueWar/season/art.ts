import { at as drawnAt } from '#art/ink/marks';
import { pictures } from '#art/lazy';
import { LATE_COMERS, lateComers, OWN_TENT, oneChair, ownTent } from '#art/places/oneChair';
import { glimpse, PLACE, place } from '#art/places/Place';
import { warCamp } from '#art/places/warCamp';
import { onPlaque } from '#art/scenes/banner';
import { darker, flame, glow, line, pennant, solid, tint } from '#art/scenes/parts';
import { at, oval, plaque, wash } from '#art/shapes';
import { document } from '#art/svg';
import { color } from '#art/theme';

export const POSTER = { width: 490, height: 300 };

/** It stands on (0, 0). */
function tent(cloth: number): string {
  return (
    wash(oval(0, 2, 74, 12), 0x000000, 0.22) +
    solid('M-62 0v-38h124V0z', tint.paper) +
    line('M-40 0v-38M40 0v-38', darker(tint.paper, 0.2), 2) +
    solid('M-19 0Q-14-30 0-38Q14-30 19 0z', 0x3a2a22) +
    solid('M-72-34Q-26-52 0-90Q26-52 72-34q-18 10-36 0q-18 10-36 0q-18 10-36 0q-18 10-36 0z', cloth) +
    line('M0-90L-36-34M0-90V-34M0-90L36-34', darker(cloth), 1.6) +
    solid(oval(0, -93, 5), tint.gold)
  );
}

function campfire(): string {
  const logs = line('M-34 6L34-8M-34-8L34 6', darker(tint.wood), 12);
  const hearth = solid(oval(0, 2, 50, 18), tint.darkStone) + logs + flame(0, 0, 2.2);
  return wash(oval(0, 0, 300, 290), 0x8a7a52, 0.3) + glow(0, 0, 260, tint.ember) + at(0, 30, 1, hearth);
}

export const art = pictures('ui/slg/season', {
  hall: () => place(oneChair),
  lateComers: () => glimpse(lateComers, LATE_COMERS),
  /** The hall with its hosts, as wide as a phone sees it. */
  poster: () => {
    const { width, height } = POSTER;
    const scale = width / PLACE.phoneWidth;
    const seen = { left: ((PLACE.width - PLACE.phoneWidth) / 2) * scale, top: 92 * scale, width, height };
    return onPlaque(width, height, glimpse(drawnAt(0, 0, { scale }, oneChair), seen).svg);
  },
  camp: () => place(warCamp),
  campfire: () => document(600, 600, at(300, 300, 1, campfire())),
  tent: (cloth: number) => document(150, 116, at(75, 100, 1, tent(cloth))),
  ownTent: (need: 'activity' | 'members', isEnough: boolean) => glimpse(ownTent(need, isEnough), OWN_TENT),
  /** What the season's champion is written on. */
  throne: () =>
    document(
      460,
      104,
      solid(plaque(2, 4, 456, 96, 12), darker(tint.wood, 0.3)) +
        wash(plaque(10, 12, 440, 80, 8), darker(tint.wood, 0.55)) +
        line(plaque(10, 12, 440, 80, 8), tint.gold, 2.4) +
        line('M22 38H60M400 38H438M22 68H60M400 68H438', tint.gold, 2),
    ),
  flag: () =>
    document(70, 100, wash(oval(16, 94, 16, 5), 0x000000, 0.25) + at(16, 94, 1.3, pennant(0, 0, 66, color.goldLight))),
});
