import { goldBeams } from '#art/goldBeams';
import { Component, type NodeProps, Sprite } from '#engine';

/** Turns its node slowly, for ever. */
export class Turning extends Component {
  degreesPerSecond = 18;

  override get isOrnament(): boolean {
    return true;
  }

  protected override update(seconds: number): void {
    this.node.angle = (this.node.angle + this.degreesPerSecond * seconds) % 360;
  }
}

/** A wheel of light behind what is won. */
export const Halo = (props: NodeProps) => <Sprite picture={goldBeams()} add={<Turning />} {...props} />;
