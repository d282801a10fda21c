import type { Joints } from '../figures/motions';
import { type Box, boxOf, type Piece, type Rig } from '../figures/rig';
import { type Hand, inked, type Part } from '../ink/Pen';
import type { Hero, Limb, LimbName } from './Hero';
import { SHEET } from './illustration';

type Point = readonly [x: number, y: number];
type Size = readonly [wide: number, high: number];

/** How large each part of the sheet becomes in a figure that is 250 high. */
interface Build {
  readonly scale: number;
  /** Bodies and legs; heads; arms; hands and what they hold. */
  readonly body: Size;
  readonly head: number;
  readonly tresses: number;
  readonly arm: number;
  readonly hand: number;
  readonly isGuarding: boolean;
  readonly pen: Hand;
}

/** Small figures need a large head and bold lines. */
const inFight: Build = {
  scale: 0.355,
  body: [0.92, 0.7],
  head: 1.55,
  tresses: 1.3,
  arm: 0.86,
  hand: 1.06,
  isGuarding: true,
  pen: { weight: 2.2, isBold: true },
};

/** Seen from near, with every fold. */
const asBoss: Build = {
  scale: 0.31,
  body: [1, 1],
  head: 1.16,
  tresses: 1.1,
  arm: 1,
  hand: 1.04,
  isGuarding: true,
  pen: { weight: 1.5 },
};

const inPortrait: Build = {
  scale: 0.31,
  body: [1, 1],
  head: 1,
  tresses: 1,
  arm: 1,
  hand: 1,
  isGuarding: false,
  pen: {},
};

const joints: Joints = {
  'chest.scaleY': ({ breath }) => 1 + 0.025 * breath,
  'head.y': ({ breath }) => 2 * breath,
  'head.angle': ({ nod }) => nod,
  'lids.opacity': ({ lids }) => lids,
  'tresses.y': ({ breath }) => 2 * breath,
  'tresses.angle': ({ nod, flow }) => nod + flow * 0.2,
  'back.angle': ({ flow }) => flow * 0.5,
  'skirt.angle': ({ flow, lean }) => flow * 0.3 - lean * 0.08,
  'frontLeg.angle': ({ stride }) => -stride,
  'hindLeg.angle': ({ stride }) => stride,
  'armJoint.angle': ({ arm }) => -arm,
  'hand.angle': ({ arm, blade }) => arm + blade,
  'offArmJoint.angle': ({ offArm }) => offArm,
};

const MIDDLE = SHEET.width / 2;
/** Hands hang on arms, everything else on the hip. */
const armOf: Partial<Record<LimbName, 'arm' | 'offArm'>> = {
  arm: 'arm',
  hand: 'arm',
  offArm: 'offArm',
  offHand: 'offArm',
};
const hurtOf = (name: string): string => `${name}Hurt`;
const isHand = (name: LimbName): boolean => name === 'hand' || name === 'offHand';

function sizeOf(name: LimbName, { body, head, tresses, arm, hand }: Build): Size {
  if (name === 'head') return [head, head];
  if (name === 'tresses') return [tresses, tresses];
  if (isHand(name)) return [hand, hand];
  return armOf[name] ? [arm, arm] : body;
}

/** Where the figure stands, and what it looks like when it moves. */
function rigOf(hero: Hero, build: Build): Rig {
  const { scale, isGuarding } = build;
  const ground = hero.ground ?? SHEET.ground;
  const onBody = ([x, y]: Point): Point => [(x - MIDDLE) * build.body[0] * scale, (y - ground) * build.body[1] * scale];
  const shoulderOf = (name: 'arm' | 'offArm') => hero.limbs.find(limb => limb.name === name)!.joint;

  function pivotOf({ name, joint }: Limb): Point {
    if (!isHand(name)) return onBody(joint);
    const shoulder = shoulderOf(armOf[name]!);
    const [x, y] = onBody(shoulder);
    const long = build.arm * scale;
    return [x + (joint[0] - shoulder[0]) * long, y + (joint[1] - shoulder[1]) * long];
  }

  function pieceOf(limb: Limb, name: string, hand: Hand, box?: Box): Piece {
    const pivot = pivotOf(limb);
    const [wide, high] = sizeOf(limb.name, build).map(size => size * scale);
    const { joint } = limb;
    const matrix = { a: wide, b: 0, c: 0, d: high, tx: pivot[0] - joint[0] * wide, ty: pivot[1] - joint[1] * high };
    const placed: Part = pen => pen.within(matrix, () => limb.draw(pen));
    return {
      name,
      parent: armOf[limb.name] && `${armOf[limb.name]}Joint`,
      pivot,
      angle: isHand(limb.name) && isGuarding ? limb.guard : 0,
      box: box ?? boxOf(placed, hand),
      draw: () => inked(placed, hand),
    };
  }

  const pieces: Piece[] = [];
  for (const limb of hero.limbs) {
    const arm = armOf[limb.name];
    if (arm && !pieces.some(({ name }) => name === `${arm}Joint`)) {
      const { joint, guard = 0 } = hero.limbs.find(({ name }) => name === arm)!;
      pieces.push({ name: `${arm}Joint`, pivot: onBody(joint), angle: isGuarding ? guard : 0 });
    }
    const whole = pieceOf(limb, limb.name, build.pen);
    if (limb.hurt) {
      const hurt = pieceOf({ ...limb, draw: limb.hurt }, hurtOf(limb.name), build.pen);
      pieces.push({ ...whole, hurt: 'goes' }, { ...hurt, hurt: 'appears' });
    } else {
      pieces.push(whole);
    }
    if (limb.name !== 'head') continue;
    const eyes = eyesOf(hero, limb, whole.pivot, build);
    pieces.push({ ...pieceOf(limb, 'lids', { ...build.pen, isAsleep: true }, eyes), parent: 'head' });
  }
  const names = new Set(pieces.map(({ name }) => name));
  const moving = Object.entries(joints).flatMap(([track, value]) => {
    const [name, channel] = track.split('.');
    return [name, hurtOf(name)].filter(one => names.has(one)).map(one => [`${one}.${channel}`, value]);
  });
  return { defs: '', pieces, joints: Object.fromEntries(moving), scale: 1, idle: hero.idle };
}

/** The band of a head that changes when its eyes close. */
function eyesOf({ face }: Hero, { joint }: Limb, pivot: Point, { scale, head }: Build): Box {
  const size = scale * head;
  const [x, y] = [pivot[0] + (face[0] - joint[0]) * size, pivot[1] + (face[1] - joint[1]) * size];
  return [x - 40 * size, y - 7 * size, 74 * size, 27 * size];
}

export const fightRig = (hero: Hero, isBoss = false): Rig => rigOf(hero, isBoss ? asBoss : inFight);
export const portraitRig = (hero: Hero): Rig => rigOf(hero, inPortrait);
