import { piece, pressed } from '#art/pieces';
import { space, textOn } from '#art/theme';
import type { tpl } from '#config/schema';
import { UIRoot } from '#core/UIRoot';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import {
  Box,
  Button,
  Column,
  Component,
  engine,
  Fill,
  type Label,
  Mask,
  type Node,
  prefab,
  Row,
  Sprite,
  tween,
} from '#engine';
import { EDialogType } from '#enums';
import { SafeArea } from '#ui/kit/adapt/SafeArea';
import { Text } from '#ui/kit/look';
import { UIBasePanel } from '#ui/kit/UIBasePanel';
import { stageArt } from '../art';
import type { ActionEventInfo } from '../map';
import { LiLianDramaChatItem, liLianDramaChatItem } from './LiLianDramaChatItem';
import { answer, choicesOf, dialogOf } from './lines';

/** Opacities of the shown lines, from the newest one down. There is room for no more. */
const OPACITIES = [255, 185, 130];
const FADE_IN = 0.18;

export interface ChatPage {
  readonly data: ActionEventInfo;
  /** The player has read it. */
  readonly chatEndBackCall: () => void;
  /** The rows of the whole talk. */
  readonly all: readonly tpl.DialogTpl[];
}

/** One of the answers that the player can give. */
export class ChatBtnChoose extends Component {
  title!: Label;
  button!: Button;

  setData(text: string): void {
    this.title.text = text;
  }
}

const chooseBtn = prefab(ChatBtnChoose, f => (
  <Sprite
    path={piece.button.secondary}
    width={520}
    height={76}
    add={<Button bind={f.button} pressedPath={pressed(piece.button.secondary)} />}
  >
    <Text bind={f.title} y={2} fontSize={24} color={textOn.secondary} bold={true} />
  </Sprite>
));

/** A talk over the map, the newest line on top. A tap anywhere goes on. */
export class StageMapChatBinder extends UIBasePanel {
  chatList!: Node;
  chatBtnPart!: Node;
  nextBtn!: Node;
  private _lines: ActionEventInfo[] = [];
  private _page: ChatPage | undefined;

  static open(page: ChatPage): StageMapChatBinder {
    const chat = stageMapChat.make();
    UIRoot.instance.tipsUILayer.addChild(chat.node);
    chat.updatePageView(page);
    engine.standstill.showChanges();
    return chat;
  }

  updatePageView(page: ChatPage): void {
    this._page = page;
    this._lines.unshift(page.data);
    this.showLines(this._lines.slice(0, OPACITIES.length));
    this.showChoices([]);
    const [newest] = this.chatList.children;
    newest.opacity = OPACITIES[1];
    tween(newest).to(FADE_IN, { opacity: OPACITIES[0] }).start();
    const row = dialogOf(page.data);
    if (row && row.id() === page.all.at(-1)?.id()) this._lines = [];
  }

  onClick_BtnNext(): void {
    const page = this._page!;
    const row = dialogOf(page.data);
    if (row?.type() !== EDialogType.CANCHOOSE) {
      page.chatEndBackCall();
      return;
    }
    this.showLines([page.data]);
    this.showChoices(choicesOf(row));
    // The answers appear where the player has just tapped to go on. A tap that is on its way must not choose one.
    engine.standstill.noteSurprise();
  }

  private showLines(lines: readonly ActionEventInfo[]): void {
    UpdateLayoutItemList(this.chatList, liLianDramaChatItem, lines, (node, line, index) => {
      node.opacity = OPACITIES[index];
      node.getComponent(LiLianDramaChatItem)!.show(line);
    });
  }

  private showChoices(choices: readonly string[]): void {
    this.nextBtn.active = choices.length === 0;
    UpdateLayoutItemList(this.chatBtnPart, chooseBtn, choices, (node, words, index) => {
      const choice = node.getComponent(ChatBtnChoose)!;
      node.name = `BtnChoice${index}`;
      choice.setData(words);
      choice.button.onClick = () => this.updatePageView({ ...this._page!, data: answer(words) });
    });
  }
}

export const stageMapChat = prefab(StageMapChatBinder, f => (
  <Fill name="StageMapChat">
    <Fill name="BtnNext" add={<Button />} />
    <Fill add={<SafeArea />}>
      <Sprite picture={stageArt.dusk()} left={-200} right={-200} bottom={-200} height={760} />
      <Box centerX={0} bottom={52} width={640} height={410} add={<Mask />}>
        <Column left={24} right={24} top={0} gap={space.medium}>
          <Column bindNode={f.chatList} gap={space.small} />
          <Column bindNode={f.chatBtnPart} gap={space.small} align="center" />
        </Column>
      </Box>
      <Row bindNode={f.nextBtn} centerX={0} bottom={14} gap={space.tight}>
        <Text text="#stage.tapToGoOn" size="small" tone="light" />
        <Sprite path={piece.mark.next} height={18} />
      </Row>
    </Fill>
  </Fill>
));
