import type { Easing } from '#engine/tween/easing';

/** How far a figure is from standing at rest. Each kind of body says which of its limbs follow. */
export interface Pose {
  /** Forwards is negative. */
  readonly x?: number;
  readonly y?: number;
  /** Degrees that the body tips forwards. */
  readonly lean?: number;
  readonly nod?: number;
  /** Degrees that the weapon's arm is raised, and the other one. */
  readonly arm?: number;
  readonly offArm?: number;
  /** Degrees that the weapon tips forwards, whatever the arm does. */
  readonly blade?: number;
  /** Degrees between the legs. */
  readonly stride?: number;
  /** Degrees that hair, cloth and tails are blown back. */
  readonly flow?: number;
  /** 0 to 1: breath drawn in, light round the body, how far it has faded. */
  readonly breath?: number;
  readonly aura?: number;
  readonly fade?: number;
  /** 1 closes the eyes. */
  readonly lids?: number;
}

export type Moment = readonly [time: number, pose: Pose, easing?: Easing];

export interface Motion {
  readonly moments: readonly Moment[];
  /** Seconds until the blow lands or the missile leaves. */
  readonly hit?: number;
}

/** Wind-up, blow, a moment's hold and the way back. */
const blow = (windUp: Pose, strike: Pose, hit: number, length: number): Motion => ({
  hit,
  moments: [
    [0, {}],
    [hit - 0.07, windUp, 'quadOut'],
    [hit, strike, 'quadIn'],
    [hit + (length - hit) * 0.4, strike],
    [length, {}],
  ],
});

export const swinging = (length: number, one: Pose, other: Pose): Motion => ({
  moments: [
    [0, one],
    [length / 2, other],
    [length, one],
  ],
});

/** Swings, and closes its eyes for a moment. */
export const blinking = (length: number, one: Pose, other: Pose): Motion => ({
  moments: [
    [0, one],
    [length * 0.45, other],
    [length * 0.5, { ...other, lids: 1 }],
    [length * 0.55, other],
    [length, one],
  ],
});

function gait(length: number, stride: number, lean: number): Motion {
  const step = (way: number, y: number): Pose => ({
    y,
    lean,
    stride: way * stride,
    arm: way * -8,
    offArm: 14 + way * 16,
    flow: Math.abs(lean) + y,
  });
  return { moments: [1, 0, -1, 0, 1].map((way, i) => [(length * i) / 4, step(way, way === 0 ? 6 : 0), 'linear']) };
}

const lunge: Pose = { x: -30, y: -5, lean: 13, stride: 26, offArm: 45, flow: 16 };
/** The first moment of whoever is struck: thrown back by the blow. */
const struck: Pose = { x: 5, lean: -16, nod: -13, arm: 28, offArm: 44, flow: -16, lids: 1 };
const fallen: Pose = { x: 24, y: -40, lean: -84, nod: -10, arm: -20, offArm: 20, blade: 50, stride: 10, lids: 1 };

