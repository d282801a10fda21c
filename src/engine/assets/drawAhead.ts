import { engine } from '../current';
import type { Node } from '../scene/Node';
import { Pictured } from '../visuals/Pictured';
import type { Picture } from './Picture';

/** Seconds after which the game goes on without them. */
const PATIENCE = 3;

/** Completes when these pictures can be shown at once: for what replaces a whole scene. In tests they always can. */
export async function drawAhead(pictures: readonly Picture[], patience = PATIENCE): Promise<void> {
  const { assets, clock } = engine;
  const end = clock.now + patience;
  const isLacking = () => pictures.filter(picture => !assets.makeReady(picture)).length > 0;
  while (isLacking() && clock.now < end) await engine.laidOut();
}

/** The grounds that a node shows or will show, so that it need not come before them. */
export function groundsOf(node: Node): Picture[] {
  const own = node.components.flatMap(one => (one instanceof Pictured && one.picture?.isGround ? one.picture : []));
  return [...own, ...node.children.filter(({ active }) => active).flatMap(groundsOf)];
}
