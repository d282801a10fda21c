import { space } from '#art/theme';
import { Box, Column, type Fields, type Label, Nested, type NodeProps, Row, type Sprite } from '#engine';
import { ListViewItem } from '#ui/kit/list';
import { ListRow, Text } from '#ui/kit/look';
import { type PlaceMark, placeMark } from '#ui/people/PlaceMark';
import { type PlayerHead, playerHead } from '#ui/people/PlayerHead';
import { groundOfPlace } from '#ui/people/RankRow';
import { Team, type TeamPhoto } from '#ui/people/TeamPhoto';

/** A member's damage to a boss, and the team of his best fight. Its layout is `DamageRow`. */
export abstract class DamageCell<Entry> extends ListViewItem<Entry> {
  ground!: Sprite;
  mark!: PlaceMark;
  head!: PlayerHead;
  nameLabel!: Label;
  damageLabel!: Label;
  team!: TeamPhoto;

  protected showPlace(place: number, isOwn: boolean): void {
    this.ground.path = groundOfPlace(place, isOwn);
    this.mark.show(place);
  }
}

interface DamageRowProps extends Pick<NodeProps, 'width' | 'children'> {
  f: Pick<Fields<DamageCell<unknown>>, 'ground' | 'mark' | 'head' | 'nameLabel' | 'damageLabel' | 'team'>;
}

/** The children stand beside the team. */
export const DamageRow = ({ f, children, ...size }: DamageRowProps) => (
  <ListRow bindGround={f.ground} height={116} gap={6} padding={[8, 20, 6, 10]} {...size}>
    <Nested of={placeMark} bind={f.mark} />
    <Nested of={playerHead} name="BtnHead" bind={f.head} />
    <Column grow={1} gap={2} justify="center">
      <Row gap={space.tight}>
        <Text bind={f.nameLabel} bold={true} grow={1} height={30} wrap={false} overflow="shrink" />
        <Text text="#demonBoss.damage" size="tiny" tone="soft" />
        <Text name="Damage" bind={f.damageLabel} tone="cinnabar" bold={true} wrap={false} />
      </Row>
      <Row>
        <Team name="Team" bind={f.team} height={66} />
        <Box grow={1} />
        {children}
      </Row>
    </Column>
  </ListRow>
);
