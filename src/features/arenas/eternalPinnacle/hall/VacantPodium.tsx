import { Box, type NodeProps, Sprite } from '#engine';
import { Text } from '#ui/kit/look';
import { NamePlate } from '#ui/people/NamePlate';
import { art as tournamentArt } from '../../godFight/art';
import { art } from '../art';

/**
 * A podium without a winner yet, with the prize on it. `tier` is 0 for the champion, 1 for the best four and 2 for the
 * best eight.
 */
export const VacantPodium = ({ tier, ...props }: NodeProps & { tier: number }) => (
  <Box width={140} height={168} {...props}>
    <Sprite picture={tournamentArt.podium(tier)} width={140} height={60} top={72} />
    <Sprite picture={art.prize(tier)} width={96} height={96} top={0} />
    <NamePlate bottom={0}>
      <Text text="#seats.empty" size="tiny" tone="light" wrap={false} />
    </NamePlate>
  </Box>
);
