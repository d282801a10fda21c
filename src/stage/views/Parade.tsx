import type { MotionName } from '#art/figures/poses';
import { PathConfig } from '#core/PathConfig';
import { Box, Component, Nested, type NodeProps, prefab, type Ref } from '#engine';
import { SuperSpineKit } from '#ui/kit/effect';

const STEP = 76;
/** Every other one stands so far behind the others. */
const DEPTH = 20;
const FIGURE_SCALE = 0.5;

const figure = prefab(SuperSpineKit, () => <Box width={0} height={0} scale={FIGURE_SCALE} />);

/** Figures side by side, with their feet at the node. */
export class Parade extends Component {
  looksRight = false;

  show(images: readonly number[], motion: MotionName = 'stand'): void {
    for (const old of [...this.node.children]) old.destroy();
    for (const [index, image] of images.entries()) {
      const spine = figure.make();
      const y = (index % 2) * DEPTH;
      Object.assign(spine.node, { x: (index - (images.length - 1) / 2) * STEP, y, priority: -y });
      this.node.addChild(spine.node);
      spine.mirrored = this.looksRight;
      spine.updateSpinePath(PathConfig.getSpineRole(image));
      spine.setAnimation(0, motion, true);
    }
  }
}

const parade = prefab(Parade, () => <Box width={0} height={0} />);

export const Figures = ({ looksRight = false, ...props }: NodeProps & { looksRight?: boolean; bind?: Ref<Parade> }) => (
  <Nested of={parade} set={{ looksRight }} {...props} />
);
