import { piece } from '#art/pieces';
import { space } from '#art/theme';
import { PathConfig } from '#core/PathConfig';
import { Box, Column, Component, type Label, Nested, prefab, Row, Sprite } from '#engine';
import { Text } from '#ui/kit/look';
import { stageArt } from '../art';
import type { ActionEventInfo } from '../map';
import { isOnTheRight, type Speaker, speakerOf, wordsOf } from './lines';

const HEAD = 104;

/** A head, a name and what is said. */
export class MapStageChatCell extends Component {
  spriteIcon!: Sprite;
  nickName!: Label;
  nameBg!: Sprite;
  msg!: Label;

  /** The words are shown even where nobody is found to have said them. */
  setData(speaker: Speaker | undefined, msg: string): void {
    this.msg.text = msg;
    this.spriteIcon.node.active = this.nameBg.node.active = speaker !== undefined;
    if (!speaker) return;
    this.nickName.text = speaker.nickName;
    this.spriteIcon.path = speaker.headUrl;
    this.nameBg.picture = stageArt.namePlate(speaker.nameBg);
  }
}

const cellOn = (side: 'left' | 'right') =>
  prefab(MapStageChatCell, f => {
    const parts = [
      <Box width={HEAD} height={HEAD}>
        <Sprite bind={f.spriteIcon} width={HEAD - 16} height={HEAD - 16} />
        <Sprite path={PathConfig.Img_HeadFrame.setValues(0)} width={HEAD} height={HEAD} />
      </Box>,
      <Column grow={1} gap={2} align={side === 'left' ? 'start' : 'end'}>
        <Row height={32} padding={[0, 26, 2, 26]} add={<Sprite bind={f.nameBg} />}>
          <Text bind={f.nickName} size="small" tone="light" bold={true} />
        </Row>
        <Column width={470} padding={[16, 28, 18, 28]} add={<Sprite path={piece.control[`bubble_${side}`]} />}>
          <Text bind={f.msg} fontSize={24} />
        </Column>
      </Column>,
    ];
    return (
      <Row gap={space.tight} align="start">
        {side === 'left' ? parts : parts.toReversed()}
      </Row>
    );
  });

/** A line of a talk, on its speaker's side. */
export class LiLianDramaChatItem extends Component {
  left!: MapStageChatCell;
  right!: MapStageChatCell;

  show(line: ActionEventInfo): void {
    const cell = isOnTheRight(line) ? this.right : this.left;
    for (const one of [this.left, this.right]) one.node.active = one === cell;
    cell.setData(speakerOf(line), wordsOf(line));
  }
}

export const liLianDramaChatItem = prefab(LiLianDramaChatItem, f => (
  <Column>
    <Nested of={cellOn('left')} bind={f.left} />
    <Nested of={cellOn('right')} bind={f.right} />
  </Column>
));
