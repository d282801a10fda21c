import { piece } from '#art/pieces';
import { color, space } from '#art/theme';
import { FormatCommonNum } from '#core/text/FormatCommonNum';
import { Locale } from '#core/text/Locale';
import { Box, Button, Column, type Label, Nested, type Node, prefab, Row, Sprite } from '#engine';
import { EWindowType } from '#enums';
import type { GuildMemberInfo } from '#protocol/guild';
import { Text } from '#ui/kit/look';
import { UIBasePanel } from '#ui/kit/UIBasePanel';
import { WindowKit } from '#ui/kit/WindowKit';
import { type PlayerHead, playerHead } from '#ui/people/PlayerHead';
import { signArt } from '../art/signs';
import { Line } from '../parts';

const SIZE = { width: 192, height: 84 };

/** A follower, a place for one more, or nothing. */
export class FactionAiServerMainItems extends UIBasePanel {
  memberNode!: Node;
  addNode!: Node;
  head!: PlayerHead;
  playerName!: Label;
  power!: Label;
  post!: Label;
  status!: Label;

  updateView(member: GuildMemberInfo): void {
    const isHere = member.logoutTime <= 0;
    this.memberNode.active = true;
    this.addNode.active = false;
    this.head.showWithCard(member);
    this.playerName.text = member.name;
    this.power.text = FormatCommonNum(member.power);
    this.post.text = Locale(`faction_competence_name_tips.${member.competence - 1}`);
    this.status.text = Locale(isHere ? 'guild.online.now' : 'zongmen.un.online');
    this.status.color = isHere ? color.jadeBright : color.paperEdge;
  }

  updateAddFollower(): void {
    this.memberNode.active = false;
    this.addNode.active = true;
  }

  updateEmptyView(): void {
    this.memberNode.active = false;
    this.addNode.active = false;
  }

  onClick_BtnOpen(): void {
    WindowKit.instance.OpenWindow(EWindowType.FACTION_AI_CHALLENGE);
  }
}

export const followerSlot = prefab(FactionAiServerMainItems, f => (
  <Box {...SIZE}>
    <Row
      name="Follower"
      bindNode={f.memberNode}
      {...SIZE}
      gap={4}
      padding={[0, 8, 2, 6]}
      add={<Sprite path={piece.row.dark} />}
    >
      <Box width={72} height={72}>
        <Nested of={playerHead} name="BtnHead" bind={f.head} scale={0.72} />
      </Box>
      <Column grow={1} gap={-2}>
        <Line bind={f.playerName} size="tiny" tone="white" bold={true} height={24} />
        <Line bind={f.power} size="tiny" tone="light" height={24} />
        <Row gap={space.tight}>
          <Text bind={f.post} size="tiny" tone="white" wrap={false} />
          <Text bind={f.status} size="tiny" wrap={false} />
        </Row>
      </Column>
    </Row>
    <Row
      name="BtnOpen"
      bindNode={f.addNode}
      {...SIZE}
      gap={space.tight}
      justify="center"
      add={[<Sprite path={piece.row.dark} />, <Button />]}
    >
      <Sprite picture={signArt.sign('friends', 'gold')} width={48} />
      <Text text="#guild.followers.add" size="small" tone="light" bold={true} wrap={false} />
    </Row>
  </Box>
));
