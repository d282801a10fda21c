import { space } from '#art/theme';
import { Component, prefab, Row } from '#engine';
import type { FightHurtInfo } from '#protocol/fight';
import type { ProgressProps } from '#ui/kit/look';
import { Fighter, type FighterCell } from '../FighterCell';
import { type MeasureBar, Measured } from '../MeasureBar';
import type { Measure } from '../sides';

/** A fighter with its damage or its healing. */
export class BattleDamageInfoItem extends Component {
  fighter!: FighterCell;
  bar!: MeasureBar;

  updateView(entry: FightHurtInfo, side: readonly FightHurtInfo[], measure: Measure): void {
    // Here everybody is to be recognised, fallen or not.
    this.fighter.updateView({ ...entry, alive: true });
    this.bar.updateView(entry, side, measure);
  }
}

const itemIn = (color: ProgressProps['color']) =>
  prefab(BattleDamageInfoItem, f => (
    <Row gap={space.small}>
      <Fighter bind={f.fighter} />
      <Measured bind={f.bar} width={142} color={color} tone="ink" />
    </Row>
  ));

export const selfItemPre = itemIn('azure');
export const emeryItemPre = itemIn('cinnabar');
