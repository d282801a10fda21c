import { ServerList } from '#app/http/ServerList';
import { textSize } from '#art/theme';
import { type Label, prefab, RichText, Scroll, Sprite } from '#engine';
import { Popup, PrimaryButton, Title } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { LACQUER, noticeArt } from '../art/noticeArt';

/** The first notice of the chosen server, for a player who has not logged in yet. */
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
  <Popup title="#main.notices" gap={16}>
    <Sprite picture={noticeArt.banner()}>
      <Title bind={f.title} left={26} right={170} height={56} wrap={false} overflow="shrink" tone="jade" />
    </Sprite>
    <Sprite picture={noticeArt.lacquer()}>
      <Scroll left={30} right={30} top={26} height={LACQUER.words}>
        <RichText bind={f.content} fontSize={textSize.body} lineHeight={40} />
      </Scroll>
    </Sprite>
    <PrimaryButton name="confirmBtn" text="#common.ok" />
  </Popup>
));
