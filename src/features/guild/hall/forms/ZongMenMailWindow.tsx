import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { type EditBox, type Label, prefab } from '#engine';
import { Alert } from '#ui/kit/alert';
import { Answers, InputField, Popup } from '#ui/kit/look';
import { Length } from '../rules/limits';
import { MemberWindow } from '../SideWindow';

/** One letter to every member. */
export class ZongMenMailWindow extends MemberWindow {
  title!: Label;
  subject!: EditBox;
  content!: EditBox;
  protected override readonly right = 'mail';

  protected override onLoad(): void {
    super.onLoad();
    this.title.text = Locale(this.side.terms.mailTitle);
  }

  onClick_BtnOk(): void {
    const [subject, content] = [this.subject.text.trim(), this.content.text.trim()];
    if (subject === '' || content === '') {
      Alert.show(Locale('FriendManager_tips3'));
      return;
    }
    dal.guild.sendGuildMailRequest(subject, content, this.league);
    this.leave();
  }
}

export default prefab(ZongMenMailWindow, f => (
  <Popup bindTitle={f.title} modal={true}>
    <InputField
      name="Subject"
      bind={f.subject}
      width={480}
      maxLength={Length.MAIL_TITLE}
      placeholder="#guild.mail.title"
    />
    <InputField
      name="Content"
      bind={f.content}
      kind="multiline"
      width={480}
      height={320}
      maxLength={Length.MAIL}
      placeholder="#guild.mail.content"
    />
    <Answers name="BtnOk" text="#guild.mail.send" />
  </Popup>
));
