import { color } from '#art/theme';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { Box, type Label, Nested, type Node, prefab, Sprite } from '#engine';
import { ECampType } from '#enums';
import { Badge, Text } from '#ui/kit/look';
import { Halo } from '../map/Halo';
import { campWords } from '../map/SYDTUpLiftUtil';
import { SYDTBaseMapLine, SYDTBaseMapPoint } from '../map/views';
import { topLevelOf } from '../rules/resonance';
import { type Bead, bead } from './Bead';

/** They have no level, and count as lit. */
const ROOT_IDS = [0, 1];

const rowOf = (pointId: number) => dal.tploader.homeGodResonanceMapTpl.getTpl(pointId)!;

export class SYDTMapGodPoint extends SYDTBaseMapPoint {
  bead!: Bead;
  halo!: Node;
  dot!: Node;
  level!: Label;

  updateView(): void {
    const { id } = this.info;
    const row = rowOf(id);
    const info = dal.secretPlace.homeGodResonanceInfo;
    const state = info.getPointActive(id);
    const top = topLevelOf(row);
    const isReached = top > 0 && (state === 'ACTIVE' || state === 'CAN_ACTIVE');
    this.bead.show(row);
    this.halo.active = isReached && state === 'CAN_ACTIVE';
    this.dot.active = isReached && dal.secretPlace.canRaiseGodPoint(row);
    this.level.text = isReached ? `${info.getPointInfo(id).level}/${top}` : '';
  }
}

export const godPoint = prefab(SYDTMapGodPoint, f => (
  <Box bindNode={f.touchNode} width={90} height={90}>
    <Halo bindNode={f.halo} width={136} height={136} />
    <Nested of={bead} bind={f.bead} />
    <Text bind={f.level} fontSize={24} tone="light" outlineColor={color.nightDeep} outlineWidth={5} y={-46} />
    <Badge bindNode={f.dot} right={0} top={0} />
  </Box>
));

export class SYDTMapGodLine extends SYDTBaseMapLine {
  checkPointActive(): boolean {
    const info = dal.secretPlace.homeGodResonanceInfo;
    return this.connectPointList.every(id => ROOT_IDS.includes(id) || info.getPointActive(id) === 'ACTIVE');
  }

  updateView(): void {
    // The root of the four schools belongs to none of them.
    const camp = this.connectPointList.map(id => rowOf(id).campType()).find(one => one in campWords) ?? ECampType.NONE;
    const word = this.checkPointActive() ? campWords[camp] : undefined;
    this.mineLine.path = PathConfig.FSS_WishGodLine.setValues(`sydt_bar_${word ?? 0}`);
  }
}

export const godLine = prefab(SYDTMapGodLine, f => <Sprite bind={f.mineLine} width={120} height={16} />);
