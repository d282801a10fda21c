import type { ServerEntry } from '#app/http/ServerList';
import { piece } from '#art/pieces';
import { PathConfig } from '#core/PathConfig';
import { Button, Component, type Label, prefab, Row, Sprite } from '#engine';
import { Text } from '#ui/kit/look';

/** The server that the login goes to. */
export class LoginServerPanel extends Component {
  servername!: Label;
  serverStateIcon!: Sprite;

  updateView({ serverId, openServer, status, name }: ServerEntry): void {
    console.log(`当前服务器ID:${serverId},是否开放:${openServer},服务器状态:${status}`);
    this.servername.text = name;
  }
}

export const loginServerPanel = prefab(LoginServerPanel, f => (
  <Row
    name="BtnServer"
    height={60}
    gap={12}
    padding={[0, 30, 4, 30]}
    add={[<Sprite path={piece.panel.tips} />, <Button pressedScale={0.96} />]}
  >
    <Sprite bind={f.serverStateIcon} path={PathConfig.Img_RoleEquip_HardeningAttrDian.setValues(2)} />
    <Text bind={f.servername} text="#login.noServer" size="heading" tone="white" />
    <Text text="#login.chooseServer" size="small" tone="light" />
  </Row>
));
