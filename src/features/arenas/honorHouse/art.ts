import { pictures } from '#art/lazy';
import { backdrop } from '#art/scenes/backdrop';
import { at, onBothSides } from '#art/shapes';
import { document } from '#art/svg';
import { color } from '#art/theme';
import { block, darker, glow, lantern, roof, stairs, terrace, thing, tint } from '#ui/main/art/doors/parts';

/** Two roofs on red pillars; it stands on (0, 0). */
export const honorHall =
  glow(0, -170, 170, 0xffd98a) +
  block(0, 0, 340, 26, tint.marble) +
  block(0, -26, 270, 120, darker(tint.red, 0.55)) +
  onBothSides(block(-132, -26, 16, 120, tint.red) + block(-56, -26, 16, 120, tint.red) + lantern(-94, -140)) +
  block(0, -176, 170, 50, darker(tint.red, 0.2)) +
  roof(0, -144, 186, 0xc8923a, 44) +
  roof(0, -224, 130, 0xc8923a, 52) +
  thing('trophy', 'gold', 0, -84, 78) +
  stairs(8, -26, 52);

const METALS = [tint.gold, tint.steel, 0xc58a5a];

export const art = pictures('ui/honorHouse', {
  hall: () =>
    backdrop({ mood: 'autumn', horizon: 560, seed: 13, shade: color.nightDeep }, at(360, 560, 1.55, honorHall)),
  yard: () => backdrop({ mood: 'autumn', horizon: 560, seed: 13, shade: color.nightDeep }, ''),
  podium: (place: number) =>
    document(190, 90, at(95, 66, 1, terrace(0, 90, 18, tint.marble) + terrace(-18, 72, 22, METALS[place - 1]))),
});
