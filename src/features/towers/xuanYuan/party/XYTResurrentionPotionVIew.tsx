import { space } from '#art/theme';
import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { prefab, Row } from '#engine';
import { KnownItem } from '#enums';
import { Counter } from '#ui/items/counters';
import { Alert } from '#ui/kit/alert';
import { Answers, Popup, Text } from '#ui/kit/look';
import { fallenFirst } from '../model/XuanYuanTaiInfo';
import { Roster, RosterView } from './RosterView';

export class XYTResurrentionPotionVIew extends RosterView {
  protected readonly order = fallenFirst;

  protected override onLoad(): void {
    super.onLoad();
    this.listen(dal.xuanYuan.eventManager.evtUseRecoverGoodsUpdate, () => Alert.show(Locale('xyt_tips_n_1')));
  }

  onClick_BtnSure(): void {
    dal.xuanYuan.useXuanYuanRecoverGoodsRequest();
  }
}

export default prefab(XYTResurrentionPotionVIew, f => (
  <Popup title="#xuanYuan.potion" height={820} gap={space.small}>
    <Roster bind={f.roleListView} />
    <Row gap={space.small}>
      <Text text="#xuanYuan.potionNote" size="small" tone="soft" grow={1} />
      <Counter itemId={KnownItem.XUANYUAN_POTION} />
    </Row>
    <Answers name="BtnSure" text="#xuanYuan.drink" />
  </Popup>
));
