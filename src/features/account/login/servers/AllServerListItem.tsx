import type { ServerEntry } from '#app/http/ServerList';
import { space } from '#art/theme';
import { I18nSprite } from '#core/assets/i18nSprite';
import { Locale } from '#core/text/Locale';
import { Column, prefab, RichText, Row, Sprite } from '#engine';
import { ListViewItem } from '#ui/kit/list';
import { ListRow } from '#ui/kit/look';
import { realmOf, VIEW } from './art';
import { chooseServer, isStillClosed } from './chooseServer';
import { nameText, showMark, statusText } from './serverLook';

/** A server in the list of all. */
export class AllServerListItem extends ListViewItem<ServerEntry> {
  view!: Sprite;
  serverName!: RichText;
  icon!: I18nSprite;
  private _server: ServerEntry | undefined;

  override OnInitItem(servers: readonly ServerEntry[]): void {
    const server = servers[this._index];
    this._server = server;
    const remark = isStillClosed(server) ? Locale('server.open.soon') : statusText(server);
    this.serverName.text = nameText(server, remark && `  ${remark}`);
    this.view.picture = realmOf(server.serverId);
    showMark(this.icon, server);
  }

  override handleTouchEnd(): void {
    if (this._server) chooseServer(this._server);
  }
}

export const allServerListItem = prefab(AllServerListItem, f => (
  <ListRow width={380} height={208} padding={[6, 16, 6, 16]}>
    <Column grow={1} gap={space.tight}>
      <Sprite bind={f.view} {...VIEW} />
      <Row height={40} gap={space.small}>
        <RichText bind={f.serverName} grow={1} />
        <I18nSprite bind={f.icon} />
      </Row>
    </Column>
  </ListRow>
));
