import { piece } from '#art/pieces';
import type { RankBox } from '#core/opening/rankHall';
import { Locale } from '#core/text/Locale';
import { Box, Button, Component, type Label, type Node, prefab, Sprite } from '#engine';
import type { ERankType } from '#enums';
import { Badge, Text } from '#ui/kit/look';
import { isFunctionOpen } from '#ui/kit/nav';
import { art } from '../art';
import { hasBoxDot, ownPlaceIn, tapBox } from '../box/boxes';
import { Halo } from './Halo';
import { boxTaskOf, isClaimable, isClaimed } from './tasks';

const looks = {
  waiting: { color: 0xfff8df, shines: false },
  active: { color: 0xffe56e, shines: true },
  claimable: { color: 0x81ff85, shines: true },
  claimed: { color: 0xffe56e, shines: false },
} as const;

function stateOf(type: ERankType): keyof typeof looks {
  const task = boxTaskOf(type);
  if (isClaimed(task)) return 'claimed';
  if (isClaimable(task)) return 'claimable';
  return ownPlaceIn(type) === 1 ? 'active' : 'waiting';
}

/** A box in the ring: it opens for whoever is first in its list at nine. */
export class TopRankBoxItem extends Component {
  icon!: Sprite;
  smallIcon!: Sprite;
  title!: Label;
  halo!: Node;
  /** A ray from the box to the middle of the ring. */
  ray!: Node;
  redPoint!: Node;

  updateView({ rankType, smallIcon, functionId, pos, angle }: RankBox): void {
    const state = stateOf(rankType);
    const { color, shines } = looks[state];
    this.node.name = `Box${rankType}`;
    this.node.position = pos;
    this.node.active = isFunctionOpen(functionId);
    this.smallIcon.path = smallIcon;
    this.icon.picture = state === 'claimed' ? art.openBox() : art.closedBox();
    this.title.text = Locale(state === 'waiting' ? `topRnak.jihuo.${rankType}` : `rank.${state}`);
    this.title.color = color;
    this.halo.active = shines;
    this.ray.active = shines;
    this.ray.angle = angle;
    this.redPoint.active = hasBoxDot(rankType);
    this.getComponent(Button)!.onClick = () => tapBox(rankType);
  }
}

export const boxItem = prefab(TopRankBoxItem, f => (
  <Box width={130} height={128} add={<Button pressedScale={0.95} />}>
    <Sprite bindNode={f.ray} picture={art.ray()} anchorY={0} />
    <Halo bindNode={f.halo} width={190} height={190} y={14} />
    <Sprite bind={f.icon} width={92} height={92} y={16} />
    <Sprite bind={f.smallIcon} width={48} height={48} x={-42} y={-4} />
    <Sprite path={piece.mark.time} width={180} height={30} centerX={0} bottom={0}>
      <Text bind={f.title} size="small" left={8} right={8} height={24} align="center" wrap={false} overflow="shrink" />
    </Sprite>
    <Badge bindNode={f.redPoint} right={12} top={6} />
  </Box>
));
