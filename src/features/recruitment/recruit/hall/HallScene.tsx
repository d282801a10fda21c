import { dal } from '#core/dal';
import { Box, Component, Fill, Nested, type Picture, prefab, type Sprite } from '#engine';
import { type RolePaintingSpine, rolePaintingSpine } from '#roles/views';
import { Scenery } from '#ui/kit/look';
import { art } from '../art';
import { Effect, EffectPath } from '../art/Effect';
import { TERRACE_Y } from '../art/scenes';
import { rolesOfPool } from '../rules/draws';

/** From the back to the front; the two at the sides look outwards. */
const PLACES = [
  { x: 140, y: 14, scaleX: -0.92, scaleY: 0.92 },
  { x: -140, y: 14, scale: 0.92 },
  { y: -26, scale: 1.25 },
];

/** A terrace with the best roles of a pool standing on it. */
export class HallScene extends Component {
  backdrop!: Sprite;
  figures: RolePaintingSpine[] = [];

  show(picture: Picture, poolType: number): void {
    const best = rolesOfPool(dal.tploader, poolType);
    this.backdrop.picture = picture;
    for (const [index, figure] of this.figures.toReversed().entries()) {
      figure.node.active = index < best.length;
      if (figure.node.active) figure.updateSpine(best[index]);
    }
  }
}

export const hallScene = prefab(HallScene, f => (
  <Fill>
    <Scenery bind={f.backdrop} picture={art.normalScene()} />
    <Box y={TERRACE_Y}>
      {PLACES.map(place => (
        <Nested of={rolePaintingSpine} bind={f.figures.each} {...place} />
      ))}
    </Box>
    <Effect path={EffectPath.STARS} animation="rise" isLoop={true} y={120} />
  </Fill>
));
