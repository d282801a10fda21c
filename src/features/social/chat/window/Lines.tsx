import { space } from '#art/theme';
import { Box, type Node, prefab, whole } from '#engine';
import { EmptyState, SmallButton } from '#ui/kit/look';
import { RowList } from '#ui/kit/rows';
import { UIBasePanel } from '#ui/kit/UIBasePanel';
import { isSelf } from '#ui/people/isSelf';
import { type ChatItem, chatItem } from '../bubbles/ChatItem';
import type { ChatRecord } from '../Chat';

/** Seconds. */
const GLIDE = 0.3;

const keyOf = ({ id, help }: ChatRecord) => (help ? `help ${help.helpId}` : id);

/** The bubbles of a channel. It follows new lines, unless the player is reading older ones. */
export class Lines extends UIBasePanel {
  listView!: RowList<ChatRecord, ChatItem>;
  newMessage!: Node;
  private _last: ChatRecord | undefined;

  protected override onLoad(): void {
    super.onLoad();
    this.listView.keyOf = keyOf;
    this.listView.onRowRender = (row, record) => row.updateItemData(record);
  }

  protected override update(): void {
    if (this.newMessage.active && this.listView.isAtEnd) this.newMessage.active = false;
  }

  show(records: readonly ChatRecord[]): void {
    const last = records.at(-1);
    const isNew = last !== undefined && (!this._last || keyOf(last) !== keyOf(this._last));
    this._last = last;
    this.listView.show(records);
    if (!isNew) return;
    if (isSelf(last.playerId)) this.listView.scrollToEnd();
    else this.newMessage.active = !this.listView.isAtEnd;
  }

  glideToEnd(): void {
    this.listView.scrollToEnd(GLIDE);
  }

  onClick_BtnNewMessage(): void {
    this.glideToEnd();
  }
}

export const lines = prefab(Lines, f => (
  <Box name="Lines" grow={1}>
    <RowList
      bind={f.listView}
      rowPrefab={chatItem}
      gap={space.small}
      padding={space.tight}
      sticksToEnd={true}
      m_Empty={<EmptyState name="Empty" text="#chat.empty" still="scroll" />}
      {...whole}
    />
    <SmallButton
      name="BtnNewMessage"
      bindNode={f.newMessage}
      text="#chat.newMessage"
      right={0}
      bottom={4}
      active={false}
    />
  </Box>
));
