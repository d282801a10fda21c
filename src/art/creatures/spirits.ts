/*
 * Builds things that float on a wisp of cloud, by one recipe: a trunk with the face on it, one
 * drawn hand and its mirror image. The drawings are SVG strings joined from back to front, so the
 * order within a sum decides what hides what. Hands are drawn around (0, 0) and moved to y -116,
 * as far left and right as the side says. Since body and joints are shared, a new kind needs a
 * trunk, a hand, the height of its face and, if 48 does not suit it, a side.
 */
import type { Joints } from '../figures/motions';
import { inked, line, moved } from '../figures/rig';
import { mirrored, onBothSides } from '../shapes';
import { path } from '../svg';
import type { Body } from './Body';
import { belly, coat, crease, disc, eyes, fangs, gold, ivory, type Mood, mane, pout, shade, smile } from './hide';

/**
 * Shared by every kind here. The face is part of the trunk, so a nod tips the whole trunk, but by
 * less than half: nod 10 gives 4. Lean is not read, so by these joints alone a spirit does not
 * tilt when it falls. A breath of 1 lifts the hip by 9 and turns the right hand by 6, while the
 * left one moves with the arm alone.
 */
const joints: Joints = {
  'hip.y': ({ y, breath }) => y + 9 * breath,
  'trunk.angle': ({ nod, stride }) => nod * 0.4 + stride * 0.1,
  'hand.angle': ({ arm }) => -arm * 0.8,
  'offHand.angle': ({ offArm, breath }) => offArm * 0.7 + breath * 6,
  'wisp.x': ({ flow }) => flow * 1.2,
};

/**
 * Listed after the trunk, so its humps cover the lower edge of a trunk that ends at about y -44,
 * as the sedan's does. Its colours are written out and not taken from a paint by id, so the cloud
 * looks the same under each kind.
 */
const wisp =
  path(
    'M-40-14C-62-14-60-40-40-36C-38-54-12-56-6-42C8-58 34-50 32-36C58-44 66-14 44-14Q0-4-40-14z',
    'fill="#fbf9f2" stroke="#7d8a90" stroke-width="1.6"',
  ) + line('#7d8a90', 'M-40-36c10 2 10 14 1 13M-6-42c4 12-6 18-12 12M32-36c-10 0-12 12-3 13', 1.4);

/** A thing that has come alive and floats on a wisp of cloud. `hand` is its left one, hanging from (0, 0). */
const spirit = (faceY: number, trunk: string, hand: string, side = 48): Body => ({
  build: 'spirit',
  joints,
  face: [-4, faceY],
  pieces: [
    { name: 'offHand', pivot: [side, -116], box: [side - 24, -190, 108, 140], svg: moved(side, -116, mirrored(hand)) },
    { name: 'trunk', pivot: [0, -60], box: [-96, -252, 192, 238], svg: trunk },
    { name: 'wisp', pivot: [0, -30], box: [-64, -58, 130, 54], svg: wisp },
    { name: 'hand', pivot: [-side, -116], box: [-side - 84, -190, 108, 140], svg: moved(-side, -116, hand) },
  ],
});

/**
 * Lies to the left of and below the wrist at (0, 0), from x -40 to 0 and y 6 to 44; mirrored, it
 * points to the right. Armor and headless paint it after the sword or the torch, so that it closes
 * over the grip.
 */
const fist = coat('M-10 6l-20 2-10 18 8 18 22 0 10-18z') + crease('M-36 22l12 2M-33 33l11 0');
/**
 * The hand of the ghost and of the imps, which wear the same shroud.
 */
const mitten = coat('M2-6C-16-6-34 8-36 24C-34 36-20 34-16 26C-8 24 2 16 6 8');
/**
 * Three parts that meet on one line at x -14: the cord runs from y -44 down to -4, the disc around
 * y 4 spans -7 to 15, and the tuft starts at 15 and ends at 43. Moving one part means moving the
 * others.
 */
const tassel = line('#c23a2b', 'M-14-44v40', 2) + gold(disc(-14, 4, 11)) + inked('#c23a2b', 'M-14 15l-7 28h14z', 1);
/**
 * A small flame for a hand, with its tip up at (-16, -18). Candle and flame have it on both sides.
 */
