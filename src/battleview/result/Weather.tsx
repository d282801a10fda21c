import { color } from '#art/theme';
import { Box, type Node, Particles, type Ref } from '#engine';
import { art } from './art';

const Petals = ({ tint }: { tint: number }) => (
  <Particles
    picture={art.petal()}
    color={tint}
    rate={9}
    life={[3, 5]}
    speed={[60, 170]}
    direction={[235, 300]}
    spreadX={760}
    spreadY={900}
    size={[20, 10]}
    spin={[-160, 160]}
  />
);

/** Petals fall on a victory, and rain on a defeat. */
export const Weather = ({ bindFair, bindFoul }: { bindFair: Ref<Node>; bindFoul: Ref<Node> }) => (
  <Box y={260} width={0} height={0}>
    <Box bindNode={bindFair} width={0} height={0} active={false}>
      <Petals tint={color.goldLight} />
      <Petals tint={color.cinnabarLight} />
    </Box>
    <Particles
      bindNode={bindFoul}
      picture={art.rain()}
      color={0xb4c8dc}
      rate={90}
      life={[0.6, 0.9]}
      speed={[800, 1000]}
      direction={[258, 258]}
      spreadX={900}
      spreadY={1100}
      size={[64, 64]}
      opacity={130}
      active={false}
    />
  </Box>
);
