import { all, at as drawnAt } from '#art/ink/marks';
import { pictures } from '#art/lazy';
import { covered, kittensMirror, mirrorHall } from '#art/places/mirrorHall';
import { glimpse, place } from '#art/places/Place';
import { banner } from '#art/scenes/banner';
import { block, chain, flame, glow, line, solid, terrace, tint, whirl } from '#art/scenes/parts';
import { at, each, onBothSides, oval, rounded, turned, wash } from '#art/shapes';
import { document } from '#art/svg';
import { color } from '#art/theme';

export const ALCOVE = { width: 516, height: 270 };
export const PODIUM = { width: 584, height: 330 };
/** Where the five best guilds stand, from a point below the podium's foot. */
export const podiumPlaces = [
  { x: 0, y: 310 },
  { x: -130, y: 230 },
  { x: 150, y: 230 },
  { x: -210, y: 135 },
  { x: 230, y: 135 },
];
/** That point, from the podium's middle. */
export const PODIUM_ORIGIN = { x: -8, y: -180 };
export const PODIUM_ITEM = { width: 114, height: 92 };

const GHOST_FIRE = 0xb583f0;

/** The bronze mirror that the demons step out of. It stands on (0, 0), with a brazier at each side. */
function mirror(): string {
  const middle = -140;
  const stud = (angle: number) => turned(0, middle, angle, solid(oval(0, -128, 4.5), tint.red));
  const studs = each(16, index => stud(22.5 * index));
  const brazier =
    chain('M-126-170Q-170-90-196-74') + block(-196, 6, 20, 76, tint.darkStone) + flame(-196, -70, 1.5, GHOST_FIRE);
  return (
    glow(0, middle, 230, GHOST_FIRE) +
    terrace(26, 230, 20, 0x4b4666) +
    solid(oval(0, middle, 138), tint.gold) +
    studs +
    whirl(0, middle, 118, tint.plum) +
    line(oval(0, middle, 118), color.goldDeep, 4) +
    onBothSides(brazier)
  );
}

/** A pillar for each place, the nearer ones drawn last. */
function podium(): string {
  const pillars = podiumPlaces.map(({ x, y }, index) => {
    const left = PODIUM.width / 2 + PODIUM_ORIGIN.x + x;
    const top = PODIUM.height / 2 - PODIUM_ORIGIN.y - y + PODIUM_ITEM.height / 2;
    const height = PODIUM.height - top;
    const charm =
      wash(rounded(-11, 78, 22, 64, 2), color.goldLight) + line('M0 86v46M-6 98H6M-6 112l12 9', tint.red, 2);
    const shaft = block(0, height, 96, height, 0x5a5378) + (height > 100 ? charm : '');
    return at(left, top, 1, shaft + terrace(10, 58, 12, index === 0 ? tint.gold : tint.stone));
  });
  return glow(PODIUM.width / 2, 150, 150, GHOST_FIRE) + pillars.join('');
}

export const art = pictures('ui/exorcism', {
  hall: () => place(mirrorHall),
  kittensMirror: () =>
    glimpse(drawnAt(0, 0, { scale: 0.84 }, kittensMirror), { left: -94, top: -172, width: 188, height: 204 }),
  /** The kittens' mirror among covered ones, which nobody wants to look into. */
  mirrorRow: () =>
    glimpse(
      all(
        covered(-232, -18, 0.46),
        covered(232, -18, 0.46),
        covered(-142, -6, 0.56),
        covered(142, -6, 0.56),
        kittensMirror,
      ),
      { left: -284, top: -202, width: 568, height: 228 },
    ),
  alcove: () => banner({ ...ALCOVE, mood: 'spirit', seed: 23 }, '', at(ALCOVE.width / 2, 240, 0.82, mirror())),
  podium: () => document(PODIUM.width, PODIUM.height, podium()),
});
