import type { ServerEntry } from '#app/http/ServerList';
import { I18nSprite } from '#core/assets/i18nSprite';
import { Locale } from '#core/text/Locale';
import { prefab, RichText } from '#engine';
import { ListViewItem } from '#ui/kit/list';
import { ListRow } from '#ui/kit/look';
import { chooseServer, isStillClosed } from './chooseServer';
import { nameText, showMark, statusText } from './serverLook';

/** A server in the list of all. */
export class AllServerListItem extends ListViewItem<ServerEntry> {
  serverName!: RichText;
  icon!: I18nSprite;
  private _server: ServerEntry | undefined;

  override OnInitItem(servers: readonly ServerEntry[]): void {
    const server = servers[this._index];
    this._server = server;
    const remark = isStillClosed(server) ? Locale('server.open.soon') : statusText(server);
    this.serverName.text = nameText(server, remark && `  ${remark}`);
    showMark(this.icon, server);
  }

  override handleTouchEnd(): void {
    if (this._server) chooseServer(this._server);
  }
}

export const allServerListItem = prefab(AllServerListItem, f => (
  <ListRow width={380} height={84}>
    <RichText bind={f.serverName} grow={1} />
    <I18nSprite bind={f.icon} />
  </ListRow>
));
