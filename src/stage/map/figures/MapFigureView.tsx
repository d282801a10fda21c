import { color, textSize } from '#art/theme';
import { Box, Component, Label, prefab, Skeleton } from '#engine';

/** Scale of a role's skeleton, which fits tiles of 128. */
const ROLE_SCALE = 0.58;
/** Seconds in which standing passes into walking. */
const BLEND = 0.12;

/** The nodes of something that stands on a map. Its feet are at the node's place. */
export class MapFigureView extends Component {
  skeleton!: Skeleton;
  nameLabel!: Label;
}

/** A role, looking to the right. */
export const mapSpineNpcObject = prefab(MapFigureView, f => (
  <Box width={84} height={150} anchorY={0}>
    <Box width={0} height={0} scale={ROLE_SCALE}>
      <Skeleton bind={f.skeleton} mirrored={true} mix={BLEND} />
    </Box>
    <Label
      name="nameLabel"
      bind={f.nameLabel}
      y={166}
      fontSize={textSize.body}
      bold={true}
      color={color.goldLight}
      outlineColor={color.night}
      outlineWidth={5}
    />
  </Box>
));

/** An effect in its own size. */
export const mapSwitchMapObject = prefab(MapFigureView, f => (
  <Box width={160} height={220} anchorY={0}>
    <Skeleton bind={f.skeleton} />
    <Label name="nameLabel" bind={f.nameLabel} active={false} />
  </Box>
));
