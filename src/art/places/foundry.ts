import { fade, many, shine } from '../grounds/parts';
import { all, at, form, line, type Part, patch } from '../ink/marks';
import { fire } from '../ink/wear';
import { each } from '../shapes';
import { type Shades, shades } from '../theme';

const copper = shades(0xffd0a0, 0xc8704c, 0x6c2c34);
const brick = shades(0xc85c4c, 0x6c2430, 0x340f20);
const flame = shades(0xfff0a0, 0xff9c34, 0xd83c1c);
const coats: readonly Shades[] = [
  shades(0xffd8a0, 0xf09c4c, 0xa85830),
  shades(0xffffff, 0xf0e4e0, 0xb09098),
  shades(0x8c7c94, 0x4c4058, 0x281c30),
  shades(0xe8d4c4, 0xac8c84, 0x644c54),
];

/** There are five, and the pipe is exactly as long as that. It runs between the counters of a window and its title. */
const cat = (index: number): Part =>
  at(
    96 + index * 62,
    176,
    { isMirrored: index % 3 === 1, scale: 0.74 },
    line('#2a1f26', 'M24-6C40-4 42-16 34-22', 9),
    line(['#f09c4c', '#f0e4e0', '#4c4058', '#ac8c84'][index % 4], 'M24-6C40-4 42-16 34-22', 5),
    form(coats[index % 4], 'M-10 0C-14-24 0-36 12-34C26-32 32-16 29 0z', { shade: 0, ink: 2.4 }),
    form(coats[index % 4], '-8,2! -26,2 -32,-10 -32,-28! -22,-20 -12,-20 -2,-28! 2,-10!', { shade: 0, ink: 2.4 }),
    line(index % 4 === 2 ? '#f0e4e0' : '#2a1f26', 'M-26-10Q-22-6-19-10M-12-10Q-9-6-5-10', 2.4),
  );

const hearth = (x: number, high: number): Part =>
  all(
    fade(
      `hearth${x}`,
      [0xfff0a0, 0xff9434, 0xb8301c],
      `M${x - 62} 372V${372 - high}C${x - 60} ${320 - high} ${x + 60} ${320 - high} ${x + 62} ${372 - high}V372z`,
    ),
    line(
      '#2a1f26',
      `M${x - 66} 372V${372 - high}C${x - 64} ${314 - high} ${x + 64} ${314 - high} ${x + 66} ${372 - high}V372`,
      9,
    ),
    at(x - 18, 370, { scale: 0.62 }, fire(flame)),
    at(x + 24, 370, { scale: 0.48 }, fire(flame)),
  );

/** The third is not lit yet: it is too early even for cats. */
const shut: Part = all(
  patch('#2c0c1c', 'M100 372V300C102 256 232 256 234 300V372z', 0.6),
  line('#7c2c38', 'M100 372V300C102 256 232 256 234 300V372M167 268V372M150 322H156M178 322H184', 4, 0.7),
);

/** Slabs, worn by barrows; they are lost in the dark where a window's cards lie. */
const slabs: Part = all(
  line(
    '#2c0c1c',
    `M0 398H720M0 434H720M0 484H720M0 552H720${each(13, index => {
      const [x, foot] = [360 + (index - 6) * 66, 360 + (index - 6) * 118];
      return `M${x} 378L${foot} 552`;
    })}`,
    3,
    0.4,
  ),
  shine('embers392', 0xffa850, 392, 396, 130, 34, 0.7),
  shine('embers584', 0xffa850, 584, 396, 130, 34, 0.7),
  patch(
    '#ffd890',
    each(18, index => `M${300 + ((index * 97) % 380)} ${388 + ((index * 41) % 120)}h4v4h-4z`),
    0.8,
  ),
);

/** Everything that burns, and the floor in front of it. Lists begin below it. */
const hearths: Part = all(
  shut,
  hearth(392, 70),
  hearth(584, 64),
  shine('heat', 0xff7c2c, 340, 330, 420, 170, 0.4),
  fade('floor', [0xa04434, 0x6c2630, 0x401828, 0x260f1e, 0x1e0c1a], 'M0 372H720V1470H0z'),
  slabs,
  form(brick, 'M-10 364H730V378H-10z', { shade: 0, ink: 2 }),
);

/** A foundry with three hearths, in the small hours. */
export const foundry: Part = all(
  form(brick, 'M-10 0H730V390H-10z', { shade: 0, ink: 0 }),
  line(
    '#340f20',
    each(8, index => `M0 ${40 + index * 44}H720`) +
      each(32, index => `M${(index % 2) * 50 + Math.floor(index / 4) * 100} ${40 + (index % 4) * 88}v44`),
    3,
    0.5,
  ),
  at(0, -84, {}, hearths),
  at(
    0,
    -6,
    {},
    form(copper, 'M-10 174H390V190H-10z', { shade: 'M-10 184H390V190H-10z', ink: 2.6 }),
    line('#fff0d0', 'M0 178H384', 3, 0.7),
    form(copper, 'M34 170H46V194H34zM210 170H222V194H210zM384 166H400V198H384z', { shade: 0, ink: 2.4 }),
    many(5, cat),
  ),
);
