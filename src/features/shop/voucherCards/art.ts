import { materials } from '#art/emboss';
import { pictures } from '#art/lazy';
import { place } from '#art/places/Place';
import { toadVault } from '#art/places/toadVault';
import { darker, glow, line, solid, terrace, thing, tint, wisp } from '#art/scenes/parts';
import { at, onBothSides, oval, rounded, turned, wash } from '#art/shapes';
import { document } from '#art/svg';
import type { Shades } from '#art/theme';

const copper: Shades = { light: 0xf3c9a0, base: 0xb8733f, deep: 0x6e3d1c };
const metals = [copper, materials.silver, materials.gold];

const voucher = (): string =>
  solid(rounded(-22, -128, 44, 92, 6), materials.jade.base) +
  line(rounded(-16, -122, 32, 80, 4), materials.jade.light, 1.6) +
  thing('coin', 'violet', 0, -102, 24);

/** The finer its metal, the more vouchers stick out of it. */
function casket(grade: number): string {
  const { light, base, deep } = metals[grade];
  const count = 3 + 2 * grade;
  const fan = Array.from({ length: count }, (_, i) => turned(0, -14, 15 * (i - (count - 1) / 2), voucher()));
  const corner = solid('M-92-74h26v8h-18v18h-8z', light) + solid('M-92 0h26v-8h-18v-18h-8z', light);
  return (
    glow(0, -76, 130, base) +
    terrace(22, 136, 18, tint.marble) +
    solid('M-84-74L-72-128H72L84-74z', deep) +
    wash('M-74-78L-65-120H65L74-78z', darker(tint.red)) +
    fan.join('') +
    solid(rounded(-92, -74, 184, 76, 4), base) +
    wash('M-92-20H92V2H-92z', deep, 0.35) +
    line(rounded(-76, -60, 152, 48, 6), deep, 2) +
    onBothSides(corner + line('M-62-30c0-16 22-16 22-4c0 8-12 8-11 0', light, 2.4) + wisp(-112, 34, 1.1)) +
    solid(oval(0, -48, 20), light) +
    thing('jadeDisc', 'jade', 0, -48, 30)
  );
}

export const art = pictures('ui/voucherCards', {
  vault: () => place(toadVault),
  casket: (grade: number) => document(480, 390, at(240, 312, 1.45, casket(grade))),
});
