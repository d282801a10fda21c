import { engine } from '../current';
import { type Children, type Element, flatten } from '../prefab/Element';
import type { Node } from '../scene/Node';
import { Pictured } from '../visuals/Pictured';
import { TileLayer } from '../visuals/tiled/TileLayer';
import { Picture } from './Picture';

/** Seconds to wait for pictures before the game goes on without them. */
export const PICTURE_SECONDS = 5;

/** Completes with `work`, which waits for pictures, or after `PICTURE_SECONDS` at the latest. */
export async function withPatience(work: Promise<unknown>): Promise<void> {
  const end = new Promise<void>(resolve => {
    const limit = engine.clock.after(PICTURE_SECONDS, resolve);
    work.finally(() => limit.stop()).catch(() => {});
  });
  await Promise.race([work, end]);
}

/**
 * Completes when these pictures can be shown at once: for what replaces a whole scene. Given as a function, they are asked
 * for again whenever all are there, since a scene grows while it is made. In tests they always can.
 */
export async function drawAhead(
  pictures: readonly Picture[] | (() => readonly Picture[]),
  seconds = PICTURE_SECONDS,
  /** Gets the share of the pictures that are ready. */
  onProgress?: (share: number) => unknown,
): Promise<void> {
  const { assets, clock } = engine;
  const end = clock.now + seconds;
  const isLacking = (picture: Picture) => !assets.makeReady(picture);
  while (true) {
    const all = typeof pictures === 'function' ? pictures() : pictures;
    let lacking = all.filter(isLacking);
    if (lacking.length === 0) return;
    while (lacking.length > 0) {
      onProgress?.(1 - lacking.length / all.length);
      if (clock.now >= end) return;
      await engine.laidOut();
      lacking = lacking.filter(isLacking);
    }
  }
}

/** All that a node shows or will show, but for what is hidden in it. */
export function picturesOf(node: Node): Picture[] {
  const own = node.components.flatMap(one => {
    if (one instanceof TileLayer) return [...one.pictures];
    return (one instanceof Pictured && one.picture) || [];
  });
  return [...own, ...node.children.filter(({ active }) => active).flatMap(picturesOf)];
}

/** The grounds that a layout names, before anything is made of it. */
export function groundsIn({ props, nested }: Element): Picture[] {
  const inside = flatten([props.add, props.children] as Children).flatMap(groundsIn);
  const own = props.picture instanceof Picture && props.picture.isGround ? [props.picture] : [];
  return [...own, ...(nested ? groundsIn(nested.root) : []), ...inside];
}

/** The grounds that a node shows. A scene waits for them before it appears. */
export const groundsOf = (node: Node): Picture[] => picturesOf(node).filter(({ isGround }) => isGround);
