import { elements } from '#config/elements';
import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { prefab, Row, Sprite } from '#engine';
import { EHomeSecretPointType } from '#enums';
import { Alert } from '#ui/kit/alert';
import { Popup, PrimaryButton, Text } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { isMapOpen, type PointData } from '../area/openPoint';
import { art } from '../art';

/** The points that are not passed, and to which passed ones lead from the entrance. */
function frontier(): number[] {
  const map = dal.secretPlace.mapInfo;
  const entrances = map.points.filter(point => point.pointType() === EHomeSecretPointType.BORN);
  const seen = new Set(entrances.map(point => point.pointId()));
  for (const id of seen) {
    if (map.checkPointCheckState(id)) for (const next of elements(map.getPointTpl(id), 'connectPoint')) seen.add(next);
  }
  return [...seen].filter(id => !map.checkPointCheckState(id));
}

/** Shows the way to some point that is still to be done. */
export class SYDTCavernWindow extends UIBaseWindow<PointData> {
  protected override isStillThere(): boolean {
    return isMapOpen(this.initData);
  }

  onClick_BtnGo(): void {
    const candidates = frontier();
    const drawn = candidates.at(Math.floor(Math.random() * candidates.length));
    if (drawn === undefined) Alert.show(Locale('home.secret.area.text.45'));
    else this.initData.target?.jumpPointId(String(drawn), {});
    this.leave();
  }
}

export default prefab(SYDTCavernWindow, () => (
  <Popup title="#secret.cavern">
    <Sprite picture={art.cavern()} />
    <Text text="#secret.cavern.about" tone="soft" align="center" />
    <Row justify="center">
      <PrimaryButton name="BtnGo" text="#secret.cavern.go" />
    </Row>
  </Popup>
));
