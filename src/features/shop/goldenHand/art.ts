import { materials } from '#art/emboss';
import { pictures } from '#art/lazy';
import { darker, glow, lighter, line, solid, thing, tint, wisp } from '#art/scenes/parts';
import { at, oval, rounded, turned, wash } from '#art/shapes';
import { document, linear, path } from '#art/svg';
import { color } from '#art/theme';

const WIDTH = 480;
const HEIGHT = 250;
const { gold } = materials;

/** Reaches out of a sleeve on the left; the tip of its finger is at (0, 0). */
function hand(): string {
  const outline =
    'M-150-24C-132-38-108-40-88-30L-10-9C2-6 1 9-11 8L-66-1C-52 4-54 19-67 18C-57 25-62 37-74 34' +
    'C-68 42-76 51-88 47C-112 44-134 38-150 24z';
  const thumb = 'M-128-2C-110 2-94 4-80 10C-70 15-76 26-86 23L-116 19';
  return (
    `<defs>${linear('hand', [gold.light, gold.base, darker(gold.base, 0.2)])}</defs>` +
    path(outline, `fill="url(#hand)" stroke="#5a3510" stroke-width="2" stroke-linejoin="round"`) +
    line(`M-67 18l-16-5M-74 34l-18-7M-50-15l-2 9${thumb}`, gold.deep, 2) +
    solid('M-146-36C-190-50-240-60-330-60V150C-250 150-178 110-146 36z', tint.red) +
    line('M-176 4C-210 30-240 60-280 76M-184-22C-220-18-250-6-290 6', darker(tint.red), 2.4) +
    solid('M-140-36Q-130 0-140 38L-154 54Q-146 0-156-40z', tint.paper)
  );
}

/** Half of it is gold already. */
const stone = (): string =>
  solid('M-74 0L-66-44-34-76 6-84 48-62 70-26 74 0z', tint.darkStone) +
  wash('M6-84L48-62 70-26 74 0H30L34-40z', color.nightDeep, 0.25) +
  solid('M-74 0L-66-44-34-76 6-84 16-58-2-44 10-22-8 0z', gold.base) +
  wash('M-66-44L-34-76 6-84-22-56-44-28z', gold.light, 0.8) +
  line('M-22-56L-18-24-34 0M-44-28L-18-24', gold.deep, 1.4);

const coins = [
  [-112, -10, 36],
  [-84, 2, 32],
  [92, -8, 38],
  [118, 4, 30],
  [62, -122, 28],
  [108, -88, 24],
  [24, -150, 20],
] as const;

function touch(): string {
  const heap = coins.map(([x, y, size]) => thing('coin', 'gold', x, y, size)).join('');
  const ground = wash(oval(0, 4, 150, 18), color.nightDeep, 0.5);
  return (
    `<clipPath id="frame">${path(rounded(0, 0, WIDTH, HEIGHT, 14), '')}</clipPath><g clip-path="url(#frame)">` +
    wash(rounded(0, 0, WIDTH, HEIGHT, 14), color.night) +
    glow(290, 130, 210, gold.base) +
    at(310, 206, 1, ground + stone() + heap + thing('ingot', 'gold', 30, 0, 58)) +
    turned(272, 124, 22, hand()) +
    glow(274, 126, 34, lighter(gold.light)) +
    wisp(70, 214, 1.5) +
    wisp(430, 40, 1) +
    '</g>' +
    line(rounded(1.5, 1.5, WIDTH - 3, HEIGHT - 3, 13), tint.gold, 3)
  );
}

export const art = pictures('ui/dianjinshou', { touch: () => document(WIDTH, HEIGHT, touch()) });
