/*
 * Paints one shrine scene in either of two colourings. The hour passed in selects a set of
 * colours, and the same shapes are laid down with it from back to front; the coils and the
 * offering come last and keep their own colours. The two curtains and the two coils mirror each
 * other about x = 360: the coils stand at 196 and 524, which add up to the width of 720.
 */
import { fade, shine } from '../grounds/parts';
import { all, at, form, line, type Part, patch } from '../ink/marks';
import { each, oval } from '../shapes';
import { gold, type Shades, shades } from '../theme';

/**
 * The satisfies check holds each entry of lights to this shape but keeps its literal key, so a new
 * entry is at once a valid hour for shrine.
 */
interface Light {
  readonly wall: readonly number[];
  readonly gate: readonly number[];
  readonly floor: readonly number[];
  readonly silk: Shades;
  readonly glow: number;
}

/** Protection is asked for by night, a blessing in the evening. */
const lights = {
  night: {
    wall: [0x0c2426, 0x174440, 0x246054],
    gate: [0x3c9c8c, 0x7cd0b4],
    floor: [0x3c8070, 0x1f4c4c, 0x143438, 0x0e262c, 0x0c2026],
    silk: shades(0x8cd4b8, 0x2c7c6c, 0x123c40),
    glow: 0xb8ffe0,
  },
  evening: {
    wall: [0x2c1434, 0x5c2c54, 0x8c4860],
    gate: [0xe88c64, 0xffd090],
    floor: [0xb86c68, 0x6c3858, 0x402444, 0x2c1834, 0x24142c],
    silk: shades(0xf4b87c, 0xa84c58, 0x4c1c40),
    glow: 0xffe0a0,
  },
} satisfies Record<string, Light>;

const peach = shades(0xfff0c8, 0xff9c84, 0xd04c5c);
const fur = shades(0xf0ecf4, 0xa8a0b8, 0x5c5878);

/** Incense that burns for a month, in a coil. */
const coil = (x: number, top: number, size: number): Part =>
  at(
    x,
    top,
    { scale: size },
    line('#f0d8a0', 'M0-90V-30M0-30L-56 30M0-30L56 30', 2),
    line(
      '#2a1f26',
      each(5, index => oval(0, -18 + index * 13, 12 + index * 12, 3 + index * 2.4)),
      9,
    ),
    line(
      '#d88c4c',
      each(5, index => oval(0, -18 + index * 13, 12 + index * 12, 3 + index * 2.4)),
      5,
    ),
    line('#ffffff', 'M60 34C74 60 50 84 68 112C78 130 64 146 72 162', 4, 0.5),
  );

/**
 * The local baseline y = 0 lands on 652, where the body ends flat. The tail goes first: it starts
 * at -18, inside a body that reaches back to -20, so the body covers the joint.
 */
const mouse = (x: number): Part =>
  at(
    x,
    652,
    {},
    line('#a8a0b8', 'M-18-4C-34-2-36-16-48-10', 4),
    form(fur, '-20,0! -24,-14 -12,-26 8,-28 22,-20 34,-10 30,-4 16,0!', { shade: 0, ink: 2.2 }),
    form(fur, oval(6, -28, 8), { shade: 0, ink: 2 }),
    patch('#2a1f26', `${oval(20, -15, 2.6)}${oval(34, -8, 3)}`),
  );

/** What is offered to the founder gets there in the end, more or less. */
const offering: Part = all(
  mouse(548),
  mouse(648),
  form(peach, '598,590 628,600 632,626 598,646 564,626 568,600', {
    shade: 7,
    ink: 2.4,
    folds: '598,594 590,616 598,642',
  }),
  form(shades(0xc8f0a0, 0x5cac64, 0x246448), '598,592! 612,574 636,578! 622,592!', { shade: 0, ink: 2 }),
);

/** The founder's shrine: incense, a moon gate, and regular visitors. */
export const shrine = (hour: keyof typeof lights): Part => {
  const { wall, gate, floor, silk, glow } = lights[hour];
  // The gold disc of radius 232 must precede the gate of radius 218, which leaves a rim 14 wide.
  // The wall runs to 600 and the floor starts at 588, so no gap opens between them.
  return all(
    fade('wall', wall, 'M0 0H720V600H0z'),
    line(
      '#000000',
      each(6, index => `M${60 + index * 120} 0V600`),
      4,
      0.2,
    ),
    form(gold, oval(360, 400, 232), { shade: 0, ink: 3 }),
    fade('gate', gate, oval(360, 400, 218)),
    shine('halo', glow, 360, 400, 240, 240, 0.55),
    fade('floor', floor, 'M0 588H720V1386H0z'),
    shine('mat', glow, 360, 640, 330, 50, 0.35),
    form(silk, '40,0! 130,0! 122,200 84,330 40,420!', {
      shade: 14,
      ink: 2.8,
      hem: '130,0! 122,200 84,330 40,420!',
      hemWidth: 8,
      folds: '66,0 66,160 50,300 / 98,0 96,150 74,280',
    }),
    form(silk, '680,0! 590,0! 598,200 636,330 680,420!', {
      shade: 14,
      ink: 2.8,
      hem: '590,0! 598,200 636,330 680,420!',
      hemWidth: 8,
      folds: '654,0 654,160 670,300 / 622,0 624,150 646,280',
    }),
    coil(196, 196, 0.8),
    coil(524, 196, 0.8),
    offering,
  );
};