const ember = mane('M-22 40C-46 34-38 12-28 4C-28-6-22-14-16-18C-16-4 2 6-4 26C-6 36-14 40-22 40z');
/**
 * Two leaves that grow from (0, 0), so they can be turned around their stem. The bamboo has them
 * for hands and twice more on top of its head. There the second bunch is first turned by 30 and
 * then flipped and shrunk by scale(-.8 .8), as SVG applies the rightmost transform first.
 */
const leaves = mane('M0 0C-20-22-46-22-64-10C-44 2-20 6 0 0zM0 2C-24 6-42 22-48 42C-26 36-8 22 0 2z');
/**
 * Two spots at x -32 and 26, evenly around -3, close to the middle of the faces. They are half
 * clear and tint what lies under them, so they have to come after the coat. The height is passed
 * in because faces sit at different heights.
 */
const cheeks = (y: number) => path(disc(-32, y, 7) + disc(26, y, 7), 'fill="#e2584a" opacity=".4"');
/**
 * Stands with its foot at (0, -186) and reaches up to -248; the pale core is painted second,
 * inside the first shape. The candle takes it as it is. The headless one moves it down by 8 and
 * paints its armour afterwards, which covers the foot of the flame.
 */
const blaze =
  inked('#ff9a2a', 'M0-186C-30-196-12-222 0-248C4-230 32-198 0-186z', 1.4) +
  path('M0-189C-12-196-4-208 0-218C4-208 12-196 0-189z', 'fill="#fff4b0"');

/**
 * The shade down the right side repeats the last stretch of the hem, from (76, -56) to (40, -64),
 * point for point. If the hem changes there, both paths have to change, or the shade sticks out
 * past the cloth.
 */
const shroud =
  coat(
    'M0-204C40-204 56-170 54-132C52-100 60-74 76-56C58-50 48-56 40-64C36-48 24-40 12-38C8-48 2-54-6-56C-14-46-28-44-42-48C-36-60-54-90-54-132C-56-170-40-204 0-204z',
  ) + shade('M30-194C62-160 44-100 76-56C58-50 48-56 40-64C44-110 46-160 30-194z');

/** Of a tiger's skin, under a collar of bones. */
const loincloth =
  gold('M-49-96Q0-84 58-98L64-76 44-70 34-56 14-66-2-50-16-66-32-58-40-72z') +
  line('#2a1712', 'M-32-90l4 18M-12-88l2 16M8-88v20M28-90l-2 18M46-92v14', 4) +
  path(
    'M-50-124Q-4-90 52-126',
    'fill="none" stroke="#fffaf0" stroke-width="9" stroke-linecap="round" stroke-dasharray="0 12"',
  );

/**
 * Horns come first so that the shroud hides their feet, and the mouth comes last. Eyes are fixed
 * at y -156 and the face at -148, so a mouth passed in has to fit below them; those here lie
 * between -132 and -138. The bones of the collar are a stroke with dashes of length 0 and round
 * caps, which gives dots 12 apart.
 */
const imp = (mood: Mood, mouth: string, horns: string): Body =>
  spirit(-148, horns + shroud + loincloth + eyes(mood, -6, -156, 20) + mouth, mitten);

/**
 * Only the left horn is written down, the right one is its mirror image. Its foot, from (-40,
 * -180) to (-18, -200), lies along the edge of the shroud, so a change to the shroud's top can lay
 * it bare.
 */
const twoHorns = onBothSides(mane('M-40-180C-62-194-66-220-56-240C-50-220-36-210-18-200z'));
/**
 * Its foot at y -198 is just below the top of the shroud at -204, so no gap shows. The tip at -246
 * stays within the trunk's box, which starts at -252.
 */
const oneHorn = mane('M-16-198C-14-220-4-236 8-246C6-228 12-214 14-198z');

