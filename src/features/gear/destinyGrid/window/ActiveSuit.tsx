import { space } from '#art/theme';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { LocaleDesc, LocaleFormat } from '#core/text/Locale';
import { Button, Component, type Label, prefab, Sprite } from '#engine';
import type { RoleInfo } from '#roles/records';
import { CostRow, Text } from '#ui/kit/look';
import { openSuitTips } from '../suits/DestinyGridDesItem';

/** Names the suit that a role has made, if any; a tap shows all its levels. */
export class ActiveSuit extends Component {
  icon!: Sprite;
  label!: Label;

  updateView(role: RoleInfo): void {
    const [id] = dal.destinyGrid.getRoleSuitIds(role);
    this.node.active = id !== undefined;
    if (id === undefined) return;
    const suit = dal.tploader.destinyGridSuitTpl.getDestinyGridSuitTpl(id);
    this.icon.path = PathConfig.Img_destinyGrid_Btn.setValues(suit.suitId());
    this.label.text = LocaleFormat('destinyGrid.activeSuit', LocaleDesc(suit.suitName()), suit.level());
    this.getComponent(Button)!.onClick = () => openSuitTips(suit, role);
  }
}

export const activeSuit = prefab(ActiveSuit, f => (
  <CostRow height={46} gap={space.tight} add={<Button />}>
    <Sprite bind={f.icon} width={42} height={42} />
    <Text bind={f.label} tone="light" bold={true} wrap={false} />
  </CostRow>
));
