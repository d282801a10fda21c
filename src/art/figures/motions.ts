import type { SkeletonAnimation } from '#engine';
import type { Key } from '#engine/skeleton/SkeletonData';
import { moving } from '../tracks';
import { type Motion, type MotionName, motions, type Pose } from './poses';

/** For each track of a body: its value in a pose. */
export type Joints = Readonly<Record<string, (pose: Required<Pose>) => number>>;

// biome-ignore format: all are 0
const REST: Required<Pose> = { x: 0, y: 0, lean: 0, nod: 0, arm: 0, offArm: 0, blade: 0, stride: 0, flow: 0, breath: 0, aura: 0, fade: 0, lids: 0 };

const everyBody: Joints = {
  'hip.x': ({ x }) => x,
  'hip.y': ({ y }) => y,
  'hip.angle': ({ lean }) => lean,
  'shadow.x': ({ x }) => x,
  'aura.opacity': ({ aura }) => aura,
  'aura.angle': ({ aura }) => aura * 60,
  'root.opacity': ({ fade }) => 1 - fade,
};

/** The other names that screens know a motion by. */
const aliases: Partial<Record<MotionName, readonly string[]>> = {
  stand: ['idle', 'daiji', 'dazuo'],
  walk: ['walk2'],
  run: ['move'],
  attack: ['attack1', 'attack2'],
  skill: ['skill1', 'skill2', '*'],
  hit: ['hit1', 'hurt'],
  die: ['dead'],
  win: ['tiao'],
  xuruo: ['weak'],
};

function animationOf({ moments, hit }: Motion, joints: Joints, pace: number): SkeletonAnimation {
  const keysOf = (valueIn: Joints[string]): Key[] =>
    moments.map(([time, pose, easing = 'sineInOut']) => [time * pace, valueIn({ ...REST, ...pose }), easing]);
  let tracks: SkeletonAnimation['tracks'] | undefined;
  return {
    length: moments.at(-1)![0] * pace,
    /** Made when it is first played: most figures only stand. */
    get tracks() {
      tracks ??= moving(
        Object.fromEntries(Object.entries({ ...everyBody, ...joints }).map(([to, value]) => [to, keysOf(value)])),
      );
      return tracks;
    },
    events: hit === undefined ? [] : [[hit, 'hit']],
  };
}

/** All motions for one body, "stand" first. Blows take the same time whoever strikes them. */
export const animationsOf = (
  joints: Joints,
  pace: number,
  idle: Motion = motions.stand,
): Record<string, SkeletonAnimation> =>
  Object.fromEntries(
    (Object.keys(motions) as MotionName[]).flatMap(name => {
      const animation = animationOf(
        name === 'stand' ? idle : motions[name],
        joints,
        name === 'stand' || name === 'win' ? pace : 1,
      );
      return [name, ...(aliases[name] ?? [])].map(alias => [alias, animation]);
    }),
  );
