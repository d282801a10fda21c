import { pictures } from '#art/lazy';
import { backdrop } from '#art/scenes/backdrop';
import { banner } from '#art/scenes/banner';
import { at, onBothSides, oval, plaque, turned, wash } from '#art/shapes';
import { document } from '#art/svg';
import { color } from '#art/theme';
import { block, chain, flame, glow, line, peak, solid, terrace, thing, tint } from '#ui/main/art/doors/parts';

export const GATE = { width: 516, height: 240 };
export const TABLET = 92;

const ICE = 0x8fd8ff;
const FROST = 0x182634;

/** The snowy mountain with the boss's cave, on (0, 0). Chains run from its mouth to two posts. */
function cave(): string {
  const post = chain('M-104-150Q-150-60-206-84') + block(-206, 10, 22, 98, tint.darkStone) + flame(-206, -88, 1.3, ICE);
  const icicles = [-70, -42, -14, 16, 44, 70].map(x => {
    const top = -232 + (x * x) / 150;
    return wash(`M${x - 9} ${top}l9 ${34 + (Math.abs(x) % 20)}l9 ${-34 - (Math.abs(x) % 20)}z`, 0xdff3ff, 0.9);
  });
  return (
    peak(-190, 150, 230, 0x67799a, color.white) +
    peak(200, 150, 260, 0x67799a, color.white) +
    peak(0, 270, 420, 0x4d5c7e, color.white) +
    solid('M-124 0V-110C-124-274 124-274 124-110V0z', 0x111826) +
    glow(0, -100, 140, ICE) +
    icicles.join('') +
    terrace(24, 236, 18, 0xcfdcea) +
    onBothSides(post)
  );
}

/** In shades of white, for a boss's colour to tint. An opened one has rays. */
function tablet(isOpened: boolean): string {
  const middle = TABLET / 2;
  const ray = (index: number) => turned(middle, middle, 30 * index, wash('M-9-32L0-46L9-32z', color.white));
  const rays = isOpened ? Array.from({ length: 12 }, (_, index) => ray(index)).join('') : '';
  const frame = plaque(10, 10, TABLET - 20, TABLET - 20, 8);
  return rays + solid(frame, isOpened ? color.white : 0x9a9a9a) + line(oval(middle, middle, 30), 0x707070, 2);
}

export const art = pictures('ui/kunLun', {
  mountain: () => backdrop({ mood: 'snow', horizon: 500, seed: 7, shade: FROST }, at(360, 420, 1, cave())),
  /** The cave while its boss sleeps. */
  gate: () => {
    const sleeper = thing('eyes', 'gold', 0, -130, 130) + thing('talisman', 'gold', 0, -50, 70);
    return banner({ ...GATE, mood: 'snow', seed: 7 }, '', at(GATE.width / 2, 212, 0.7, cave() + sleeper));
  },
  tablet: (frame: 'closed' | 'opened') => document(TABLET, TABLET, tablet(frame === 'opened')),
});
