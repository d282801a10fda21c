import { piece } from '#art/pieces';
import { space } from '#art/theme';
import { dal } from '#core/dal';
import { Column, prefab, Row, Sprite } from '#engine';
import type { PreachPosInfo } from '#protocol/preachArea';
import { Icon, type ItemIcon } from '#ui/items/icon';
import { Answers, Inset, Popup, Text } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { EMosaicOperation } from './rules';

/** Asks before a role leaves its slot. */
export class ChuanDaoPingXieXiaWindow extends UIBaseWindow<{ readonly posInfo: PreachPosInfo }> {
  now!: ItemIcon;
  afterwards!: ItemIcon;

  protected override onLoad(): void {
    super.onLoad();
    const { roleId, originLevel } = this.initData.posInfo;
    const role = dal.role.getRoleInfo(roleId);
    if (!role) return;
    this.now.updateView(role.getItemIconParamsInfo({ roleOptions: { genius: role.genius, isArea: true } }));
    this.afterwards.updateView(role.getItemIconParamsInfo({ level: originLevel }));
  }

  onClick_BtnOK(): void {
    const { roleId, pos } = this.initData.posInfo;
    dal.preachArea.mosaicRequest(EMosaicOperation.REMOVE, roleId, pos);
    this.leave();
  }
}

export default prefab(ChuanDaoPingXieXiaWindow, f => (
  <Popup title="#preach.leave">
    <Inset>
      <Row gap={space.large} justify="center">
        <Icon bind={f.now} scale={0.9} />
        <Column align="center" gap={space.tight}>
          <Text text="#chuandaoping_game_41" size="small" tone="soft" wrap={false} />
          <Sprite path={piece.mark.next} width={28} />
        </Column>
        <Icon bind={f.afterwards} scale={0.9} />
      </Row>
    </Inset>
    <Text text="#chuandaoping_game_42" align="center" />
    <Text text="#chuandaoping_game_43" size="small" tone="cinnabar" align="center" />
    <Answers />
  </Popup>
));
