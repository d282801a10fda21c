import { piece } from '#art/pieces';
import { space } from '#art/theme';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { Configure } from '#core/settings/Configure';
import { Locale, LocaleDesc } from '#core/text/Locale';
import { Box, Column, Component, type Label, Nested, prefab, Row, Sprite } from '#engine';
import { ELangType } from '#enums';
import { ListViewItem } from '#ui/kit/list';
import { Card, outlined, Text, Title } from '#ui/kit/look';

const PLAYER = 0;
const RIGHT = 2;
const PLATE = { player: 8, other: 3 } as const;

interface Line {
  readonly headId: number;
  readonly nickName: string;
  readonly nameBgId: number;
  readonly msg: string;
}

function lineOf(row: tpl.DialogTpl): Line {
  const { session, tploader } = dal;
  const msg = (Configure.i18n === ELangType.CN ? row.content() : row.contentFan()) ?? '';
  const isPlayer = row.image() === PLAYER;
  const head = isPlayer ? (session.playerInfo?.useIcon ?? 0) : row.image();
  const role = tploader.roleTpl.getRoleTpl(head);
  const headId = role?.image() ?? head;
  if (isPlayer) return { headId, nickName: session.playerInfo?.name ?? '', nameBgId: PLATE.player, msg };
  const nickName = role ? LocaleDesc(role.name()) : Locale(row.dialogName());
  return { headId, nickName, nameBgId: row.nameBg() || PLATE.other, msg };
}

class DialogChatMsgItem extends Component {
  spriteIcon!: Sprite;
  nickName!: Label;
  msg!: Label;
  nameBg!: Sprite;

  updateView({ headId, nickName, nameBgId, msg }: Line): void {
    this.spriteIcon.path = PathConfig.Img_Head.setValues(headId);
    this.nameBg.path = PathConfig.JIYUAN_Name_BG.setValues(nameBgId);
    this.nickName.text = nickName;
    this.msg.text = msg;
  }
}

const message = (side: 'start' | 'end') =>
  prefab(DialogChatMsgItem, f => {
    const head = (
      <Box width={104} height={104}>
        <Sprite bind={f.spriteIcon} width={88} height={88} />
        <Sprite path={PathConfig.Img_HeadFrame.setValues(0)} width={104} height={104} />
      </Box>
    );
    return (
      <Row gap={space.small} align="start">
        {side === 'start' && head}
        <Column width={448} gap={2} align={side}>
          <Row add={<Sprite bind={f.nameBg} path={piece.title.stroke} />} height={40} padding={[0, 44, 2, 44]}>
            <Title bind={f.nickName} size="small" tone="white" {...outlined} />
          </Row>
          <Card width={448} padding={[14, 22, 18, 22]}>
            <Text bind={f.msg} />
          </Card>
        </Column>
        {side === 'end' && head}
      </Row>
    );
  });

/** One line of a talk, on its speaker's side. */
class DialogChatItem extends ListViewItem<tpl.DialogTpl> {
  leftMsgNode!: DialogChatMsgItem;
  rightMsgNode!: DialogChatMsgItem;

  override OnInitItem(rows: readonly tpl.DialogTpl[]): void {
    const row = rows[this._index];
    const isRight = row.position() === RIGHT;
    this.leftMsgNode.node.active = !isRight;
    this.rightMsgNode.node.active = isRight;
    (isRight ? this.rightMsgNode : this.leftMsgNode).updateView(lineOf(row));
  }
}

export default prefab(DialogChatItem, f => (
  <Box width={584} height={170}>
    <Nested of={message('start')} bind={f.leftMsgNode} left={0} top={0} />
    <Nested of={message('end')} bind={f.rightMsgNode} right={0} top={0} />
  </Box>
));
