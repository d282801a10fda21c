import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Box, Component, clamp, type Node, prefab, Sprite } from '#engine';
import { ARROW, fieldArt } from './art';
import type { Line } from './places';

/** Units a second. */
const SPEED = 100;
/** An arrow fades in and out over this way. */
const FADING = 20;
const OPAQUE = 255;
/** Between the ends, this number of arrows share one picture: a full field has thousands. */
const RUN = 6;
/** One at the start and two at the end may be fading, and so stand alone. */
const FADERS = 3;

/** Some arrows in a row, from the index of the first. */
interface Run {
  readonly first: number;
  readonly count: number;
}

/** The faders first. The last full run may overlap the one before it. */
function runsOf(arrows: number): Run[] {
  const singles = (indexes: number[]) => indexes.map(first => ({ first, count: 1 }));
  const between = arrows - FADERS;
  if (between < RUN) return singles(Array.from({ length: arrows }, (_, index) => (index + arrows - 2) % arrows));
  const runs = Array.from({ length: Math.ceil(between / RUN) }, (_, index) => 1 + Math.min(RUN * index, between - RUN));
  return [...singles([arrows - 2, arrows - 1, 0]), ...runs.map(first => ({ first, count: RUN }))];
}

class LineIcon extends Component {
  image!: Sprite;
}

const lineIcon = prefab(LineIcon, f => <Sprite bind={f.image} width={ARROW.width} />);

/**
 * An attack: a trail to the defender. Along the player's own ones roll arrows; they move as one, and jump back by one gap.
 */
export class LunjiantaiBattlefieldLineItem extends Component {
  trail!: Sprite;
  arrows!: Node;

  init({ startPos, dis, angle, isSelf, isOwn }: Line): void {
    const side = isSelf ? 'left' : 'right';
    Object.assign(this.node, { ...startPos, angle });
    this.trail.picture = fieldArt.trail(side, isOwn);
    this.trail.node.height = dis;
    const runs = isOwn ? runsOf(Math.ceil(dis / ARROW.gap)) : [];
    UpdateLayoutItemList(this.arrows, lineIcon, runs, (node, { first, count }) => {
      Object.assign(node, { y: ARROW.gap * (first + (count - 1) / 2), height: ARROW.gap * count, opacity: OPAQUE });
      node.getComponent(LineIcon)!.image.picture = fieldArt.arrows(side, count);
    });
  }

  protected override update(seconds: number): void {
    const { arrows } = this;
    arrows.y = (arrows.y + SPEED * seconds) % ARROW.gap;
    for (const arrow of arrows.children.slice(0, FADERS)) {
      const way = arrows.y + arrow.y;
      arrow.opacity = OPAQUE * clamp(Math.min(way, this.trail.node.height - way) / FADING, 0, 1);
    }
  }
}

export const lineItem = prefab(LunjiantaiBattlefieldLineItem, f => (
  <Box width={0} height={0}>
    <Sprite bind={f.trail} width={4} height={0} anchorY={0} floating={true} />
    <Box bindNode={f.arrows} width={0} height={0} />
  </Box>
));