/**
 * Each entry gives the height of the face, the trunk, the left hand and, where needed, the
 * distance of the hands from the middle: 18 for the narrow crane, 66 for the wide cloud. Order
 * matters within a trunk: the sedan paints its dark inside, then the glowing eyes, then the
 * curtains, so the eyes look out between them. The loud imp's fangs are drawn at (0, 0), doubled
 * there and then moved to (-6, -138); doubling them after the move would carry them away from the
 * face.
 */
export const spirits = {
  boulder: spirit(
    -124,
    coat('M-30-190L22-196 56-160 64-92 44-44-38-40-62-84-58-150z') +
      shade('M22-196L56-160 64-92 44-44 22-43 40-96 36-152z') +
      mane(
        'M-60-148L-32-194 24-200 58-160C48-150 42-164 34-156C24-146 16-166 4-160C-8-150-14-168-26-160C-38-146-46-158-60-148z',
      ) +
      line('#3f6a2a', 'M0-198v-18', 3) +
      mane('M0-214C-6-232-22-232-28-226C-20-214-10-212 0-214C8-234 22-236 30-230C24-216 12-212 0-214z') +
      crease('M-56-96l20 12 4 22M30-70l-14 10') +
      eyes('fierce', -8, -128, 20) +
      pout(-8, -100),
    fist,
    58,
  ),
  mountain: spirit(
    -100,
    mane('M-90-46L-62-160-44-140-20-60zM20-60L58-186 92-46z') +
      coat('M-74-42C-56-100-34-180-8-236L8-214 18-222C40-160 58-100 76-42z') +
      belly('M-8-233L8-211 18-219 32-178 16-186 6-168-8-186-28-176z') +
      shade('M18-222C40-160 58-100 76-42H40C40-100 28-160 18-222z') +
      eyes('sleepy', -4, -112, 22) +
      ivory('M-12-128C-26-140-46-132-54-112C-40-124-28-126-12-123zM6-128C20-140 42-132 50-112C36-124 22-126 6-123z') +
      pout(-4, -84),
    fist,
    62,
  ),
  stele: spirit(
    -146,
    coat('M-46-62V-190C-46-236 46-236 46-190V-62z') +
      shade('M30-218Q46-208 46-190V-62H32z') +
      mane('M-52-184C-60-244 60-244 52-184C36-196 20-182 0-196C-20-182-36-196-52-184z') +
      gold(disc(0, -212, 8)) +
      crease('M-34-120h60v48h-60zM-44-110l14 8-4 14') +
      mane('M-58-66H58l6 26H-64z') +
      eyes('fierce', -5, -160, 18) +
      pout(-5, -136),
    fist,
  ),
  sedan: spirit(
    -128,
    line('#4a2a1c', 'M-90-66H90', 7) +
      coat('M-48-170H48V-44H-48z') +
      inked('#24141a', 'M-34-158H30V-58H-34z') +
      eyes('glowing', -3, -124, 14) +
      coat('M-36-160H-2C-8-140-26-132-28-56h-8zM32-160H-2C4-140 22-132 24-56h8z') +
      mane('M0-222C14-196 46-184 78-192C74-172 60-164 48-164H-48C-60-164-74-172-78-192C-46-184-14-196 0-222z') +
      gold(`${disc(0, -228, 9)}M-50-56H50v12H-50z`) +
      crease('M0-216L-24-166M0-216L24-166'),
    tassel,
    56,
  ),
  bamboo: spirit(
    -146,
    moved(4, -204, `<g transform="rotate(50)">${leaves}</g><g transform="scale(-.8 .8) rotate(30)">${leaves}</g>`) +
      coat('M-36-200Q0-212 36-200C42-150 42-96 36-44H-36C-42-96-42-150-36-200z') +
      shade('M22-204l14 4C42-150 42-96 36-44H22C28-96 28-150 22-204z') +
      mane('M-40-188Q0-180 40-188v8Q0-172-40-180zM-42-112Q0-104 42-112v9Q0-95-42-103z') +
      crease('M-36-96l50 50M-10-98l46 46M36-96l-50 50M10-98l-46 46') +
      eyes('sly', -5, -152) +
      cheeks(-136) +
      smile(-5, -132),
    leaves,
    38,
  ),
  woodenMan: spirit(
    -166,
    coat('M-34-204Q0-216 34-204V-44H-34z') +
      shade('M20-208l14 4V-44H20z') +
      belly('M-32-204Q0-215 32-204Q0-194-32-204z') +
      mane('M-37-192Q0-184 37-192v10Q0-174-37-182zM-37-72Q0-64 37-72v11Q0-53-37-61z') +
      ivory(disc(-3, -106, 22)) +
      inked('#c23a2b', disc(-3, -106, 9), 1) +
      eyes('round', -4, -162, 14) +
      pout(-4, -142),
    coat('M2-8L-46 2C-54 6-52 18-42 18L4 10z'),
    34,
  ),
  candle: spirit(
    -126,
    `<circle cy="-208" r="40" fill="#ffd873" opacity=".35"/>${coat('M-38-176H38V-60H-38z')}${shade('M24-176H38V-60H24z')}` +
      belly(
        'M-40-178Q0-188 40-178V-140C32-130 28-146 26-158C18-146 12-156 8-162C0-150-10-158-14-162C-22-148-26-160-30-156C-30-130-40-130-40-146z',
      ) +
      blaze +
      gold('M-60-66H60C54-46 30-40 0-40S-54-46-60-66z') +
      eyes('round', -5, -124) +
      pout(-5, -100),
    ember,
    44,
  ),
  armor: spirit(
    -166,
    coat('M-40-132H40L34-88 52-44H-52L-34-88z') +
      crease('M-40-74H40M-46-60H46M-18-86l-6 42M18-86l6 42') +
      mane('M-36-96H36v13H-36z') +
      gold(disc(-3, -112, 13)) +
      mane('M0-212C-8-238 20-252 46-238C28-236 22-226 8-210z') +
      coat('M-46-138C-52-190-28-214 0-214S52-190 46-138L28-132H-28z') +
      inked('#14101a', 'M-34-178Q-4-186 28-178L22-136H-28z') +
      eyes('glowing', -3, -162, 14) +
      gold('M-44-184Q-4-198 44-184v9Q10-184-3-172Q-16-184-44-175z'),
    moved(-26, 34, `<g transform="rotate(-14)">${ivory('M-5-10V-84L0-98 5-84V-10z')}</g>`) +
      fist +
      mane('M12-14C-10-24-30-10-30 10Q-6 16 12 2z'),
    44,
  ),
  /** Its face is on its breastplate; a flame burns where the head was. */
  headless: spirit(
    -132,
    moved(0, 8, blaze) +
      mane('M-50-170C-72-120-78-80-84-48H84C78-80 72-120 50-170z') +
      coat('M-52-172Q0-184 52-172L40-92 58-44H-58L-40-92z') +
      crease('M-46-74H46M-52-60H52M-20-86l-6 42M20-86l6 42') +
      gold('M-42-100H42v14H-42zM-26-184Q0-174 26-184l5 12Q0-160-31-172z') +
      onBothSides(gold('M-34-176C-62-186-80-164-80-140Q-56-138-44-150z')) +
      eyes('fierce', -4, -142, 20) +
      fangs(-4, -122),
    moved(-26, 34, line('#4a2a1c', 'M0 22V-50', 5) + ivory('M-3-46C-26-62-22-88 4-106C2-90 12-84 6-46z')) + fist,
    52,
  ),
  paperSoldier: spirit(
    -172,
    coat('M-26-140H26L34-96 50-44H12L0-72-12-44H-50L-34-96z') +
      mane('M-34-104H34v12H-34zM-26-140L0-112 26-140H14L0-126-14-140z') +
      coat(disc(0, -170, 38)) +
      shade('M0-208a38 38 0 0 1 0 76zM0-132h26L34-96 50-44H12L0-72z') +
      mane('M-58-186L0-234 58-186Q0-200-58-186z') +
      eyes('sly', -4, -172, 15) +
      cheeks(-158) +
      smile(-4, -154),
    ivory('M-40 18C-62-10-66-44-56-70C-48-44-36-18-30 14z') + coat('M4-14L-44 12-36 28 6 10z'),
    26,
  ),
  brokenSword: spirit(
    -126,
    coat('M-30-164H30V-62L16-76 6-46-8-68-18-50-30-72z') +
      shade('M4-164H30V-62L16-76 4-50z') +
      mane('M-10-226H10v52H-10z') +
      crease('M-10-216l20 8M-10-204l20 8M-10-192l20 8') +
      gold(`${disc(0, -232, 13)}M-62-190Q0-166 62-190L52-162Q0-148-52-162z`) +
      line('#c23a2b', 'M10-236C44-244 50-214 72-210', 4) +
      eyes('fierce', -2, -130, 14) +
      pout(-2, -106),
    coat('M-24-20L-12 10-22 44-36 14z'),
    36,
  ),
  flame: spirit(
    -108,
    coat(
      'M8-244C-26-216-8-190-32-168C-34-182-42-190-50-194C-44-160-72-140-68-100C-62-24 66-24 70-100C72-130 54-146 62-180C48-172 42-162 40-152C44-196 4-204 8-244z',
    ) +
      belly('M0-168C-8-146-46-132-44-94C-40-42 40-42 42-94C42-126 10-138 0-168z') +
      eyes('round', -4, -110, 18) +
      fangs(-4, -88),
    ember,
    62,
  ),
  cloud: spirit(
    -140,
    line('url(#mane)', 'M-44-92l-6 24M-16-88l-7 32M14-88l-6 26M44-92l-7 32', 5) +
      coat('M-56-92C-98-96-94-156-58-154C-66-204-8-222 12-190C40-214 78-186 64-156C100-150 94-92 56-92Q0-78-56-92z') +
      crease('M-58-154c14 0 18 18 4 22M12-190c6 14-8 24-16 14M64-156c-14 0-18 16-6 20') +
      eyes('sleepy', -4, -140, 20) +
      cheeks(-124) +
      smile(-4, -120),
    mane('M-18 4C-12 18-4 24-4 34a14 14 0 0 1-28 0C-32 24-24 18-18 4z'),
    66,
  ),
  crane: spirit(
    -198,
    line('#3a2c22', 'M0-70v34M16-70l14 16-16 8', 3.4) +
      mane('M40-110C66-104 84-84 90-60L72-68 70-52 36-76z') +
      coat('M-14-190C-22-160-48-140-42-104C-36-60 36-56 58-92C44-126 6-126-12-126C-16-146 12-164 12-196z') +
      mane('M-16-184H11C6-166-4-158-10-146l-20-6z') +
      gold('M-22-206L-78-190-20-188z') +
      coat(disc(-4, -200, 23)) +
      inked('#d2402e', 'M-20-216Q-4-232 14-214Q-2-210-20-216z', 1) +
      eyes('sly', -8, -200, 9),
    coat('M6 8C-10-36-44-56-80-58L-68-42-78-36-60-24-68-14-46-8-50 4-26 6-24 18z') +
      mane('M-80-58L-68-42-78-36-60-24-68-14-46-8C-50-26-54-40-52-52z'),
    18,
  ),
  ghost: spirit(
    -150,
    shroud +
      mane(
        'M0-210C46-210 62-170 58-110L46-128 40-104C36-140 30-164 20-178L10-164 0-180-14-162-22-178C-36-160-40-136-42-104L-50-126-58-110C-62-170-44-210 0-210z',
      ) +
      inked('#23262d', 'M-26-204L-20-246H22L28-204Q0-212-26-204z') +
      gold(disc(0, -226, 9)) +
      eyes('glowing', -4, -150, 16) +
      inked('#24141a', 'M-4-132c9 0 9 18 0 18s-9-18 0-18z'),
    mitten,
  ),
  fierceImp: imp('fierce', fangs(-6, -136), twoHorns),
  loudImp: imp('round', `<g transform="translate(-6 -138) scale(2)">${fangs(0, 0)}</g>`, oneHorn),
  sleepyImp: imp('sleepy', smile(-6, -134) + cheeks(-140), twoHorns),
  slyImp: imp('sly', pout(-6, -132), oneHorn),
} satisfies Record<string, Body>;
