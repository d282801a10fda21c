import { Box, Nested, prefab, Sprite } from '#engine';
import { narrowName, oneLine, outlined, Text } from '#ui/kit/look';
import { playerHead } from '#ui/people/PlayerHead';
import { art } from '../art';
import { Entrant } from '../Entrant';

/** A player on a podium. */
export class GodFightSeasonRankFirstItem extends Entrant {}

/** `tier` is 0 for the champion, 1 for the best four and 2 for the best eight. It stands on a dark ground. */
export const podiumSlot = (tier: number) =>
  prefab(GodFightSeasonRankFirstItem, f => (
    <Box width={140} height={180}>
      <Sprite picture={art.podium(tier)} width={140} height={60} top={76} />
      <Nested of={playerHead} name="BtnHead" bind={f.head} top={0} />
      <Text
        bind={f.nickName}
        size="small"
        tone="white"
        bold={true}
        width={136}
        bottom={17}
        align="center"
        {...outlined}
        {...narrowName}
      />
      <Text bind={f.zongName} size="tiny" tone="light" width={136} height={20} bottom={0} align="center" {...oneLine} />
    </Box>
  ));
