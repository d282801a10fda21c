import { piece } from '#art/pieces';
import { dal } from '#core/dal';
import { Locale, LocaleFormat } from '#core/text/Locale';
import { Box, Button, type Label, type Node, prefab, Row, Sprite } from '#engine';
import { EWindowType } from '#enums';
import { SpineKit } from '#ui/kit/effect';
import { RedDot, Text, Title } from '#ui/kit/look';
import { isOpenOrTell } from '#ui/kit/nav';
import type { RedPointComponent } from '#ui/kit/RedPointComponent';
import { UIBasePanel } from '#ui/kit/UIBasePanel';
import { WindowKit } from '#ui/kit/WindowKit';
import { PLACE, places } from '../art/places';
import type { HomeTab, PlaceEffect, SpecialPlace } from '../SYDTConfig';

export function showEffect(item: Node, effect: PlaceEffect | undefined): void {
  item.active = effect !== undefined;
  if (!effect) return;
  const { path, animation, scale, y } = effect;
  Object.assign(item, { scale, y });
  SpineKit.createOrUpdate({ item, path, animation, loop: true });
}

/** One of the four halls on its rock. */
export class PlaceUnit extends UIBasePanel {
  bg!: Sprite;
  spKit!: Node;
  nameText!: Label;
  redPoint!: RedPointComponent;
  levelFlag!: Node;
  levelText!: Label;
  private _place!: SpecialPlace;
  private _select!: (tab: HomeTab) => void;

  initView(place: SpecialPlace, select: (tab: HomeTab) => void): void {
    this._place = place;
    this._select = select;
    this.bg.picture = places[place.res]();
    this.nameText.text = Locale(place.name);
    this.redPoint.updateTypeList([...place.redPointList]);
    this.levelFlag.active = place.tab === undefined;
    showEffect(this.spKit, place.effect);
  }

  updateView(): void {
    this.levelText.text = LocaleFormat('role.lv', dal.home.mainLevel);
  }

  onClick_BtnPlace(): void {
    const { systemFunctionId, tab } = this._place;
    if (systemFunctionId && !isOpenOrTell(systemFunctionId)) return;
    if (tab) this._select(tab);
    else WindowKit.instance.OpenWindow(EWindowType.SHUI_YUE_DONG_TIAN_TREE_UPGRADE);
  }
}

export const placeUnit = prefab(PlaceUnit, f => (
  <Box>
    <Sprite picture={places.isle(0)} width={200} height={150} anchorY={1} y={12} />
    <Sprite bind={f.bg} anchorY={0} y={-PLACE.foot} />
    <Box bindNode={f.spKit} />
    <Row add={<Sprite path={piece.mark.level} />} height={38} padding={[0, 16, 2, 16]} gap={6} y={-30}>
      <Title bind={f.nameText} size="body" tone="light" wrap={false} />
      <Text name="Level" bindNode={f.levelFlag} bind={f.levelText} size="small" tone="white" bold={true} wrap={false} />
      <RedDot bind={f.redPoint} />
    </Row>
    <Button name="BtnPlace" width={150} height={190} y={46} />
  </Box>
));
