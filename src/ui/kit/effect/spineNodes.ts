import { Node } from '#engine';
import { NodePoolManager } from '../pool/NodePoolManager';
import { SuperSpineKit } from './SuperSpineKit';

export interface SpineNodeOptions {
  readonly parent: Node;
  readonly bundleURL: string;
  readonly spineURL: string;
  readonly animation: string;
  readonly timeScale?: number;
  readonly loop?: boolean;
}

/** The pool for nodes of one skeleton: each has its own, so that a node that is used again needs no new parts. */
const poolOf = (path: string) => NodePoolManager.instance.getPoolByName(`spine ${path}`);

/**
 * Plays a skeleton on a node of its own under `parent`. Always settles: with nothing if the skeleton is missing or the
 * parent has gone meanwhile.
 */
export async function CreateSuperSpineNode(options: SpineNodeOptions): Promise<SuperSpineKit | undefined> {
  const { parent, bundleURL, spineURL, animation, timeScale = 1, loop = false } = options;
  const kit = poolOf(spineURL).get()?.getComponent(SuperSpineKit) ?? new Node('spine').addComponent(SuperSpineKit);
  kit.bundle = bundleURL;
  const isLoaded = await kit.updateSpinePath(spineURL);
  if (!isLoaded || !parent.isValid) {
    kit.node.destroy();
    return undefined;
  }
  kit.node.floating = true;
  parent.addChild(kit.node);
  kit.timeScale = timeScale;
  kit.setAnimation(0, animation, loop);
  return kit;
}

/** Takes a node of `CreateSuperSpineNode` off the screen: to be used again, or else for good. */
export function putSpineNode(node: Node, isKept = true): void {
  const kit = node.isValid ? node.getComponent(SuperSpineKit) : undefined;
  if (!kit || !isKept) {
    node.destroy();
    return;
  }
  kit.realSpine.setCompleteListener(undefined);
  kit.skeleton.clear();
  kit.mirrored = false;
  Object.assign(node, { x: 0, y: 0, angle: 0, scaleX: 1, scaleY: 1, opacity: 255, active: true });
  poolOf(kit.skeleton.path).put(node);
}
