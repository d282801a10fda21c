/*
 * Builds one boss as a record of limbs, joints and an idle cycle. The idle moments give pose
 * values at rising times, and the joints turn those values into angles, shifts and scales for
 * limbs found by name. Head and both arms take the same nod, which keeps the hands with the ears
 * as the head tips. The bell is a limb of its own that swings on flow and x: flow 3, then -3,
 * turns it 1.8 and then -1.8. Face, eyes, brow and tusks are drawn in a smaller local frame and
 * placed through one shared transform, while most other limbs use whole-figure coordinates.
 */
import { eye, fur, locks } from '../../ink/beast';
import { crack, drop, paw, wince } from '../../ink/giants';
import { all, at, cord, flat, form, line, type Part, patch } from '../../ink/marks';
import { oval } from '../../shapes';
import { gold, shades } from '../../theme';
import type { Creature } from '../Creature';
import { heavy } from '../heavy';

/**
 * Main coat, on the head, both arms and both legs. As with the palettes below, its tones run from
 * lightest to darkest.
 */
const fur1 = shades(0x8f9cc4, 0x4b5684, 0x252a4c);
/**
 * Darker than the main coat at each step. It covers the trunk and shoulders, which come first in
 * the limb list, so the arms and legs listed later stand out against them.
 */
const dark = shades(0x5a6592, 0x39426c, 0x1e2242);
/**
 * Used for the ruff around the face and for the brow. The brow is a separate limb listed after the
 * eyes, lids and wince, because it has to overlap the top of them.
 */
const silver = shades(0xfffef8, 0xd3d6e6, 0x8288b0);
/**
 * Bare skin of the chest, ears, face and nose. The eyes and the wince receive it as their lid
 * colour, so a shut eye blends into the face.
 */
const skin = shades(0xf2bd9c, 0xc9785c, 0x7e3f3a);
/**
 * Kept apart from the face colour so that the hands can be told from the ears they press on. The
 * feet use it as well, drawn with the same paw helper at 0.64 of the size.
 */
const palmSkin = shades(0xf4c2a2, 0xd08468, 0x8c4a40);
/**
 * Fills the body of the bell only; its loop, studs and boss are gold. The darkest tone is repeated
 * as '#5f3d22' for the bands round the bell, so the two should change together.
 */
const bronze = shades(0xf7e6a4, 0xc08a3a, 0x5f3d22);
/**
 * For the splintered beam the bell hangs from. The beam is drawn inside the bell limb, so it
 * swings with the bell.
 */
const wood = shades(0xb9744a, 0x8a4a2c, 0x512818);
/**
 * Colours the cloth tied to the beam. Its middle tone is written out again as '#b8342c' for the
 * flush inside both ears.
 */
const red = shades(0xe0604a, 0xb8342c, 0x7a1d22);
/**
 * Tilt and size shared by each drawing in the head's frame: head, eyes, wince, brow and the loose
 * tusk. All of them are placed at -4, -430 with this object, so their points are relative to that
 * spot and not to the figure. The scale of 1.1 puts an eye written at y -154 about 169 above the
 * origin, before the tilt. A part that left this out would sit too low and too small.
 */
const HEAD = { turn: -4, scale: 1.1 };

/**
 * Drawn by both the eyes limb and the lids limb, which share a parent and a joint and so cannot
 * drift apart. The placing is already included, so it must not be wrapped in the head's transform
 * again. The wince does need wrapping, and it repeats the second eye's centre, 24, -154, at size
 * 22 to cover an eye of 21.
 */
const eyes = at(
  -4,
  -430,
  HEAD,
  eye(-44, -154, 19, { white: '#fff3b0', iris: '#d0501e', pupil: 0.26, look: [-0.1, 0.4], lid: skin, drop: 0 }),
  eye(24, -154, 21, { white: '#fff3b0', iris: '#d0501e', pupil: 0.24, look: [-0.1, 0.36], lid: skin, drop: 0 }),
);

/**
 * Returns one tusk in head coordinates, with its base at a fixed y of -26 and its tip 70 above
 * that, at -96. The tip lies 8 to the left of the middle, so the mirrored copy leans right and the
 * pair spreads outwards. It is a function because the two tusks belong to different limbs: the one
 * at -58 is part of the brow, while the one at 40 has its own limb marked 'goes', which lets it
 * disappear alone. Callers must wrap the result in the head's transform.
 */
