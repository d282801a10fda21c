import { darker } from '#art/scenes/parts';
import { space } from '#art/theme';
import { dal } from '#core/dal';
import { Box, Column, Component, type Label, Nested, prefab, Row, Sprite } from '#engine';
import { EFightType } from '#enums';
import type { LjtRecordInfo, LjtRecordSide } from '#protocol/fight';
import type { MeskButton } from '#ui/kit/button/MeskButton';
import { ListViewItem } from '#ui/kit/list';
import { ListRow, SmallButton, Text, Title } from '#ui/kit/look';
import { type PlayerHead, playerHead } from '#ui/people/PlayerHead';
import { type PowerBadge, powerBadge } from '#ui/people/PowerBadge';
import { Team, type TeamPhoto } from '#ui/people/TeamPhoto';
import { sideColor } from '../../duel/art';
import { nameOf, playerOf, showHead, winnerFirst } from '../shown';

const HALF = 232;
const LINE = { wrap: false, overflow: 'shrink' } as const;

/** The winner or the loser of a fight. */
class RecordHalf extends Component {
  head!: PlayerHead;
  factionNameLabel!: Label;
  nameLabel!: Label;
  power!: PowerBadge;
  team!: TeamPhoto;

  show(side: LjtRecordSide): void {
    const { info1, info2 } = dal.lunjiantai.battlefieldInfo ?? {};
    const isOwn = info1?.ginfo?.gid === side.guildId;
    const player = playerOf(side);
    showHead(this.head, player);
    this.factionNameLabel.text = (isOwn ? info1 : info2)?.ginfo?.name ?? '';
    this.factionNameLabel.color = darker(isOwn ? sideColor.left : sideColor.right);
    this.nameLabel.text = nameOf(player);
    this.power.show(side.roles.reduce((sum, { power }) => sum + power, 0));
    this.team.show(side.roles);
  }
}

const recordHalf = (outcome: string) =>
  prefab(RecordHalf, f => (
    <Column width={HALF} gap={space.tight}>
      <Row gap={space.tight}>
        <Box width={72} height={92}>
          <Nested of={playerHead} name="BtnHead" bind={f.head} scale={0.75} />
          <Sprite path={outcome} width={44} height={44} left={-6} top={-2} />
        </Box>
        <Column grow={1} align="start">
          <Text bind={f.factionNameLabel} size="tiny" bold={true} width={152} height={24} {...LINE} />
          <Title bind={f.nameLabel} size="body" width={152} height={32} {...LINE} />
          <Nested of={powerBadge} bind={f.power} />
        </Column>
      </Row>
      <Row justify="center">
        <Team bind={f.team} height={68} />
      </Row>
    </Column>
  ));

/** A fight, the winner at the left. */
export class LunjiantaiBattlefieldInfoItem extends ListViewItem<LjtRecordInfo> {
  winner!: RecordHalf;
  loser!: RecordHalf;
  scoreLabel!: Label;
  replayBtn!: MeskButton;

  override OnInitItem(records: readonly LjtRecordInfo[]): void {
    const record = records[this._index];
    const [winner, loser] = winnerFirst(record);
    this.winner.show(winner);
    this.loser.show(loser);
    this.scoreLabel.text = String(record.ljtScore);
    this.replayBtn.button.onClick = () => dal.battle.replayBattleRecord(EFightType.LUNJIANTAI, record.recordId);
  }
}

export const recordItem = prefab(LunjiantaiBattlefieldInfoItem, f => (
  <ListRow width={516} height={236} padding={[0, 18, 4, 18]}>
    <Column grow={1} gap={space.tight}>
      <Row justify="between">
        <Nested of={recordHalf('ui/lunjiantai/ljt_sl')} name="Winner" bind={f.winner} />
        <Nested of={recordHalf('ui/lunjiantai/ljt_sb')} name="Loser" bind={f.loser} />
      </Row>
      <Row gap={space.tight}>
        <Text text="#lunjiantai.records.score" size="small" tone="soft" wrap={false} />
        <Title name="Score" bind={f.scoreLabel} size="heading" tone="cinnabar" grow={1} />
        <SmallButton name="BtnReplay" bind={f.replayBtn} text="#lunjiantai.records.replay" />
      </Row>
    </Column>
  </ListRow>
));
