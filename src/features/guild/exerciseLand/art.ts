import { pictures } from '#art/lazy';
import { backdrop } from '#art/scenes/backdrop';
import { banner } from '#art/scenes/banner';
import { at, onBothSides, oval, wash } from '#art/shapes';
import { document } from '#art/svg';
import { block, lantern, line, pennant, roof, solid, stairs, terrace, thing, tint } from '#ui/main/art/doors/parts';

export const RING = { width: 516, height: 250 };
export const DRUM = 76;

const EARTH = 0x33231a;
const SAND = 0xd8b98a;

/** A wooden man to spar with, on (0, 0). */
const dummy = () =>
  line('M-26-62H26M-20-44L20-36', tint.wood, 7) + block(0, 0, 20, 84, 0xa9784a) + solid(oval(0, -94, 13), 0xa9784a);

/** The ring on (0, 0), before a gate with arms and banners. */
function ring(): string {
  const side =
    pennant(-236, -6, 210, tint.red) +
    thing('halberd', 'silver', -150, -84, 110) +
    block(-104, -20, 18, 176, tint.red) +
    lantern(-132, -192);
  return (
    onBothSides(side) +
    roof(0, -196, 150, tint.teal, 40) +
    terrace(16, 250, 26, SAND) +
    wash(oval(0, -10, 150, 30), tint.red, 0.7) +
    line(oval(0, -10, 132, 25), tint.gold, 2) +
    onBothSides(at(-190, -8, 0.9, dummy())) +
    stairs(76, 42, 44)
  );
}

const greatDrum = () =>
  line('M-34-8L-20-70M34-8L20-70', tint.wood, 10) +
  solid(oval(0, -104, 56), tint.red) +
  solid(oval(0, -104, 44), tint.paper) +
  thing('yinYang', 'cinnabar', 0, -104, 50);

/** Seen from above, for a tier's number. */
function drumHead(): string {
  const middle = DRUM / 2;
  const studs = line(oval(middle, middle, 32), tint.gold, 3, 'stroke-dasharray="0.1 10"');
  return solid(oval(middle, middle, 36), tint.red) + studs + solid(oval(middle, middle, 28), tint.paper);
}

export const art = pictures('ui/exerciseLand', {
  yard: () =>
    backdrop({ mood: 'autumn', horizon: 440, seed: 12, shade: EARTH }, at(360, 356, 0.92, ring() + greatDrum())),
  ring: () => banner({ ...RING, mood: 'autumn', seed: 12 }, at(RING.width / 2, 218, 0.84, ring())),
  drum: () => document(DRUM, DRUM, drumHead()),
});
