import type { Picture } from '../assets/Picture';
import { engine } from '../current';
import { Node } from '../scene/Node';
import { type EasingFunction, easingOf } from '../tween/easing';
import { Sprite } from '../visuals/Sprite';
import type { Channel, SkeletonAnimation, SkeletonData, SkeletonPart } from './SkeletonData';

/** The channels of a part, with what they are at rest. */
const REST: readonly [Channel, number][] = [
  ['x', 0],
  ['y', 0],
  ['angle', 0],
  ['scaleX', 1],
  ['scaleY', 1],
  ['opacity', 1],
];

/** The keys of one channel of a part. They are plain numbers, since each frame reads those of every moving part. */
interface Track {
  readonly slot: number;
  readonly times: Float64Array;
  readonly values: Float64Array;
  readonly easings: readonly EasingFunction[];
}

type Tracks = Map<SkeletonAnimation, readonly Track[]>;

/** A skill shows the same effect on six fighters in one frame: they share its tracks. */
const compiled = new WeakMap<SkeletonData, Tracks>();

/** The parts of a skeleton as nodes, and the pose in which they stand. */
export class Puppet {
  readonly node = new Node('puppet');
  readonly pictures = new Set<Picture>();
  private readonly nodes: Node[] = [];
  private readonly tracks: Tracks;
  private readonly pose: Float64Array;
  private readonly oldPose: Float64Array;
  private readonly atRest: Float64Array;
  private parts: readonly SkeletonPart[];

  constructor(
    private readonly path: string,
    private readonly data: SkeletonData,
  ) {
    this.node.floating = true;
    this.parts = data.parts;
    const byName = new Map<string, Node>();
    for (const part of data.parts) {
      const parent = part.parent === undefined ? this.node : byName.get(part.parent);
      if (!parent)
        throw new Error(`Part "${part.name}" of ${path} hangs on "${part.parent}", which does not come before`);
      const picture = pictureOf(path, part);
      if (picture) this.pictures.add(picture);
      const node = makePart(part, picture);
      parent.addChild(node);
      byName.set(part.name, node);
      this.nodes.push(node);
    }
    this.atRest = Float64Array.from(data.parts.flatMap(() => REST.map(([, value]) => value)));
    this.pose = this.atRest.slice();
    this.oldPose = new Float64Array(this.pose.length);
    this.tracks = compiled.get(data) ?? new Map();
    compiled.set(data, this.tracks);
    this.show();
  }

  /** Takes the pose of an animation at some time. With a share below 1, it is mixed with the pose that was kept. */
  take(animation: SkeletonAnimation, time: number, share: number): void {
    this.pose.set(this.atRest);
    for (const track of this.tracksOf(animation)) this.pose[track.slot] = valueAt(track, time);
    if (share < 1) {
      for (let i = 0; i < this.pose.length; i++) this.pose[i] = mix(this.oldPose[i], this.pose[i], share);
    }
    this.show();
  }

  /** Keeps the present pose, so that the next animation can begin from it. */
  keepPose(): void {
    this.oldPose.set(this.pose);
  }

  wear(isWorn: boolean): void {
    const { parts } = this.data;
    this.parts = isWorn ? parts.map(part => ({ ...part, ...part.worn })) : parts;
    this.show();
  }

  /** Multiplies the parts' own tints with a colour. */
  dye(color: number): void {
    for (const [i, node] of this.nodes.entries()) {
      const sprite = node.getComponent(Sprite);
      if (sprite) sprite.tint = multiply(this.data.parts[i].tint ?? 0xffffff, color);
    }
  }

  private show(): void {
    const { pose, parts } = this;
    for (let i = 0; i < this.nodes.length; i++) {
      const node = this.nodes[i];
      const part = parts[i];
      const slot = i * REST.length;
      node.x = (part.x ?? 0) + pose[slot];
      node.y = (part.y ?? 0) + pose[slot + 1];
      node.angle = (part.angle ?? 0) + pose[slot + 2];
      node.scaleX = (part.scaleX ?? 1) * pose[slot + 3] * (part.isWriting ? facingOf(node.parent) : 1);
      node.scaleY = (part.scaleY ?? 1) * pose[slot + 4];
      node.opacity = (part.opacity ?? 1) * pose[slot + 5] * 255;
    }
  }

  /** Most figures only stand, so a motion is read when it is first played. One that can't be read moves nothing. */
  private tracksOf(animation: SkeletonAnimation): readonly Track[] {
    const known = this.tracks.get(animation);
    if (known) return known;
    let tracks: readonly Track[] = [];
    try {
      tracks = this.compile(animation);
    } catch (error) {
      console.error(`An animation of ${this.path} cannot be played:`, error);
    }
    this.tracks.set(animation, tracks);
    return tracks;
  }

  private compile(animation: SkeletonAnimation): Track[] {
    return Object.entries(animation.tracks).map(([name, keys]) => {
      const dot = name.lastIndexOf('.');
      const part = this.data.parts.findIndex(one => one.name === name.slice(0, dot));
      const channel = REST.findIndex(([one]) => one === name.slice(dot + 1));
      if (part < 0 || channel < 0 || keys.length === 0) throw new Error(`The track "${name}" moves nothing`);
      return {
        slot: part * REST.length + channel,
        times: Float64Array.from(keys, ([time]) => time),
        values: Float64Array.from(keys, ([, value]) => value),
        easings: keys.map(([, , easing]) => easingOf(easing ?? 'linear')),
      };
    });
  }
}

const mix = (from: number, to: number, share: number) => from + (to - from) * share;

function multiply(one: number, other: number): number {
  const channel = (shift: number) => Math.round((((one >> shift) & 0xff) * ((other >> shift) & 0xff)) / 0xff) << shift;
  return channel(16) | channel(8) | channel(0);
}

/** -1 where what lies in a node is seen mirrored. */
function facingOf(node: Node | null | undefined): number {
  return node ? (node.scaleX < 0 ? -1 : 1) * facingOf(node.parent) : 1;
}

function valueAt({ times, values, easings }: Track, time: number): number {
  let next = 0;
  while (next < times.length && times[next] <= time) next++;
  if (next === 0) return values[0];
  if (next === times.length) return values[next - 1];
  const start = times[next - 1];
  return mix(values[next - 1], values[next], easings[next]((time - start) / (times[next] - start)));
}

export function pictureOf(path: string, { name, picture }: SkeletonPart): Picture | undefined {
  if (!picture) return undefined;
  return typeof picture === 'string' ? engine.assets.picture(picture) : engine.assets.part(`${path}#${name}`, picture);
}

function makePart(part: SkeletonPart, picture: Picture | undefined): Node {
  const node = new Node(part.name);
  node.setAnchor(part.anchorX ?? 0.5, part.anchorY ?? 0.5);
  if (!picture) return node;
  const sprite = node.addComponent(Sprite);
  sprite.picture = picture;
  sprite.tint = part.tint ?? 0xffffff;
  node.setSize(part.width ?? picture.width, part.height ?? picture.height);
  return node;
}
