import { space } from '#art/theme';
import { Column, type Fields, type Label, Nested, type Node, Row } from '#engine';
import type { PlayerCard, RoleCard } from '#protocol/records';
import type { MeskButton } from '#ui/kit/button/MeskButton';
import { ListViewItem } from '#ui/kit/list';
import { ListRow, SmallButton, Text } from '#ui/kit/look';
import { type PlayerHead, playerHead } from '#ui/people/PlayerHead';
import { shownName } from '#ui/people/shownName';
import { showHeads } from '#ui/people/teamHeads';

/** Who fought, with whom, and a way to watch it. Its layout is `RecordRow`. */
export abstract class RecordCell<Data = unknown, Param = unknown> extends ListViewItem<Data, Param> {
  head!: PlayerHead;
  nameLabel!: Label;
  powerLabel!: Label;
  teamNode!: Node;
  btnRecord!: MeskButton;

  protected showTeam(player: PlayerCard | null, roles: readonly RoleCard[]): void {
    this.head.showWithCard(player);
    this.nameLabel.text = shownName(player);
    showHeads(this.teamNode, roles, { scale: 0.5, hasOutline: true });
  }
}

type RecordFields = Pick<Fields<RecordCell>, 'head' | 'nameLabel' | 'powerLabel' | 'teamNode' | 'btnRecord'>;

export const RecordRow = ({ f }: { f: RecordFields }) => (
  <ListRow width={516} height={156} gap={space.small} padding={[0, 16, 4, 14]}>
    <Nested of={playerHead} bind={f.head} />
    <Column grow={1} gap={space.tight}>
      <Row gap={space.tight}>
        <Column grow={1}>
          <Text bind={f.nameLabel} bold={true} wrap={false} overflow="shrink" height={30} />
          <Row gap={space.tight}>
            <Text text="#common.power" size="small" tone="soft" />
            <Text bind={f.powerLabel} size="small" tone="cinnabar" bold={true} />
          </Row>
        </Column>
        <SmallButton name="BtnRecord" bind={f.btnRecord} text="#record.replay" width={112} />
      </Row>
      <Row name="team" bindNode={f.teamNode} gap={space.tight + 2} height={58} />
    </Column>
  </ListRow>
);
