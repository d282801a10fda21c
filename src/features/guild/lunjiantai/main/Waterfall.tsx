import { Box, Particles, Sprite } from '#engine';
import { onPlace, pieceAt } from '#ui/kit/look/OnGround';
import { art, BEFORE_FALL } from '../art';

/** The water of the gorge, which falls behind the sword and the bridge. */
export const Waterfall = () => (
  <Box width={0} height={0}>
    <Particles
      {...onPlace(360, 80)}
      picture={art.streak()}
      follow={true}
      rate={18}
      life={[0.7, 0.76]}
      direction={[270, 270]}
      speed={[480, 620]}
      spreadX={176}
      size={[80, 80]}
    />
    <Sprite picture={art.beforeFall()} {...pieceAt(BEFORE_FALL)} />
  </Box>
);
