import { piece } from '#art/pieces';
import { Box, Component, prefab, Sprite } from '#engine';

const MOST_STARS = 6;
const STAR_SIZE = 18;
const SPACING = 15;
/** How much each further pair of stars is raised. */
const RISE = 5;

/** A boss's stars, on an arc. */
export class BossStars extends Component {
  stars!: Sprite[];

  show(count: number, isLit: boolean): void {
    for (const [index, star] of this.stars.entries()) {
      const fromMiddle = index - (count - 1) / 2;
      star.path = isLit ? piece.mark.star : piece.mark.star_empty;
      star.node.active = index < count;
      star.node.x = SPACING * fromMiddle;
      star.node.y = RISE * Math.floor(Math.abs(fromMiddle));
    }
  }
}

export const bossStars = prefab(BossStars, f => (
  <Box width={0} height={0}>
    {Array.from({ length: MOST_STARS }, () => (
      <Sprite bind={f.stars.each} width={STAR_SIZE} height={STAR_SIZE} />
    ))}
  </Box>
));
