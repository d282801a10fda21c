import { all, at, cord, flat, form, line, type Part, patch } from '#art/ink/marks';
import { tenth } from '#art/shapes';
import { gold, type Shades, shades } from '#art/theme';
import { cloudlet } from './parts';

const pages = shades(0xfbfae2, 0xdfe8c8, 0x9cb8a0);
const green = shades(0xc4f0b8, 0x5cb084, 0x2f7460);
const moss = shades(0xd4ec9c, 0x8cb45c, 0x4c7c48);
const teal = shades(0xa8e4d4, 0x3f9c90, 0x266870);
const blade = shades(0xffffff, 0xd4dce4, 0xa8b8c8);
const grip = shades(0xf06a50, 0xb5433e, 0x7a1c2c);
const tassel = shades(0xff8468, 0xd4564a, 0xa8282c);
const wall = shades(0xfffaf0, 0xf4e9d6, 0xe8d8bc);
const roof = shades(0xff9c78, 0xc8483a, 0x6c2030);
const needles = shades(0x8fcc9c, 0x3a7a60, 0x1c4038);

/** It lies on its back cover's edge, with the upper left corner at (0, 0). */
const book = (cover: Shades, wide: number, high: number): Part => {
  const [x, y] = [(share: number) => tenth(wide * share), (share: number) => tenth(high * share)];
  return all(
    form(
      pages,
      `M10 4H${wide - 10}L${wide - 15} ${y(0.3)}L${wide - 8} ${y(0.5)}L${wide - 16} ${y(0.74)}L${wide - 10} ${high - 4}H10z`,
      {
        shade: `M${x(0.6)} 0L${x(0.66)} ${y(0.5)}L${x(0.62)} ${high}H${wide}V0z`,
        ink: 2,
      },
    ),
    line(
      '#8c8470',
      `M22 ${y(0.38)}H${x(0.5)}L${x(0.54)} ${y(0.42)}H${wide - 18}M22 ${y(0.62)}H${x(0.3)}L${x(0.34)} ${y(0.58)}H${wide - 16}`,
      1.5,
    ),
    form(
      cover,
      `M10 0H${x(0.4)}L${x(0.46)} 2H${wide - 5}L${wide} 6L${wide - 6} 12H${x(0.5)}L${x(0.44)} 10H20L15 ${y(0.3)}L16 ${y(0.6)}L15 ${high - 10}H${x(0.36)}L${x(0.42)} ${high - 12}H${wide - 8}L${wide - 1} ${high - 5}L${wide - 7} ${high}H8L0 ${y(0.78)}L3 ${y(0.5)}L-1 ${y(0.24)}z`,
      {
        shade: `M${x(0.6)}-2H${wide + 4}V${high + 2}H${x(0.62)}z`,
        on: patch('#fffde8', `M10 0L-2 ${y(0.24)}L3 ${y(0.5)}L7 ${y(0.46)}L5 ${y(0.26)}L14 4H${x(0.4)}V0z`, 0.7),
        ink: 2.6,
      },
    ),
  );
};

/** The hidden blade marks a page. */
const sword: Part = all(
  form(blade, 'M140 130H212V143H140z', { shade: 0, ink: 2.2 }),
  line('#7c8ca4', 'M150 136H204', 1.6),
  form(gold, 'M204 117C212 114 219 119 219 125V148C219 154 212 158 204 155C209 147 209 125 204 117z', { shade: 0 }),
  form(grip, 'M218 129H252V144H218z', { shade: 0, folds: 'M226 129L231 144M235 129L240 144M244 129L249 144' }),
  form(gold, 'M250 125C262 125 270 131 270 137C270 143 262 149 250 149z', { shade: 0 }),
  line('#2a1f26', 'M264 146C266 154 260 158 262 164', 4.6),
  line('#ff8468', 'M264 146C266 154 260 158 262 164', 2.4),
  form(tassel, 'M255 164H269L273 190L265 186L260 190L253 186z', { shade: 0 }),
);

const hut: Part = all(
  form(wall, 'M96 38H144V60H96z', { shade: 0, on: patch('#5a4a6a', 'M126 36H148V62H122z', 0.3) }),
  form(flat(0xffd878), 'M110 43H130V60H110z', { shade: 0, ink: 2 }),
  form(roof, 'M82 41C95 36 102 28 106 17H134C138 28 145 36 158 41L153 46H87z', {
    shade: 0,
    folds: 'M112 21L106 40M120 21V40M128 21L134 40',
    ink: 2.6,
  }),
);

const ladder: Part = all(
  cord('#eeb070', 'M84 186L90 104M104 186L108 104', 3.2),
  cord('#eeb070', 'M85 174H104M86 160H105M87 146H106M88 132H107M89 118H107', 2.4),
);

const oldPine: Part = all(
  cord('#9c6a44', 'M62 60C56 50 50 44 32 42', 4.4),
  form(needles, 'M8 44C10 32 26 28 37 34C46 32 50 40 44 44H16C11 45 8 46 8 44z', { shade: 0 }),
  form(needles, 'M38 30C40 17 58 15 66 23C75 21 80 29 74 33H46C40 34 38 33 38 30z', { shade: 0 }),
);

/** A cliff of books. */
export const bookCliff: Part = at(
  7,
  9,
  { scale: 0.96 },
  at(20, 186, {}, book(green, 228, 50)),
  form(
    moss,
    'M188 189C188 182 194 181 198 182H238C246 182 248 187 246 190C244.1 198 230.5 198 226.7 189C224.7 201 211.2 201 207.3 189C205.4 198 191.9 198 188 189z',
    { shade: 0, ink: 2.2 },
  ),
  at(30, 143, { turn: -1 }, book(teal, 184, 44)),
  sword,
  at(22, 98, { turn: 1 }, book(green, 164, 42)),
  at(38, 60, { turn: -1 }, book(teal, 126, 40)),
  form(
    moss,
    'M24 104C24 97 30 96 34 97H36C44 97 46 102 44 105C42 113 28 113 24 104zM34 62C34 55 40 54 44 55H158C166 55 168 60 166 63C163.8 71 148.4 71 144 62C141.8 74 126.4 74 122 62C119.8 71 104.4 71 100 62C97.8 74 82.4 74 78 62C75.8 71 60.4 71 56 62C53.8 74 38.4 74 34 62z',
    { shade: 0, ink: 2.2 },
  ),
  hut,
  oldPine,
  ladder,
  at(34, 227, { scale: 0.55 }, cloudlet),
  at(228, 226, { scale: 0.6, isMirrored: true }, cloudlet),
);
