/*
 * Builds the limbs of a figure from a person's id: the traits choose outfit, girth and weapon, and
 * all drawings share one space with the feet at y 0. Each piece gets a pivot, a box and sometimes
 * a rest angle, while the joint functions turn a pose into movement. The weapon's arm is split
 * into a bare shoulder joint, a sleeve, and a weapon that brings its own hand, so their angles
 * must be changed together.
 */
import { person } from '../people/person';
import { backHair, head, personDefs } from '../people/portrait';
import type { Person } from '../people/traits';
import { mirrored } from '../shapes';
import type { Joints } from './motions';
import { backOf, outfitOf } from './outfits';
import { inked, line, moved, type Piece, type Rig } from './rig';
import { armOf, type Manner, WEAPON_BOX, weaponSvg } from './weapons';

const SHOULDER = -124;
/**
 * From the shoulder down to the grip, which puts the weapon's pivot at -124 + 50 = -74. The hand
 * spans 42 to 57 below the shoulder, so lifting it by this much leaves it round the grip, from -8
 * to 7.
 */
const REACH = 50;
/** Degrees that the weapon's arm is held forwards at rest, and that the weapon tips. */
const GUARD = 46;
/**
 * What is left of the weapon's angle at rest once the shoulder's -46 cancels GUARD: a cutting
 * weapon has 46 + 24 = 70, which nets 24.
 */
const tilts: Readonly<Record<Manner, number>> = { cut: 24, stab: 12, club: 16, shoot: 0, cast: 6 };

/**
 * The weapon hangs on the shoulder, so it adds back the arm that the shoulder subtracts. With arm
 * 105 and blade -75 the shoulder turns -105 and the weapon 30, which leaves -75: the blade alone
 * decides the tilt.
 */
const joints: Joints = {
  'chest.scaleY': ({ breath }) => 1 + 0.03 * breath,
  'head.y': ({ breath }) => 2.2 * breath,
  'head.angle': ({ nod }) => nod,
  'lids.opacity': ({ lids }) => lids,
  'tresses.y': ({ breath }) => 2.2 * breath,
  'tresses.angle': ({ nod, flow }) => nod + flow * 0.12,
  'back.angle': ({ flow }) => flow * 0.6,
  'skirt.angle': ({ flow, lean }) => flow * 0.3 - lean * 0.08,
  'frontLeg.angle': ({ stride }) => -stride,
  'hindLeg.angle': ({ stride }) => stride,
  'offArm.angle': ({ offArm }) => offArm,
  'shoulder.angle': ({ arm }) => -arm,
  'weapon.angle': ({ arm, blade }) => arm + blade,
};

const hand = inked('url(#skin)', 'M0 42c9 0 9 15 0 15s-9-15 0-15z', 1);

const leg = (name: string, x: number, angle: number): Piece => ({
  name,
  pivot: [x, -58],
  angle,
  box: [x - 22, -62, 38, 68],
  svg: moved(
    x,
    0,
    inked('#e9e2d0', 'M-9-60H9C13-44 10-32 7-24H-7C-11-34-12-46-9-60z') +
      inked('#2f2a2b', 'M-8-28H8L8-2H-15C-21-4-21-11-18-13C-14-8-8-10-7-14z') +
      line('#f4ecd8', 'M-15-1H8', 2.4) +
      line('#d9a63f', 'M-7-25H7', 2),
  ),
});

/** Portraits are painted in a square of 200, with the chin near 150. */
const atNeck = (svg: string) => `<g transform="translate(-62 -231) scale(.62)">${svg}</g>`;

/**
 * Being a woman is tested first, so a broad face widens only men.
 */
function girthOf({ isWoman, face }: Person): number {
  if (isWoman) return 0.88;
  return face === 'broad' ? 1.2 : 1;
}

export function personRig(id: number): Rig {
  const who = person(id);
  const { skirt, chest, sleeve } = outfitOf(who);
  const girth = girthOf(who);
  // Stretches about x 0 and leaves the boxes as they are: at 1.2, a chest drawn further than 33
  // from the middle would pass its box's edge at 40.
  const widened = (svg: string) => `<g transform="scale(${girth} 1)">${svg}</g>`;
  const side = Math.round(24 * girth);
  const [left, top, width, height] = WEAPON_BOX;
  // The lids are the whole head again with closed eyes, framed by a small box over the eyes, so
  // they must come after the head to cover it.
  const pieces: Piece[] = [
    { name: 'back', pivot: [0, -130], box: [-84, -250, 196, 244], svg: backOf(who, id) },
    { name: 'tresses', pivot: [0, -138], box: [-62, -236, 124, 160], svg: atNeck(backHair(who)) },
    leg('hindLeg', 12, 7),
    leg('frontLeg', -12, -7),
    {
      name: 'offArm',
      pivot: [side, SHOULDER],
      angle: 20,
      box: [side - 38, SHOULDER - 14, 58, 92],
      svg: moved(side, SHOULDER, mirrored(hand + sleeve)),
    },
    { name: 'skirt', pivot: [0, -88], box: [-64, -98, 128, 100], svg: widened(skirt) },
    { name: 'chest', pivot: [0, -84], box: [-40, -148, 80, 74], svg: widened(chest) },
    { name: 'head', pivot: [0, -138], box: [-62, -238, 124, 138], svg: atNeck(head(who)) },
    {
      name: 'lids',
      parent: 'head',
      pivot: [0, -160],
      box: [-21, -172, 42, 19],
      svg: atNeck(head({ ...who, eyes: 'closed' })),
    },
    { name: 'shoulder', pivot: [-side, SHOULDER], angle: -GUARD },
    {
      name: 'arm',
      parent: 'shoulder',
      pivot: [-side, SHOULDER],
      box: [-side - 20, SHOULDER - 14, 58, 92],
      svg: moved(-side, SHOULDER, sleeve),
    },
    {
      name: 'weapon',
      parent: 'shoulder',
      pivot: [-side, SHOULDER + REACH],
      angle: GUARD + tilts[armOf(who.weapon).manner],
      box: [left - side, top + SHOULDER + REACH, width, height],
      svg: moved(-side, SHOULDER + REACH, weaponSvg(who.weapon) + moved(0, -REACH, hand)),
    },
  ];
  return { defs: personDefs(who), pieces, joints, scale: who.isChild ? 0.84 : 1 };
}
