import { Box, type Node, type Ref, Sprite, tween } from '#engine';
import { Moving } from '#ui/kit/effect/Moving';
import { pieceAt } from '#ui/kit/look/OnGround';
import { art, DUELLISTS } from '../art';

/** Seconds: forwards, back, and until it is the other one's turn. */
const BOUT = { lunge: 0.14, retreat: 0.36, pause: 1.1 };
const LUNGE = { x: 20, angle: 9 };
/** Whoever is struck at leans back. */
const PARRY = { x: -9, angle: -6 };

/** The two in the ring take turns for as long as one looks. `way` is where the other one stands. */
const fences = (way: 1 | -1) => (node: Node) => {
  const { x: home } = node;
  const bout = tween(node);
  for (const { x, angle } of way === 1 ? [LUNGE, PARRY] : [PARRY, LUNGE])
    bout
      .delay(BOUT.pause)
      .to(BOUT.lunge, { x: home + way * x, angle: -way * angle }, 'quadOut')
      .to(BOUT.retreat, { x: home, angle: 0 }, 'sineInOut');
  bout.repeat().start();
};

export const Fencers = ({ bindNode }: { bindNode: Ref<Node> }) => (
  <Box bindNode={bindNode}>
    <Sprite picture={art.duellist(0)} {...pieceAt(DUELLISTS[0], 0.3, 0.07)} add={<Moving way={fences(1)} />} />
    <Sprite picture={art.duellist(1)} {...pieceAt(DUELLISTS[1], 0.7, 0.07)} add={<Moving way={fences(-1)} />} />
  </Box>
);
