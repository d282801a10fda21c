import { dal } from '#core/dal';
import { Column, Nested, prefab, whole } from '#engine';
import type { EChatType } from '#enums';
import { TabPanelComp } from '#ui/kit/tab';
import { markRead } from '../model/marks';
import { type Lines, lines } from './Lines';

/** The tab of a channel, whose number is its key. Hidden, it draws nothing and leaves the channel unread. */
export class ChannelPanel extends TabPanelComp {
  lines!: Lines;

  protected get channel(): EChatType {
    return Number(this.selectKey);
  }

  protected override onLoad(): void {
    super.onLoad();
    this.listen(dal.chat.evtChatUpdate, this.refresh);
    this.listen(dal.chat.evtChatSetUpdate, this.refresh);
  }

  override updateView(): void {
    this.refresh();
    this.lines.glideToEnd();
  }

  protected refresh(): void {
    if (!this.node.activeInHierarchy) return;
    this.draw();
    this.markRead();
  }

  protected markRead(): void {
    markRead(this.channel);
  }

  protected draw(): void {
    this.lines.show(dal.chat.getChatsByType(this.channel));
  }
}

export const channelPanel = prefab(ChannelPanel, f => (
  <Column {...whole}>
    <Nested of={lines} bind={f.lines} />
  </Column>
));
