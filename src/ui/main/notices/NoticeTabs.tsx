import { piece } from '#art/pieces';
import { dal } from '#core/dal';
import { Button, type Label, prefab, Sprite } from '#engine';
import type { GameNoticeInfo } from '#protocol/user';
import { Text } from '#ui/kit/look';
import { UIBasePanel } from '#ui/kit/UIBasePanel';

const SELECTED = { ground: piece.button.dark, title: 0xe4e8f5 };
const AT_REST = { ground: piece.row.plain, title: 0x908372 };

/** The tab of one notice. */
export class NoticeTabs extends UIBasePanel {
  title!: Label;
  background!: Sprite;
  private _notice: GameNoticeInfo | undefined;

  setNoticeTabsData(notice: GameNoticeInfo, selectedId: number): void {
    const look = notice.id === selectedId ? SELECTED : AT_REST;
    this._notice = notice;
    this.title.text = notice.title;
    this.title.color = look.title;
    this.background.path = look.ground;
  }

  onClick_NoticeTabs(): void {
    if (this._notice) dal.user.notices.noticeClickTabs.trigger({ data: this._notice, selected: this._notice.id });
  }
}

export const noticeTabs = prefab(NoticeTabs, f => (
  <Sprite name="NoticeTabs" bind={f.background} width={154} height={60} add={<Button />}>
    <Text
      bind={f.title}
      bold={true}
      left={16}
      right={16}
      height={36}
      y={2}
      align="center"
      wrap={false}
      overflow="shrink"
    />
  </Sprite>
));
