import { piece } from '#art/pieces';
import { space } from '#art/theme';
import { FormatPower } from '#core/text/FormatCommonNum';
import { Component, type Label, prefab, Row, Sprite } from '#engine';
import { Text } from '#ui/kit/look';

/** Battle power on a dark strip, for any ground. */
export class PowerBadge extends Component {
  value!: Label;

  /** Large numbers are shortened, unless `format` is `String`. */
  show(power: number, format: (power: number) => string = FormatPower): void {
    this.value.text = format(power);
  }
}

export const powerBadge = prefab(PowerBadge, f => (
  <Row height={34} gap={space.tight} padding={[0, 16, 0, 14]} add={<Sprite path={piece.mark.time} />}>
    <Text text="#common.power" size="tiny" tone="white" />
    <Text bind={f.value} tone="light" bold={true} wrap={false} />
  </Row>
));
