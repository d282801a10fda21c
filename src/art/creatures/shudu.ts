/*
 * Draws a grub made of overlapping rings, with a bitten book in its hands, and maps the pose
 * values to its joints. Breath pulls tail and arch by different amounts, which looks like crawling
 * on the spot. Blade drives the burp here: its opacity grows to 1 by blade 10 and thins out above
 * 45. So in the idle it goes from full at 10, shifted by 5, to 1 - 15 / 50 = 0.7 at 60, shifted by
 * 30. A pose that raises blade for another reason shows the bubbles too.
 */
import { eye } from '../ink/beast';
import { all, at, cord, form, line, patch } from '../ink/marks';
import { oval } from '../shapes';
import { shades } from '../theme';
import type { Creature } from './Creature';
import { broad } from './moves';

/**
 * Shared by the rings and the head, and by the lids of the eyes, so that body and head look like
 * one piece.
 */
const skin = shades(0xfffdec, 0xe6dcae, 0x9d8c5c);
const cheek = shades(0xfff0e0, 0xf2c3a4, 0xc48468);
/**
 * The bitten corner is three arcs in the cover and three more in the leaves behind it. The leaves
 * reach x 32 and y 40, the cover 28 and 36, so a rim of paper shows. Change both paths together.
 */
const indigo = shades(0x8796c8, 0x3f5190, 0x222c5c);
/**
 * For the leaves and the title slip of the book, and for the two leaves on the feelers. The
 * stitching on the cover repeats the middle tone as a string, #f4ebd2, so it does not follow a
 * change here.
 */
const page = shades(0xfffef4, 0xf4ebd2, 0xccba90);
const seal = shades(0xf07a62, 0xc23a2e, 0x80201f);
/**
 * Feet and hands. The thin lines at the tail repeat the middle tone as a string of their own.
 */
const stub = shades(0xb59a6c, 0x7d6340, 0x493722);

/** One ring of its body, the next one lies on it. */
const ring = (x: number, y: number, size: number) =>
  form(skin, oval(x, y, size), {
    shade: size * 0.3,
    on: line(
      '#6f7fb0',
      `M${x - size * 0.5} ${y - size}Q${x + size * 0.1} ${y} ${x - size * 0.5} ${y + size}`,
      size * 0.22,
      0.8,
    ),
  });
/**
 * One foot for each x, centred at y -5, so it reaches from -12 to 2. The rings of the same limb
 * are painted after the feet and cover what they overlap, which leaves the feet peeping out below.
 */
const feet = (...places: readonly number[]) =>
  form(stub, places.map(x => oval(x, -5, 10, 7)).join(''), { ink: 2.2, shade: 0 });

/**
 * The centres -88 and -48 lie evenly around the face's x of -68. The glasses in the head repeat
 * them, with radii of 16 and 18.5 around eyes of 12 and 14, so move both together. Used a second
 * time for the limb named lids.
 */
const eyes = all(
  eye(-88, -172, 12, { pupil: 0.4, look: [-0.4, 0.4], lid: skin, drop: 0.2 }),
  eye(-48, -174, 14, { pupil: 0.4, look: [-0.4, 0.4], lid: skin, drop: 0.2 }),
);

/**
 * Drawn around its own (0, 0), so that turn and size work from its middle before it is put at (x,
 * y). The square is 22 wide and the strokes stay within 6 of the middle. The burp calls it with
 * sizes 1, 0.8 and 0.6 from bottom to top, which gives squares of 22, 17.6 and 13.2.
 */
const bubble = (x: number, y: number, size: number, turn: number) =>
  at(
    x,
    y,
    { turn, scale: size },
    form(seal, 'M-11-11H11V11H-11z', { ink: 2, shade: 0 }),
    line('#fff3dc', 'M-6-6H6M0-6V6M-6 0H6M-6 6H6', 2.2),
  );