const tusk = (x: number, turn: number, isMirrored = false): Part =>
  at(
    x,
    -26,
    { turn, isMirrored },
    form(flat(0xfff6dc), 'M-14-2C-13-28-6-50-8-70C8-50 14-24 13-2C6 5-8 5-14-2z', { shade: 6 }),
  );

/**
 * Six round petals on a circle of radius 13 about 0, 34, the centre of the gold boss they
 * decorate. The step of 1.05 radians is close to a sixth of a turn, 1.047, so the ring closes with
 * no visible gap. Petal 0 lands at 13, 34 and petal 1 at about 6.5, 45.3. Neighbouring centres are
 * about 13 apart, so petals of radius 6 don't touch, and they reach 19 from the centre, inside the
 * boss's 25. Moving the boss means changing the 34 here too.
 */
const flower = [0, 1, 2, 3, 4, 5]
  .map(petal => oval(13 * Math.cos(petal * 1.05), 34 + 13 * Math.sin(petal * 1.05), 6))
  .join('');

/** 偷钟猿 covered his ears to steal a bell. It worked, and he has not dared to lower his hands since: his feet hold it. */
export const touzhongyuan: Creature = {
  build: 'beast',
  scale: 0.289,
  face: [-10, -560],
  near: 1.3,
  // Holds his breath, until the hum in the bell shakes him.
  idle: {
    moments: [
      [0, {}],
      [1.4, { breath: 1, nod: -2 }],
      [1.5, { breath: 1, nod: -2, lids: 1 }],
      [1.6, { breath: 1, nod: -2 }],
      [2.4, { aura: 0.1, nod: 2 }],
      [2.5, { aura: 0.1, nod: -2, flow: 3 }],
      [2.6, { nod: 2, flow: -3 }],
      [2.7, { nod: -1, flow: 2 }],
      [3, {}],
    ],
  },
  joints: {
    ...heavy(0.4),
    'trunk.scaleY': ({ breath }) => 1 + 0.02 * breath,
    'head.angle': ({ nod }) => nod,
    'head.y': ({ breath }) => 3 * breath,
    'arm.angle': ({ nod }) => nod,
    'offArm.angle': ({ offArm, nod }) => nod - offArm * 0.1,
    'bell.angle': ({ x, flow }) => flow * 0.6 + x * 0.4,
    'hum.scaleX': ({ x, breath }) => 1 + 0.06 * breath + Math.abs(x) * 0.008,
    'sweat.y': ({ breath }) => -6 * breath,
  },
  limbs: [
    {
      name: 'trunk',
      joint: [0, 0],
      draw: all(
        form(dark, fur('-150,-520 0,-560 150,-520 206,-380 210,-180 196,-24 0,0 -196,-24 -210,-180 -206,-380', 15), {
          ink: 3,
          shade: 40,
        }),
        form(dark, fur('-80,-470 -180,-450 -262,-360 -278,-280 -220,-236 -130,-270 -80,-350', 15), {
          ink: 3,
          shade: 10,
        }),
        form(dark, fur('80,-350 130,-280 210,-250 272,-290 262,-370 190,-450 80,-480', 15), { ink: 3, shade: 16 }),
        form(skin, '-104,-400 -40,-440 40,-440 104,-400 106,-320 0,-270 -106,-320', {
          shade: 24,
          on: patch('#5a2318', '-110,-420! 110,-420! 110,-372 0,-350 -110,-372', 0.4),
        }),
      ),
    },
    {
      name: 'hum',
      joint: [-4, -150],
      draw: line(
        '#ffe08a',
        '-112,-216 -132,-170 -112,-118 / -134,-240 -164,-170 -134,-96 / 104,-216 124,-170 104,-118 / 126,-240 156,-170 126,-96',
        7,
      ),
    },
    {
      name: 'bell',
      joint: [-4, -330],
      draw: at(
        -4,
        -134,
        { turn: -4, scale: 1.12 },
        form(gold, 'M-42-120C-54-162 54-162 42-120L24-120C26-142-26-142-24-120z', { shade: 0 }),
        form(wood, 'M-112-164L-92-170L-98-178L90-182L112-172L98-166L116-156L94-150L-100-144L-118-150L-102-156z', {
          shade: 8,
          folds: 'M-90-168q60 6 110-2M-50-156q70-6 130-2',
        }),
        cord('#d0a052', 'M-22-182L-16-142M-4-183L2-143M14-184L20-144', 12),
        form(red, 'M82-178C106-170 112-144 102-112L118-120L120-92L134-100C140-138 126-170 98-186z', { shade: 5 }),
        form(
          bronze,
          'M-84-60C-84-112-46-134 0-134C46-134 84-112 84-60C86 6 94 54 118 106C100 122 78 120 62 106C44 124 18 124 0 108C-18 124-44 124-62 106C-78 120-100 122-118 106C-94 54-86 6-84-60z',
          {
            ink: 3,
            shade: 'M40-150C50-40 60 40 60 140H140V-150z',
            shadeOpacity: 0.42,
            shine: 'M-68-100C-80-40-76 40-96 96C-64 40-62-40-68-100z',
            on: all(
              line(
                '#5f3d22',
                'M-90-95C-40-81 40-81 90-95M-100-20C-40-4 40-4 104-20M-130 75C-50 95 50 95 130 75',
                10,
                0.7,
              ),
              patch(
                '#6fb09a',
                'M-82-100C-60-94-64-72-50-64C-40-52-58-40-66-20C-74 0-80-30-90-10zM60 0C76 10 70 40 90 50L120 100L110 0zM-28-134C-8-120 18-126 30-116L50-140z',
                0.75,
              ),
            ),
          },
        ),
        form(gold, [-62, -42, 42, 62].flatMap(x => [oval(x, -64, 6, 7), oval(x, -42, 6, 7)]).join(''), {
          ink: 1.6,
          shade: 0,
        }),
        form(gold, oval(0, 34, 25), { shade: 0 }),
        form(flat(0xfff0b8), flower, { ink: 1.4, shade: 0 }),
      ),
    },
    {
      name: 'bellCrack',
      parent: 'bell',
      joint: [-4, -330],
      hurt: 'appears',
      draw: crack('20,-266! 44,-216! 22,-176! 58,-130! 14,-84! 34,-40!', 9),
    },
    {
      name: 'legs',
      joint: [0, 0],
      draw: all(
        at(-126, -100, { turn: 72 }, paw(palmSkin, 0.64)),
        at(126, -88, { turn: -74, isMirrored: true }, paw(palmSkin, 0.64)),
        form(
          fur1,
          fur('-266,-170 -210,-214 -150,-214 -110,-170 -100,-100 -124,-40 -180,-6 -256,-10 -292,-50 -290,-120', 14),
          { ink: 3, shade: 26, on: locks('-226,-150 -190,-90') },
        ),
        form(fur1, fur('150,-214 210,-214 268,-170 292,-110 290,-44 250,-8 180,-6 122,-40 98,-100 108,-170', 14), {
          ink: 3,
          shade: 26,
          on: locks('170,-150 226,-100'),
        }),
      ),
    },
    {
      name: 'head',
      joint: [-4, -430],
      hurt: -9,
      draw: at(
        -4,
        -430,
        HEAD,
        form(skin, 'M-94-196C-154-260-218-216-206-136C-196-72-126-56-88-92z', {
          shade: 0,
          on: patch('#b8342c', 'M-90-172C-150-222-190-192-182-136C-172-90-126-82-90-110z', 0.5),
        }),
        form(skin, 'M94-196C154-260 218-216 206-136C196-72 126-56 88-92z', {
          shade: 0,
          on: patch('#b8342c', 'M90-172C150-222 190-192 182-136C172-90 126-82 90-110z', 0.5),
        }),
        form(
          fur1,
          fur('-76,-246 -30,-276 10,-284 70,-264 108,-212 122,-140 112,-60 70,0 0,26 -60,0 -104,-70 -118,-150', 15),
          {
            ink: 3,
            shade: 30,
            on: locks('-60,-236 -10,-256 50,-240'),
          },
        ),
        form(silver, fur('-70,-200 -10,-220 56,-206 82,-140 84,-50 56,-2 0,22 -60,0 -94,-70 -98,-140', 14), {
          shade: 20,
        }),
        form(
          skin,
          'M-10-200C-32-224-76-214-82-174C-86-148-74-128-68-114C-92-90-88-34-52-14C-24 0 14 0 40-14C76-34 76-88 52-114C62-130 72-150 66-176C58-216 12-224-10-200z',
          {
            shade: 'M28-232C50-172 24-122 38-82C50-42 30-12 10 8H90V-232z',
            on: patch(
              '#5a2318',
              'M-80-176C-64-202-30-196-12-176C8-198 46-202 66-178V-136C40-120 12-126-12-146C-32-126-62-122-80-136z',
              0.5,
            ),
          },
        ),
        form(skin, 'M-40-102C-34-118-20-114-12-110C-2-116 14-118 20-102C18-92 4-94-10-96C-22-92-38-92-40-102z', {
          ink: 2.2,
          shade: 6,
          on: patch('#2a1f26', oval(-26, -102, 6, 4) + oval(6, -102, 6, 4)),
        }),
        form(flat(0xfff2d0), 'M-72-66C-50-80 30-82 56-68C64-50 56-32 42-26C14-20-30-20-58-24C-74-32-78-50-72-66z', {
          shade: 'M-80-46C-30-52 20-52 66-46V-12H-80z',
          shadeOpacity: 0.16,
          folds: 'M-76-46C-30-52 20-52 60-46M-42-74V-23M-26-76V-22M-9-77V-22M8-76V-22M25-75V-23',
        }),
      ),
    },
    { name: 'eyes', parent: 'head', joint: [-4, -430], draw: eyes },
    { name: 'lids', parent: 'head', joint: [-4, -430], draw: eyes },
    {
      name: 'wince',
      parent: 'head',
      joint: [-4, -430],
      hurt: 'appears',
      draw: at(-4, -430, HEAD, wince(24, -154, 22, skin)),
    },
    {
      name: 'brow',
      parent: 'head',
      joint: [-4, -430],
      draw: at(
        -4,
        -430,
        HEAD,
        form(
          silver,
          'M-84-176C-74-196-36-188-14-162C10-190 52-200 70-178C72-164 64-160 56-164C32-172 8-160-10-144C-30-160-54-168-74-160C-84-160-86-168-84-176z',
          { shade: 5 },
        ),
        tusk(-58, 2),
      ),
    },
    {
      name: 'tusk',
      parent: 'head',
      joint: [-4, -430],
      hurt: 'goes',
      draw: at(-4, -430, HEAD, tusk(40, -2, true)),
    },
    {
      name: 'arm',
      joint: [-240, -320],
      draw: all(
        at(-184, -510, { turn: 15, scale: 1.1, isMirrored: true }, paw(palmSkin)),
        form(
          fur1,
          fur('-230,-500 -180,-506 -140,-480 -126,-410 -140,-330 -190,-282 -250,-280 -292,-330 -290,-420', 14),
          {
            ink: 3,
            shade: 22,
            on: locks('-226,-460 -230,-330'),
          },
        ),
        form(gold, 'M-296-410C-250-386-190-376-130-386L-128-350C-190-340-250-350-298-374z', {
          shade: 10,
          folds: 'M-292-398Q-210-368-132-374M-294-386Q-210-356-130-362',
        }),
      ),
    },
    {
      name: 'offArm',
      joint: [240, -320],
      hurt: 25,
      draw: all(
        at(158, -526, { turn: -17, scale: 1.1 }, paw(palmSkin)),
        form(fur1, fur('160,-520 220,-510 276,-440 292,-360 258,-300 200,-284 146,-330 114,-410 118,-486', 14), {
          ink: 3,
          shade: 22,
          on: locks('190,-460 210,-330'),
        }),
        form(gold, 'M114-414C170-390 230-386 290-404L294-368C230-350 170-356 122-378z', {
          shade: 10,
          folds: 'M116-402Q200-370 290-392M118-390Q200-360 292-380',
        }),
      ),
    },
    { name: 'sweat', joint: [150, -700], draw: all(drop(140, -716, 30, 1.1), drop(186, -680, 50, 0.8)) },
  ],
};
