import { piece } from '#art/pieces';
import { getCommonQualityColor } from '#art/roleColors';
import { space } from '#art/theme';
import { Box, Component, type Label, Nested, prefab, Row, Sprite } from '#engine';
import { Icon, type ItemIcon } from '#ui/items/icon';
import { IconText } from '#ui/items/icon/parts';
import type { RoleInfo } from '../records';

/** Two qualities share a frame's colour, so the name stands below it. */
class RoleAtQuality extends Component {
  icon!: ItemIcon;
  label!: Label;

  updateView(role: RoleInfo): void {
    this.icon.updateView(role.getItemIconParamsInfo());
    this.label.text = role.qualityName;
    this.label.color = getCommonQualityColor(role.quality, { isOutline: true });
    this.label.outlineColor = getCommonQualityColor(role.quality, { isOutline: true, isDarkColor: true });
  }
}

const roleAtQuality = prefab(RoleAtQuality, f => (
  <Box width={84} height={106}>
    <Icon bind={f.icon} scale={0.7} y={13} />
    <IconText bind={f.label} fontSize={22} y={-42} width={92} height={30} align="center" overflow="shrink" />
  </Box>
));

/** A role before a rise and after it. */
export class RiseStep extends Component {
  before!: RoleAtQuality;
  risen!: RoleAtQuality;

  updateView(role: RoleInfo, risen = role.copy({ quality: role.quality + 1 })): void {
    this.before.updateView(role);
    this.risen.updateView(risen);
  }
}

export const riseStep = prefab(RiseStep, f => (
  <Row gap={space.tight} justify="center">
    <Nested of={roleAtQuality} bind={f.before} />
    <Sprite path={piece.mark.next} width={26} />
    <Nested of={roleAtQuality} bind={f.risen} />
  </Row>
));
