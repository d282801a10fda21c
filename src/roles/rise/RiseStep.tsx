import { piece } from '#art/pieces';
import { space } from '#art/theme';
import { Component, prefab, Row, Sprite } from '#engine';
import { Icon, type ItemIcon } from '#ui/items/icon';
import type { RoleInfo } from '../records';

const SCALE = 0.7;

/** A role's icon before a rise and after it. */
export class RiseStep extends Component {
  before!: ItemIcon;
  risen!: ItemIcon;

  updateView(role: RoleInfo, risen = role.copy({ quality: role.quality + 1 })): void {
    this.before.updateView(role.getItemIconParamsInfo());
    this.risen.updateView(risen.getItemIconParamsInfo());
  }
}

export const riseStep = prefab(RiseStep, f => (
  <Row gap={space.tight} justify="center">
    <Icon bind={f.before} scale={SCALE} />
    <Sprite path={piece.mark.next} width={26} />
    <Icon bind={f.risen} scale={SCALE} />
  </Row>
));
