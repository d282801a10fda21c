import { dal } from '#core/dal';
import { Locale, LocaleFormat } from '#core/text/Locale';
import { UIRoot } from '#core/UIRoot';
import { Column, type Label, prefab, type Ref, Row, Sprite } from '#engine';
import { EHomeSecretPointType as Kind } from '#enums';
import { type RewardRow, Rewards } from '#ui/items/RewardRow';
import { Alert } from '#ui/kit/alert';
import { Inset, Popup, PrimaryButton, Text, Title } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { pointPath, SYDT_getSecreAreaPointRes } from '../map/SYDTUpLiftUtil';
import { EXPLORE_KINDS } from '../rules/exploring';
import { thingsOf } from './gathered';

const showMapList = () => dal.secretPlace.evtAreaChangeView.trigger('MapList');

/** Sums up the map, and calls the roles back. */
export class SYDTRoleReturnWindow extends UIBaseWindow<undefined> {
  exploreProgress!: Label;
  findTresureAmount!: Label;
  exploreAmount!: Label;
  canvernAmount!: Label;
  awardLayout!: RewardRow;
  private _isReturning = false;

  protected override initView(): void {
    const map = dal.secretPlace.mapInfo;
    const passed = map.points.filter(point => map.checkPointCheckState(point.pointId()));
    const count = (kinds: readonly Kind[]) => passed.filter(point => kinds.includes(point.pointType())).length;
    const percent = passed.length > 0 ? (100 * passed.length) / map.points.length : 0;
    this.exploreProgress.text = LocaleFormat('home.secret.area.text.28', `${Number(percent.toFixed(2))}%`);
    this.findTresureAmount.text = LocaleFormat('home.secret.area.text.29', count([Kind.RELIC]));
    this.exploreAmount.text = LocaleFormat('home.secret.area.text.30', count(EXPLORE_KINDS));
    this.canvernAmount.text = LocaleFormat('home.secret.area.text.31', count([Kind.CAVERN]));
    this.awardLayout.node.active = map.goods.size > 0;
    this.awardLayout.show(thingsOf(map.goods.values()));
  }

  /** The end of the week closes the map. */
  protected override isStillThere(): boolean {
    return dal.secretPlace.currentSecretMapId > 0;
  }

  onClick_BtnSure(): void {
    this.handleReturnRole();
    this.leave();
  }

  /** On a finished map there is nothing left to stay for. */
  override onClose(): void {
    if (dal.secretPlace.checkCurrentMapIsFinish()) this.handleReturnRole();
  }

  private handleReturnRole(): void {
    const place = dal.secretPlace;
    if (this._isReturning) return;
    if (place.mapInfo.isExploring) {
      Alert.show(Locale('home.secret.area.text.42'));
      return;
    }
    this._isReturning = true;
    // The answer comes when this window is gone.
    place.evtAreaRoleReturnUpdate.once(showMapList, UIRoot.instance);
    place.fetchSecretPlaceComeBackRequest();
  }
}

const Tally = ({ kind, bind }: { kind: Kind; bind: Ref<Label> }) => (
  <Column align="center" width={148}>
    <Sprite path={pointPath(SYDT_getSecreAreaPointRes(kind, true))} width={104} height={104} />
    <Text bind={bind} size="small" />
  </Column>
);

export default prefab(SYDTRoleReturnWindow, f => (
  <Popup title="#secret.return.title">
    <Title bind={f.exploreProgress} size="heading" tone="gold" align="center" />
    <Inset>
      <Row justify="center">
        <Tally kind={Kind.RELIC} bind={f.findTresureAmount} />
        <Tally kind={Kind.GENERAL_EXPLORE} bind={f.exploreAmount} />
        <Tally kind={Kind.CAVERN} bind={f.canvernAmount} />
      </Row>
    </Inset>
    <Rewards bind={f.awardLayout} scale={0.8} width={480} justify="center" />
    <Text text="#secret.return.about" size="small" tone="soft" align="center" />
    <Row justify="center">
      <PrimaryButton name="BtnSure" text="#secret.return" />
    </Row>
  </Popup>
));