/** 书蠹 has eaten a whole history. When it burps, names of reigns come up. */
export const shudu: Creature = {
  build: 'serpent',
  face: [-68, -166],
  // Crawls on the spot; now and then something rises.
  idle: {
    moments: [
      [0, {}],
      [0.8, { breath: 1 }],
      [1.6, {}],
      [2.3, { breath: 1, nod: 8 }],
      [2.5, { breath: 0.6, nod: -10, lids: 1, blade: 10 }, 'quadIn'],
      [3.3, { blade: 60, nod: -3 }],
      [3.4, {}],
    ],
  },
  joints: {
    ...broad(0.4),
    'tail.x': ({ breath, stride }) => -10 * breath - stride * 0.3,
    'arch.y': ({ breath }) => 9 * breath,
    'arch.x': ({ breath }) => -4 * breath,
    'head.angle': ({ nod, lean }) => nod + lean * 0.5,
    'book.angle': ({ arm, breath }) => -arm * 0.5 + breath * 4,
    'burp.opacity': ({ blade }) => Math.max(0, Math.min(1, blade / 10)) * (1 - Math.max(0, blade - 45) / 50),
    'burp.y': ({ blade }) => Math.max(blade, 0) * 0.5,
  },
  limbs: [
    {
      name: 'tail',
      joint: [96, -10],
      draw: all(
        cord('#7d6340', '100,-14 122,-18 138,-34 / 100,-12 124,-8 142,-14 / 100,-10 120,0 136,2', 3),
        feet(84, 104),
        ring(98, -24, 20),
        ring(108, -54, 23),
        ring(96, -86, 26),
      ),
    },
    { name: 'arch', joint: [50, -100], draw: all(ring(68, -108, 28), ring(34, -106, 30)) },
    {
      name: 'chest',
      joint: [-20, -20],
      draw: all(
        feet(-26, -2, 14),
        ring(6, -80, 30),
        ring(-6, -42, 31),
        ring(-38, -38, 31),
        ring(-60, -70, 31),
        ring(-62, -106, 30),
      ),
    },
    {
      name: 'head',
      joint: [-62, -124],
      draw: all(
        cord('#a8743c', '-84,-206 -98,-234 -118,-246 / -52,-208 -48,-238 -30,-252', 4.4),
        form(page, '-112,-250 -124,-242! -146,-252 -154,-266! -134,-266 -118,-258', {
          ink: 2,
          shade: 0,
          on: patch('#2a2440', '-134,-240! -140,-268! -160,-270! -160,-244!'),
        }),
        form(page, '-36,-256 -26,-246! -6,-256 4,-272! -16,-270 -30,-264', {
          ink: 2,
          shade: 0,
          on: patch('#2a2440', '-14,-240! -12,-274! 8,-276! 8,-250!'),
        }),
        form(skin, '-66,-214 -34,-206 -18,-180 -22,-146 -46,-126 -78,-124 -108,-134 -120,-158 -112,-188 -94,-208', {
          ink: 2.8,
          shade: 10,
        }),
        form(cheek, `${oval(-106, -146, 11, 9)}${oval(-34, -146, 13, 10)}`, { ink: 0, shade: 0 }),
        eyes,
        cord('#c98f3a', `${oval(-88, -172, 16)}${oval(-48, -174, 18.5)}M-72-174q3-5 6 0M-30-178L-16-184`, 2.6),
        line('#2a1f26', '-92,-144 -80,-136 -62,-138 -52,-146', 2.8),
      ),
    },
    { name: 'lids', parent: 'head', joint: [-62, -124], draw: eyes },
    {
      name: 'book',
      joint: [-84, -92],
      hurt: 'goes',
      draw: at(
        -110,
        -94,
        { turn: -12 },
        form(page, 'M-27-34H-4a11 11 0 0 0 6 18a11 11 0 0 0 14 12a11 11 0 0 0 16 8V40H-27z', { ink: 2.2, shade: 0 }),
        form(indigo, 'M-32-38H-10a11 11 0 0 0 6 18a11 11 0 0 0 14 12a11 11 0 0 0 18 8V36H-32z', { ink: 2.6, shade: 7 }),
        form(page, 'M-24-28H-10V8H-24z', { ink: 1.8, shade: 0 }),
        line('#2a1f26', 'M-21-22h8M-17-24v8M-21-12h8M-20-6l6 6M-14-6l-6 6', 1.8),
        line('#f4ebd2', 'M20 0V34M20 8h8M20 18h8M20 28h8', 2),
      ),
    },
    {
      name: 'hands',
      joint: [-80, -80],
      draw: form(stub, `${oval(-82, -86, 11, 8)}${oval(-84, -64, 11, 8)}`, { ink: 2.2, shade: 0 }),
    },
    {
      name: 'burp',
      parent: 'head',
      joint: [-120, -150],
      draw: all(bubble(-132, -164, 1, -10), bubble(-144, -196, 0.8, 14), bubble(-130, -220, 0.6, -8)),
    },
  ],
};
