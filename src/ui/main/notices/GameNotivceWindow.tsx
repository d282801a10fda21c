import { ServerList } from '#app/http/ServerList';
import { color, textSize } from '#art/theme';
import { Column, type Label, prefab, RichText, Scroll, Shapes, Sprite } from '#engine';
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

/** Dark enough for the grey words. */
const slate = [{ kind: 'box', radius: 8, fill: 0x0e181e, stroke: color.gold, strokeWidth: 1.5 }] as const;

export default prefab(GameNotivceWindow, f => (
  <Popup title="#main.notices" height={640} gap={16}>
    <Sprite picture={noticeArt.banner()}>
      <Title bind={f.title} left={26} right={170} height={56} wrap={false} overflow="shrink" tone="jade" />
    </Sprite>
    <Column grow={1} padding={[10, 12, 10, 12]} add={<Shapes shapes={slate} />}>
      <Scroll grow={1} padding={[4, 8, 4, 8]}>
        <RichText bind={f.content} fontSize={textSize.body} lineHeight={38} />
      </Scroll>
    </Column>
    <PrimaryButton name="confirmBtn" text="#common.ok" />
  </Popup>
));
