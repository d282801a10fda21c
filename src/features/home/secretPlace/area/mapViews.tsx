import { piece } from '#art/pieces';
import { color, radius } from '#art/theme';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { countDown } from '#core/time/countDown';
import { countdownText } from '#core/time/FormatTimeString';
import { Box, Component, type Label, type Node, prefab, Row, Shapes, Sprite, type Timer } from '#engine';
import { EHomeSecretPointType } from '#enums';
import type { SecretPlaceTask } from '#protocol/secretPlace';
import { roleIcon } from '#roles/views/roleIcon';
import { Icon, type ItemIcon } from '#ui/items/icon';
import { LazyLayer } from '#ui/items/icon/LazyLayer';
import { Text } from '#ui/kit/look';
import { Halo } from '../map/Halo';
import {
  pointPath,
  type SecretPointState,
  SYDT_CheckSecretPointActive,
  SYDT_getSecreAreaPointRes,
} from '../map/SYDTUpLiftUtil';
import { SYDTBaseMapLine, SYDTBaseMapPoint } from '../map/views';

const OPACITY = { near: 255, far: 190 };
const PLATE = { kind: 'box', radius: radius.medium, fill: color.nightDeep, fillOpacity: 0.86 } as const;
/** From further away, a clock would reach into its neighbour's. */
const LARGEST_CLOCK = 1.5;

/** The role that explores a place, and its time. */
class Explorer extends Component {
  icon!: ItemIcon;
  clock!: Node;
  timeLabel!: Label;
}

const explorer = prefab(Explorer, f => (
  <Box width={0} height={0}>
    <Icon bind={f.icon} scale={0.54} x={46} y={38} />
    <Row bindNode={f.clock} height={30} padding={[0, 10, 2, 10]} y={-44} add={<Shapes shapes={[PLATE]} />}>
      <Text name="Time" bind={f.timeLabel} size="small" tone="white" bold={true} wrap={false} />
    </Row>
  </Box>
));

/** A place on the map, with the role that explores it. */
export class SYDTMapSecretAreaPoint extends SYDTBaseMapPoint {
  icon!: Sprite;
  halo!: Node;
  doneMark!: Node;
  explorerLayer!: Node;
  private readonly _explorer = new LazyLayer(explorer, () => this.explorerLayer, 0);
  private _clockScale = 1;
  private _timer: Timer | undefined;

  updateView(): void {
    const map = dal.secretPlace.mapInfo;
    const row = map.getPointTpl(this.info.id);
    if (!row) return;
    const state = SYDT_CheckSecretPointActive(row);
    this.icon.path = pointPath(SYDT_getSecreAreaPointRes(row.pointType(), state !== 'Lock'));
    this.icon.node.opacity = state === 'Active' || state === 'Lock_CanLook' ? OPACITY.near : OPACITY.far;
    this.halo.active = state === 'Lock_CanLook';
    this.doneMark.active = state === 'Active' && row.pointType() === EHomeSecretPointType.RELIC;
    this.showExplorer(map.getPointExploreInfo(this.info.id));
  }

  override showZoom(zoom: number): void {
    this._clockScale = Math.min(1 / zoom, LARGEST_CLOCK);
    if (this._explorer.isMade) this._explorer.layer.clock.scale = this._clockScale;
  }

  private showExplorer(task: SecretPlaceTask | undefined): void {
    this._timer?.stop();
    const shown = this._explorer.shownIf(task !== undefined);
    if (!task || !shown) return;
    shown.clock.scale = this._clockScale;
    shown.icon.updateView(roleIcon(task.roleId, { quality: task.roleQua }));
    this._timer = countDown(this, task.endTime, left => {
      shown.timeLabel.text = countdownText(left);
      shown.clock.active = left > 0;
      this.doneMark.active = left === 0;
    });
  }
}

export const secretPoint = prefab(SYDTMapSecretAreaPoint, f => (
  <Box bindNode={f.touchNode} width={120} height={120}>
    <Halo bindNode={f.halo} y={6} scale={1.15} />
    <Sprite bind={f.icon} width={128} height={128} />
    <Box bindNode={f.explorerLayer} width={0} height={0} />
    <Sprite name="Done" bindNode={f.doneMark} path={piece.mark.check} width={36} height={36} x={36} y={-8} />
  </Box>
));

function linePicture(ends: readonly SecretPointState[]): string {
  const are = (one: SecretPointState, other: SecretPointState) =>
    (ends[0] === one && ends[1] === other) || (ends[0] === other && ends[1] === one);
  if (are('Active', 'Active') || are('Active', 'Lock_CanLook')) return 'sydt_line_01';
  return are('Lock_CanLook', 'Can_Watch_Lock') ? 'sydt_line_02' : 'sydt_line_03';
}

export class SYDTMapSecretAreaLine extends SYDTBaseMapLine {
  updateView(): void {
    const ends = this.connectPointList.map(id => {
      const row = dal.secretPlace.mapInfo.getPointTpl(id);
      return row ? SYDT_CheckSecretPointActive(row) : 'Lock';
    });
    this.mineLine.path = PathConfig.FSS_SecretLine.setValues(linePicture(ends));
    this.node.scaleY = ends[0] === 'Lock' ? -1 : 1;
  }
}

export const secretLine = prefab(SYDTMapSecretAreaLine, f => <Sprite bind={f.mineLine} width={120} height={16} />);
