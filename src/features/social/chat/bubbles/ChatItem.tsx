import { piece } from '#art/pieces';
import { color, space, textSize } from '#art/theme';
import { dal } from '#core/dal';
import { StringUtil } from '#core/text/StringUtil';
import { timestampMs, zeroTime } from '#core/time/serverTime';
import {
  Button,
  Column,
  Component,
  type Label,
  type Layout,
  Nested,
  type Node,
  prefab,
  RichText,
  Row,
  Sprite,
} from '#engine';
import { Inset, Tag, Text } from '#ui/kit/look';
import { isSelf } from '#ui/people/isSelf';
import { openPlayerCard } from '#ui/people/openPlayerCard';
import { type PlayerHead, playerHead } from '#ui/people/PlayerHead';
import { type ChatRecord, isNotice } from '../Chat';
import { lineSize } from '../window/textSize';
import { type CardLayout, type ChatCard, cardOf } from './cards';
import { replaceWithImageTag } from './emoji';

const WIDEST_TEXT = 370;
/** Of an emoji, in heights of the text. */
const EMOJI_HEIGHT = 1.8;

/** The bubble's tail points at the speaker. */
const SIDES = {
  own: { path: piece.control.bubble_right, padding: [16, 28, 16, 20], align: 'end' },
  other: { path: piece.control.bubble_left, padding: [16, 20, 16, 28], align: 'start' },
} as const;

const clockText = (time: number) =>
  StringUtil.format(new Date(time), time >= zeroTime(timestampMs(), 0) ? 'hh:mm' : 'MM-dd hh:mm');

/** A row of any channel: a speaker's bubble, or a line of the system. */
export class ChatItem extends Component {
  systemNode!: Node;
  systemRich!: RichText;
  speech!: Layout;
  head!: PlayerHead;
  headBtn!: Button;
  words!: Layout;
  nickName!: Label;
  time!: Label;
  bubble!: Layout;
  bubbleBg!: Sprite;
  message!: RichText;
  private _card: { readonly layout: CardLayout; readonly view: ChatCard } | undefined;

  updateItemData(record: ChatRecord): void {
    this.systemNode.active = isNotice(record);
    this.speech.node.active = !isNotice(record);
    if (isNotice(record)) {
      this.systemRich.text = dal.chat.getChatSystemMsg(JSON.parse(record.content));
      return;
    }
    const isOwn = isSelf(record.playerId);
    this.showSpeaker(record, isOwn);
    this.showContent(record, isOwn);
  }

  private showSpeaker(record: ChatRecord, isOwn: boolean): void {
    const side = isOwn ? SIDES.own : SIDES.other;
    this.speech.reversed = isOwn;
    this.words.align = side.align;
    this.bubble.padding = side.padding;
    this.bubbleBg.path = side.path;
    this.head.updateView(record);
    this.headBtn.onClick = () => isOwn || openPlayerCard(record.playerId);
    this.headBtn.onLongPress = () => dal.chat.chatSomeOne.trigger(record);
    this.nickName.text = record.name;
    this.time.text = clockText(record.time);
  }

  private showContent(record: ChatRecord, isOwn: boolean): void {
    const layout = cardOf(record);
    const size = lineSize();
    if (layout !== this._card?.layout) this.changeCard(layout);
    this._card?.view.show(record, isOwn);
    this.message.node.active = !layout;
    this.message.fontSize = size;
    this.message.text = replaceWithImageTag(record.content, Math.round(size * EMOJI_HEIGHT));
  }

  private changeCard(layout: CardLayout | undefined): void {
    this._card?.view.node.destroy();
    this._card = layout && { layout, view: layout.make() };
    if (this._card) this.bubble.node.addChild(this._card.view.node);
  }
}

export const chatItem = prefab(ChatItem, f => (
  <Column>
    <Inset bindNode={f.systemNode}>
      <Row gap={space.small}>
        <Tag text="#chat_channel_9" />
        <RichText bind={f.systemRich} fontSize={textSize.small} color={color.inkSoft} grow={1} />
      </Row>
    </Inset>
    <Row bind={f.speech} gap={2} align="start">
      <Nested of={playerHead} name="BtnHead" bind={f.head} add={<Button bind={f.headBtn} />} />
      <Column bind={f.words} grow={1} gap={2}>
        <Row gap={space.small} padding={[2, 14, 0, 14]}>
          <Text bind={f.nickName} size="small" tone="gold" bold={true} wrap={false} />
          <Text bind={f.time} size="tiny" tone="faint" wrap={false} />
        </Row>
        <Column name="Bubble" bind={f.bubble} align="start" add={<Sprite bind={f.bubbleBg} />}>
          <RichText bind={f.message} color={color.ink} maxWidth={WIDEST_TEXT} />
        </Column>
      </Column>
    </Row>
  </Column>
));
