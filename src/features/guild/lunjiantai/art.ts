import { pictures } from '#art/lazy';
import { backdrop } from '#art/scenes/backdrop';
import { banner } from '#art/scenes/banner';
import { at, onBothSides, oval, turned } from '#art/shapes';
import { document } from '#art/svg';
import { color } from '#art/theme';
import { chain, glow, line, pennant, sword, terrace, tint, wisp } from '#ui/main/art/doors/parts';
import { sideColor } from '../duel/art';

export const POSTER = { width: 516, height: 380 };

const STORM = 0x1a2738;
const SWORD_LIGHT = 0xbfe6ff;

/** A giant sword in a round terrace, chained to the peaks, with each side's pennant. Its middle is (0, 0). */
function platform(): string {
  const planted = turned(-150, -20, -12, sword(110)) + turned(-262, 14, -20, sword(84));
  return (
    glow(0, -240, 260, SWORD_LIGHT) +
    onBothSides(chain('M-30-330Q-170-190-380-230') + chain('M-20-250Q-190-90-380-110')) +
    terrace(110, 400, 40, tint.darkStone) +
    terrace(62, 335, 26, 0xaab4c2) +
    line(oval(0, 36, 290, 62), color.goldLight, 2, 'stroke-dasharray="22 9"') +
    at(0, -10, 3.4, sword(98)) +
    onBothSides(planted) +
    pennant(-305, 30, 190, sideColor.left) +
    at(305, 0, 1, `<g transform="scale(-1 1)">${pennant(0, 30, 190, sideColor.right)}</g>`) +
    wisp(-300, 130, 2.4) +
    wisp(290, 140, 2)
  );
}

function pedestal(place: number) {
  const dye = [tint.gold, tint.steel, 0xc98d5c][place];
  return document(180, 70, at(90, 0, 1, terrace(48, 84, 22, tint.darkStone) + terrace(28, 72, 8, dye)));
}

export const art = pictures('ui/lunjiantai', {
  summit: () => backdrop({ mood: 'snow', horizon: 800, seed: 41, shade: STORM }, at(360, 640, 1, platform())),
  valley: () => backdrop({ mood: 'snow', horizon: 380, seed: 43, shade: STORM }, ''),
  poster: () => banner({ ...POSTER, mood: 'snow', seed: 41 }, at(POSTER.width / 2, 290, 0.72, platform())),
  pedestal,
});
