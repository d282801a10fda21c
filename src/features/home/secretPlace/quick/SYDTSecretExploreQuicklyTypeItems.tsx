import { Component, type Label, type Node, prefab, Row, Sprite } from '#engine';
import type { EHomeSecretPointType } from '#enums';
import type { SecretPlaceTask } from '#protocol/secretPlace';
import { CostRow, Text } from '#ui/kit/look';
import { pointPath, SYDT_getSecreAreaPointRes } from '../map/SYDTUpLiftUtil';

const COLORS = { red: 0xff5a5d, blue: 0x32c8f9, green: 0x64c267 };

/** For a dark ground. */
export function additionColor(addition: number): number {
  if (addition === 0) return COLORS.blue;
  return addition > 0 ? COLORS.green : COLORS.red;
}

/** A kind of point, with the number of its explorations and their average addition. */
export class SYDTSecretExploreQuicklyTypeItems extends Component {
  icon!: Sprite;
  totalAdd!: Node;
  countLabel!: Label;
  averageLabel!: Label;

  showIcon(kind: EHomeSecretPointType): void {
    this.icon.path = pointPath(SYDT_getSecreAreaPointRes(kind, true));
  }

  showAdd(tasks: readonly SecretPlaceTask[]): void {
    const sum = tasks.reduce((all, { rate }) => all + rate, 0);
    const percent = tasks.length > 0 ? Math.floor(sum / tasks.length / 100) : 0;
    this.totalAdd.active = true;
    this.countLabel.text = `x${tasks.length}`;
    this.averageLabel.text = `${percent}%`;
    this.averageLabel.color = additionColor(percent);
  }

  hideAdd(): void {
    this.totalAdd.active = false;
  }
}

export const typeItem = prefab(SYDTSecretExploreQuicklyTypeItems, f => (
  <Row gap={4}>
    <Sprite bind={f.icon} width={52} height={52} />
    <CostRow bindNode={f.totalAdd} height={26} gap={4} padding={[0, 8, 2, 8]}>
      <Text bind={f.countLabel} size="tiny" tone="white" />
      <Text bind={f.averageLabel} size="tiny" />
    </CostRow>
  </Row>
));
