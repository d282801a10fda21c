import { space } from '#art/theme';
import { Column, Component, type Label, Nested, prefab, Row } from '#engine';
import { Text } from '#ui/kit/look';
import { type HeadParams, type PlayerHead, playerHead } from '#ui/people/PlayerHead';
import { type PowerBadge, powerBadge } from '#ui/people/PowerBadge';
import { shownName } from '#ui/people/shownName';

export type ContestantInfo = HeadParams & { readonly name: string; readonly power: number };

/** Head, name and power of an opponent, on paper. A tap on the head opens the card. */
export class Contestant extends Component {
  head!: PlayerHead;
  nickname!: Label;
  power!: PowerBadge;

  show(player: ContestantInfo | null | undefined, firstRobot?: number): void {
    this.head.showWithCard(player && { ...player, opts: { showLevel: player.level !== undefined } });
    this.nickname.text = shownName(player, firstRobot);
    this.power.show(player?.power ?? 0);
  }
}

export const contestant = prefab(Contestant, f => (
  <Row gap={space.small}>
    <Nested of={playerHead} name="BtnHead" bind={f.head} />
    <Column grow={1} gap={space.tight}>
      <Text bind={f.nickname} bold={true} height={30} wrap={false} overflow="shrink" />
      <Row>
        <Nested of={powerBadge} bind={f.power} />
      </Row>
    </Column>
  </Row>
));
