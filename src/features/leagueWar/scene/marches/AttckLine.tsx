import { Box, type Color, Component, clamp, Nested, type Node, prefab, Sprite, type Vec2 } from '#engine';
import { isSelf } from '#ui/people/isSelf';
import { mapArt } from '../../art/mapArt';
import { calculateDistance, getAngleBetweenTwoPoints } from '../../match/SlgMapUitls';
import type { SlgMoveLineData } from '../../match/SlgMoveLineData';
import { type SlgMapPlayer, slgMapPlayer } from '../SlgMapPlayer';

/** The opacity of the line, and the size of the head. */
const OWN = { opacity: 255, size: 1 };
const OTHERS = { opacity: 190, size: 0.75 };

const smoothstep = (share: number): number => share * share * (3 - 2 * share);

/** An army on its sword, and what is left of its way. Its node stands on the target and points away from the start. */
export class AttckLine extends Component {
  icon!: Sprite;
  army!: Node;
  headNode!: Node;
  head!: SlgMapPlayer;
  private _march!: SlgMoveLineData;
  private _origin!: Vec2;
  private _length = 0;

  get march(): SlgMoveLineData {
    return this._march;
  }

  get origin(): Vec2 {
    return this._origin;
  }

  setLineData(march: SlgMoveLineData, start: Vec2, target: Vec2, color: Color): void {
    const { node } = this;
    this._march = march;
    this._origin = start;
    this._length = calculateDistance(start.x, start.y, target.x, target.y);
    node.position = target;
    node.angle = getAngleBetweenTwoPoints(start, target);
    this.headNode.angle = -node.angle;
    this.icon.tint = color;
    this.icon.node.opacity = this.look.opacity;
    this.head.setPlayerHeadData({ playerId: march.playerId, iconId: march.iconId, frameId: march.headFrame }, color);
  }

  /** Takes over a march that goes the same way at another pace. */
  updateLineData(march: SlgMoveLineData): void {
    this._march = march;
  }

  advance(now: number, markScale: number): void {
    const length = this.lengthAt(now);
    // By whole links, so that the line is not laid anew in every frame: the sword covers its end.
    const link = this.icon.picture!.height;
    this.icon.node.height = Math.floor(length / link) * link;
    this.army.y = -length;
    this.army.scale = markScale * this.look.size;
  }

  private get look(): typeof OWN {
    return isSelf(this._march.playerId) ? OWN : OTHERS;
  }

  private lengthAt(now: number): number {
    const { startTime, endTime } = this._march;
    const share = clamp((now - startTime) / (endTime - startTime), 0, 1);
    return this._length * (1 - smoothstep(share));
  }
}

export const attckLine = prefab(AttckLine, f => (
  <Box width={0} height={0}>
    <Sprite name="Way" bind={f.icon} picture={mapArt.chevron()} mode="tiled" anchorY={1} width={36} height={0} />
    <Box name="Army" bindNode={f.army} width={0} height={0}>
      <Sprite picture={mapArt.flyingSword()} scale={0.7} />
      <Box bindNode={f.headNode} width={0} height={0}>
        <Nested of={slgMapPlayer} bind={f.head} y={40} />
      </Box>
    </Box>
  </Box>
));
