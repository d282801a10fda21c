import { piece } from '#art/pieces';
import { space } from '#art/theme';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { Column, Fill, prefab, Row, Sprite, whole } from '#engine';
import { SafeArea } from '#ui/kit/adapt/SafeArea';
import { ListView } from '#ui/kit/list';
import { Cover, PrimaryButton, Shade } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import dialogChatItem from './DialogChatItem';

export interface Conversation {
  /** Ids of the dialogue table. */
  readonly chatList: readonly number[];
  readonly callBack?: () => void;
}

/** A scripted talk, a line for each tap; the newest line stands at the top. */
export class DialogChatWindow extends UIBaseWindow<Conversation> {
  listView!: ListView<tpl.DialogTpl>;
  private _chatTplList: readonly tpl.DialogTpl[] = [];

  protected override start(): void {
    this.onClick_BtnNext();
  }

  onClick_BtnNext(): void {
    const { chatList, callBack } = this.initData;
    const id = chatList.at(this._chatTplList.length);
    const row = id === undefined ? undefined : dal.tploader.dialogTpl.getDialogDataTpl(id);
    if (row?.id()) {
      this._chatTplList = [row, ...this._chatTplList];
      this.listView.InitWithNum(this._chatTplList.length, this._chatTplList);
      return;
    }
    if (id !== undefined) console.warn('找不到对话模板', id);
    callBack?.();
    this.leave();
  }
}

export default prefab(DialogChatWindow, f => (
  <Fill>
    <Sprite path={piece.background.home} centerX={0} centerY={0} add={<Cover />} />
    <Shade opacity={150} />
    <Fill add={<SafeArea />}>
      <Column {...whole} gap={space.medium} padding={[72, 28, 48, 28]}>
        <ListView bind={f.listView} m_CellGameObject={dialogChatItem} grow={1} />
        <Row justify="center">
          <PrimaryButton name="BtnNext" text="#profile.nextLine" />
        </Row>
      </Column>
    </Fill>
  </Fill>
));
