import { PathConfig } from '#core/PathConfig';
import { Box, Component, type Label, prefab, Sprite } from '#engine';
import { Title } from '#ui/kit/look';

const MEDALS = 3;

/** A medal for the first three places, a number for the others, and "-" for none. It stands on paper. */
export class PlaceMark extends Component {
  medal!: Sprite;
  number!: Label;

  show(place: number, unranked = '-'): void {
    const hasMedal = place >= 1 && place <= MEDALS;
    this.medal.node.active = hasMedal;
    if (hasMedal) this.medal.path = PathConfig.Img_Rank.setValues(place);
    this.number.node.active = !hasMedal;
    this.number.text = place > 0 ? String(place) : unranked;
  }
}

export const placeMark = prefab(PlaceMark, f => (
  <Box width={64} height={72}>
    <Sprite bind={f.medal} width={64} active={false} />
    <Title bind={f.number} size="heading" tone="soft" width={64} align="center" wrap={false} overflow="shrink" />
  </Box>
));
