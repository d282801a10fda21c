import type { SkeletonAnimation } from '#engine';

const stand: SkeletonAnimation = {
  length: 2.2,
  tracks: {
    'torso.scaleY': [
      [0, 1],
      [1.1, 1.025, 'sineInOut'],
      [2.2, 1, 'sineInOut'],
    ],
    'neck.y': [
      [0, 0],
      [1.1, 2.5, 'sineInOut'],
      [2.2, 0, 'sineInOut'],
    ],
    'far.angle': [
      [0, 0],
      [1.1, -5, 'sineInOut'],
      [2.2, 0, 'sineInOut'],
    ],
    'near.angle': [
      [0, 0],
      [1.1, 5, 'sineInOut'],
      [2.2, 0, 'sineInOut'],
    ],
  },
};

const run = (length: number, stride: number): SkeletonAnimation => ({
  length,
  tracks: {
    'left.angle': [
      [0, stride],
      [length / 2, -stride, 'sineInOut'],
      [length, stride, 'sineInOut'],
    ],
    'right.angle': [
      [0, -stride],
      [length / 2, stride, 'sineInOut'],
      [length, -stride, 'sineInOut'],
    ],
    'far.angle': [
      [0, -stride],
      [length / 2, stride, 'sineInOut'],
      [length, -stride, 'sineInOut'],
    ],
    'near.angle': [
      [0, stride * 0.6],
      [length / 2, -stride * 0.6, 'sineInOut'],
      [length, stride * 0.6, 'sineInOut'],
    ],
    'hip.y': [
      [0, 0],
      [length / 4, 5, 'sineOut'],
      [length / 2, 0, 'sineIn'],
      [(length * 3) / 4, 5, 'sineOut'],
      [length, 0, 'sineIn'],
    ],
    'hip.angle': [[0, 5]],
  },
});

/** Draws back, strikes down and returns; the blow lands at the event. */
const attack: SkeletonAnimation = {
  length: 0.7,
  tracks: {
    'near.angle': [
      [0, 0],
      [0.22, -115, 'quadOut'],
      [0.34, -56, 'quadIn'],
      [0.5, -50],
      [0.7, 0, 'sineInOut'],
    ],
    'weapon.angle': [
      [0, 0],
      [0.22, 50, 'quadOut'],
      [0.34, 135, 'quadIn'],
      [0.5, 130],
      [0.7, 0, 'sineInOut'],
    ],
    'hip.x': [
      [0, 0],
      [0.22, 10, 'quadOut'],
      [0.34, -34, 'quadIn'],
      [0.7, 0, 'sineInOut'],
    ],
    'hip.angle': [
      [0, 0],
      [0.22, -8],
      [0.34, 12, 'quadIn'],
      [0.7, 0, 'sineInOut'],
    ],
  },
  events: [[0.34, 'hit']],
};

/** Rises, gathers light and lets it go. */
const skill: SkeletonAnimation = {
  length: 1.2,
  tracks: {
    'hip.y': [
      [0, 0],
      [0.5, 34, 'cubicOut'],
      [0.8, 30],
      [1.2, 0, 'quadIn'],
    ],
    'near.angle': [
      [0, 0],
      [0.45, -150, 'cubicOut'],
      [0.7, -150],
      [0.82, -54, 'quadIn'],
      [1.2, 0, 'sineInOut'],
    ],
    'weapon.angle': [
      [0, 0],
      [0.45, 120, 'cubicOut'],
      [0.7, 125],
      [0.82, 135, 'quadIn'],
      [1.2, 0, 'sineInOut'],
    ],
    'far.angle': [
      [0, 0],
      [0.45, 130, 'cubicOut'],
      [0.8, 130],
      [1.2, 0, 'sineInOut'],
    ],
    'aura.opacity': [
      [0, 0],
      [0.5, 1],
      [0.85, 0.9],
      [1.1, 0],
    ],
    'aura.scaleX': [
      [0, 0.4],
      [0.85, 1.2, 'cubicOut'],
    ],
    'aura.scaleY': [
      [0, 0.4],
      [0.85, 1.2, 'cubicOut'],
    ],
    'aura.angle': [
      [0, 0],
      [1.2, 90],
    ],
  },
  events: [[0.82, 'hit']],
};

const hit: SkeletonAnimation = {
  length: 0.4,
  tracks: {
    'hip.x': [
      [0, 0],
      [0.08, 18, 'quadOut'],
      [0.4, 0, 'sineInOut'],
    ],
    'hip.angle': [
      [0, 0],
      [0.08, -12, 'quadOut'],
      [0.4, 0, 'sineInOut'],
    ],
    'root.opacity': [
      [0, 1],
      [0.08, 0.6],
      [0.2, 1],
    ],
  },
};

const die: SkeletonAnimation = {
  length: 0.9,
  tracks: {
    'hip.angle': [
      [0, 0],
      [0.55, -82, 'quadIn'],
      [0.7, -78],
      [0.9, -82],
    ],
    'hip.y': [
      [0, 0],
      [0.55, -34, 'quadIn'],
    ],
    'root.opacity': [
      [0, 1],
      [0.55, 1],
      [0.9, 0.5],
    ],
  },
};

const win: SkeletonAnimation = {
  length: 1.1,
  tracks: {
    'hip.y': [
      [0, 0],
      [0.3, 24, 'quadOut'],
      [0.6, 0, 'quadIn'],
      [1.1, 0],
    ],
    'near.angle': [
      [0, -140],
      [0.55, -160, 'sineInOut'],
      [1.1, -140, 'sineInOut'],
    ],
    'weapon.angle': [[0, 120]],
  },
};

/** Out of breath. */
const weak: SkeletonAnimation = {
  length: 1.4,
  tracks: {
    'hip.angle': [
      [0, 12],
      [0.7, 15, 'sineInOut'],
      [1.4, 12, 'sineInOut'],
    ],
    'neck.angle': [
      [0, 14],
      [0.7, 18, 'sineInOut'],
      [1.4, 14, 'sineInOut'],
    ],
    'near.angle': [[0, 18]],
  },
};

const still = { 'aura.opacity': [[0, 0]] } as const;

/** What screens and fights ask a character to do, with the other names that they know it by. */
const moves: readonly (readonly [animation: SkeletonAnimation, ...names: string[]])[] = [
  [stand, 'stand', 'idle', 'daiji', 'dazuo'],
  [run(0.9, 22), 'walk', 'walk2'],
  [run(0.6, 34), 'run', 'move', 'back'],
  [attack, 'attack', 'attack1', 'attack2'],
  [skill, 'skill', 'skill1', 'skill2', '*'],
  [hit, 'hit', 'hit1', 'hurt'],
  [die, 'die', 'dead'],
  [win, 'win', 'tiao'],
  [weak, 'xuruo', 'weak'],
];

export const characterMoves: Readonly<Record<string, SkeletonAnimation>> = Object.fromEntries(
  moves.flatMap(([animation, ...names]) =>
    names.map(name => [name, { ...animation, tracks: { ...still, ...animation.tracks } }]),
  ),
);