// biome-ignore format: one motion a line reads better
export const motions = {
  stand: swinging(2.2, { flow: -2 }, { breath: 1, arm: 5, offArm: 4, blade: -3, nod: -1.5, flow: 3 }),
  walk: gait(0.9, 20, 3),
  run: gait(0.5, 34, 11),
  back: swinging(0.4, { lean: -9, y: 6, stride: -14, offArm: 25, flow: -8 }, { lean: -9, y: 14, stride: -8, offArm: 35, flow: -12 }),

  attack: blow({ x: 12, lean: -10, arm: 105, blade: -75, offArm: -8, flow: -6 }, { ...lunge, arm: 18, blade: 85 }, 0.2, 0.5),
  thrust: blow({ x: 20, lean: -7, arm: -42, blade: 82, flow: -6 }, { ...lunge, x: -42, arm: 55, blade: 66 }, 0.2, 0.5),
  shoot: blow({ x: 6, lean: -6, arm: 44, blade: 4, offArm: 85, stride: 16 }, { x: 14, lean: -10, arm: 54, blade: 2, offArm: 55, stride: 16, flow: 10 }, 0.26, 0.58),
  cast: blow({ x: 8, y: 8, lean: -8, arm: -14, offArm: 70, aura: 0.4 }, { x: -14, lean: 8, arm: 58, blade: 22, offArm: 30, stride: 14, flow: 14 }, 0.24, 0.55),
  /** Leaps, and comes down with the blow. */
  smash: blow({ x: 14, y: 95, lean: -18, arm: 120, blade: -95, offArm: 90, stride: -18, aura: 0.8, flow: -10 }, { ...lunge, y: -12, lean: 24, arm: 22, blade: 78 }, 0.32, 0.8),
  /** Three quick cuts; the first lands at the hit. */
  combo: {
    hit: 0.2,
    moments: [
      [0, {}],
      [0.13, { x: 10, lean: -8, arm: 100, blade: -70 }],
      [0.2, { ...lunge, arm: 15, blade: 90 }, 'quadIn'],
      [0.36, { ...lunge, y: 14, lean: -4, arm: 105, blade: -50 }, 'quadIn'],
      [0.52, { ...lunge, x: -42, arm: 30, blade: 80 }, 'quadIn'],
      [0.72, { ...lunge, arm: 30, blade: 80 }],
      [0.95, {}],
    ],
  },
  /** Draws in light before a great skill. */
  gather: { moments: [[0, {}], [0.25, { y: -5, lean: 5, nod: 8, arm: -20, offArm: 25, stride: 12, flow: -4, aura: 0.4 }, 'quadOut'], [0.8, { y: 5, lean: -6, nod: -8, arm: 62, offArm: 70, stride: 12, flow: 22, aura: 1 }], [1.4, { y: 6, lean: -7, nod: -8, arm: 66, offArm: 74, stride: 12, flow: 26, aura: 1 }]] },
  /** Rises, gathers light and lets it go. */
  skill: blow({ y: 40, lean: -5, nod: -7, arm: 100, blade: -10, offArm: 105, aura: 1, flow: 14 }, { x: -10, y: 28, lean: 9, arm: 55, blade: 35, offArm: 45, aura: 0.7, flow: 22 }, 0.6, 1.05),
  /** Bows over folded hands, then opens the arms. */
  bless: blow({ y: 6, lean: 4, nod: 12, arm: -34, offArm: -48, aura: 0.6, lids: 1 }, { y: 24, lean: -5, nod: -8, arm: 70, offArm: 90, aura: 1, flow: 14 }, 0.5, 1),

  hit: { moments: [[0, struck], [0.1, { ...struck, x: 10, lean: -20 }, 'quadOut'], [0.3, {}]] },
  die: { moments: [[0, struck], [0.14, { ...struck, x: 16, y: 20, lean: -34 }, 'quadOut'], [0.42, fallen, 'quadIn'], [0.5, { ...fallen, y: -33 }, 'quadOut'], [0.62, fallen, 'quadIn']] },
  win: swinging(0.9, { arm: 85, blade: -8, offArm: 30, nod: -5 }, { y: 22, arm: 100, blade: -14, offArm: 85, nod: -8, stride: 12, flow: 12 }),

  xuruo: swinging(1.3, { y: -7, lean: 12, nod: 12, arm: -16, blade: 45, offArm: -12, stride: 10 }, { y: -5, lean: 15, nod: 17, arm: -12, blade: 45, offArm: -14, stride: 10, breath: 1 }),
  stunned: swinging(1.2, { x: -6, lean: 8, nod: 13, arm: -26, blade: 50, offArm: -6 }, { x: 6, lean: -8, nod: -13, arm: -16, blade: 40, offArm: 12 }),
  frozen: { moments: [[0, { lean: -7, nod: -6, arm: 24, offArm: 34, stride: 10 }], [1, { lean: -7, nod: -6, arm: 24, offArm: 34, stride: 10 }]] },
  asleep: swinging(2.8, { y: -12, lean: 6, nod: 24, arm: -28, blade: 55, offArm: -14, stride: 30, lids: 1 }, { y: -11, lean: 4, nod: 16, arm: -26, blade: 55, offArm: -12, stride: 30, breath: 1, lids: 1 }),
} satisfies Record<string, Motion>;

export type MotionName = keyof typeof motions;
