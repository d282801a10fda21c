import { Component, type NodeProps, Sprite, tween } from '#engine';
import { art } from '../art';

const BREATH = { seconds: 0.9, faint: 110, bright: 255 };

class Breathing extends Component {
  protected override start(): void {
    const { seconds, faint, bright } = BREATH;
    tween(this.node).to(seconds, { opacity: faint }).to(seconds, { opacity: bright }).repeat().start();
  }
}

/** Glows behind a point that waits for the player. */
export const Halo = (props: NodeProps) => <Sprite name="Halo" picture={art.halo()} add={<Breathing />} {...props} />;
