import type { ServerEntry } from '#app/http/ServerList';
import { I18nSprite } from '#core/assets/i18nSprite';
import { Column, Component, type Label, Nested, prefab, RichText } from '#engine';
import { ListRow, Text } from '#ui/kit/look';
import { type PlayerHead, playerHead } from '#ui/people/PlayerHead';
import { nameText, showMark, statusText } from './serverLook';

/** A server with the role that the account has there. */
export class MyselfServerItem extends Component {
  serverName!: RichText;
  playerName!: Label;
  playerHead!: PlayerHead;
  serverIcon!: I18nSprite;

  updateItemData(server: ServerEntry): void {
    const { playerId = 0, playerName = '', useIcon = 0, useFrame = 0, level = 0 } = server;
    const remark = statusText(server);
    this.serverName.text = nameText(server, remark && `  ${remark}`);
    showMark(this.serverIcon, server);
    const hasRole = playerId > 0;
    this.playerName.node.active = hasRole;
    this.playerHead.node.active = hasRole;
    if (!hasRole) return;
    this.playerName.text = playerName;
    this.playerHead.updateView({ playerId, useIcon, useFrame, level });
  }
}

export const myselfServerItem = prefab(MyselfServerItem, f => (
  <ListRow width={548}>
    <Nested of={playerHead} bind={f.playerHead} />
    <Column grow={1} gap={8}>
      <Text bind={f.playerName} bold={true} />
      <RichText bind={f.serverName} fontSize={19} />
    </Column>
    <I18nSprite bind={f.serverIcon} />
  </ListRow>
));
