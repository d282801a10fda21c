import { Box, Component, type Label, Nested, type Node, prefab, Sprite } from '#engine';
import { Title } from '#ui/kit/look';
import { type HeadParams, type PlayerHead, playerHead } from '#ui/people/PlayerHead';
import { art } from '../art';

/** A place of the bracket: a player, an empty seat with a number, or the mark of a match's report. */
export class EternalPinnacleKnockoutPlayer extends Component {
  emptyFlag!: Node;
  round!: Label;
  playerHead!: PlayerHead;
  reportFlag!: Node;

  updatePlayer(round: number, player?: HeadParams): void {
    this.round.text = String(round);
    this.showOnly(player ? this.playerHead.node : this.emptyFlag);
    if (player) this.playerHead.updateView(player);
  }

  updateReport(): void {
    this.showOnly(this.reportFlag);
  }

  private showOnly(shown: Node): void {
    for (const node of [this.emptyFlag, this.playerHead.node, this.reportFlag]) node.active = node === shown;
  }
}

export const knockoutPlayer = prefab(EternalPinnacleKnockoutPlayer, f => (
  <Box width={84} height={84}>
    <Sprite bindNode={f.emptyFlag} picture={art.emptySeat()} width={84} height={84}>
      <Title bind={f.round} tone="light" />
    </Sprite>
    <Nested of={playerHead} bind={f.playerHead} />
    <Sprite bindNode={f.reportFlag} picture={art.report()} width={44} height={44} />
  </Box>
));
