import { ServerList } from '#app/http/ServerList';
import { textSize } from '#art/theme';
import { type Label, prefab, RichText, Scroll, Sprite } from '#engine';
import { Popup, PrimaryButton, Title } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { noticeArt } from '../art/noticeArt';

/** The first notice of the chosen server, for a player who is still at the door. */
export class GameNotivceWindow extends UIBaseWindow {
  title!: Label;
  content!: RichText;

  protected override onLoad(): void {
    super.onLoad();
    const notice = ServerList.instance.serverNotices.at(0);
    this.title.text = notice?.title ?? '';
    this.content.text = notice ? `<color=#838596>${notice.content}</color>` : '';
  }

  onClick_confirmBtn(): void {
    this.close();
  }
}

export default prefab(GameNotivceWindow, f => (
  <Popup title="#main.notices" height={640} gap={16}>
    <Sprite picture={noticeArt.banner()}>
      <Title bind={f.title} left={26} right={170} height={56} wrap={false} overflow="shrink" tone="jade" />
    </Sprite>
    <Scroll grow={1} padding={[4, 8, 4, 8]}>
      <RichText bind={f.content} fontSize={textSize.body} lineHeight={38} />
    </Scroll>
    <PrimaryButton name="confirmBtn" text="#common.ok" />
  </Popup>
));
