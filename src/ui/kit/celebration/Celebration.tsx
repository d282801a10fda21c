import { color, space } from '#art/theme';
import {
  Box,
  type Children,
  Column,
  Fill,
  type Label,
  type Node,
  type NodeProps,
  type Picture,
  type Ref,
  Row,
  Sprite,
} from '#engine';
import { SafeArea } from '../adapt/SafeArea';
import { Moving } from '../effect/Moving';
import { Divider, Scenery, Shade, Text, Title } from '../look';
import { AutoClose } from '../widgets/AutoClose';
import type { Arrival } from './arrivals';
import { art } from './art';

const STAGE = 520;
const DUSK = { width: 1400, height: 1500, above: 130 };
const PLAIN = 0.97;
const ON_GROUND = 0.16;

interface CelebrationProps extends NodeProps {
  /**
   * The place where it has happened: the background of the window below, without what lies on it. Without one, the
   * screen is dark.
   */
  ground?: Picture;
  bindGround?: Ref<Sprite>;
  /** What has grown, large. It stands round the middle of the stage, which is 640 wide. */
  scene: Children;
  stageHeight?: number;
  bindStage?: Ref<Node>;
}

/** A success: what has grown is the picture, and the gains stand below it in a column. A tap anywhere closes it. */
export const Celebration = ({
  ground,
  bindGround,
  scene,
  stageHeight = STAGE,
  bindStage,
  children,
}: CelebrationProps) => {
  const hasGround = Boolean(ground || bindGround);
  return (
    <Fill>
      {hasGround && <Scenery bind={bindGround} centerY={undefined} top={0} picture={ground} />}
      <Shade
        shapes={[{ kind: 'box', fill: color.nightDeep, fillOpacity: hasGround ? ON_GROUND : PLAIN }]}
        add={<AutoClose />}
      />
      <Fill add={<SafeArea />}>
        <Column centerX={0} top={0} bottom={0} width={640} gap={space.small} align="center">
          <Box grow={1} />
          <Box name="Stage" bindNode={bindStage} width={640} height={stageHeight}>
            {scene}
          </Box>
          <Box width={640} height={0}>
            {hasGround && (
              <Sprite picture={art.dusk()} width={DUSK.width} height={DUSK.height} centerX={0} top={-DUSK.above} />
            )}
          </Box>
          {children}
          <Text text="#fightresult_game_1" size="small" tone="white" opacity={150} />
          <Box grow={3} />
        </Column>
      </Fill>
    </Fill>
  );
};

/** Says what has happened. */
export const Headline = ({ text, bindText }: { text?: string; bindText?: Ref<Label> }) => (
  <Row height={58} gap={space.medium}>
    <Divider width={84} />
    <Title bind={bindText} text={text} fontSize={42} tone="light" wrap={false} />
    <Divider width={84} />
  </Row>
);

/** Brings its children in. */
export const Arrives = ({ way, children, ...props }: NodeProps & { way: Arrival }) => (
  <Box width={0} height={0} {...props}>
    <Box width={0} height={0} add={<Moving way={way} />}>
      {children}
    </Box>
  </Box>
);

/** A round light behind what is shown, in the colour `tint` and `size` wide. */
export const Halo = ({ tint, size, ...props }: NodeProps & { tint: number; size: number }) => (
  <Sprite picture={art.halo(tint)} width={size} height={size} {...props} />
);
