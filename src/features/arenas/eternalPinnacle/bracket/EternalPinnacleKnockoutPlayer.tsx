import { Locale } from '#core/text/Locale';
import { Box, Component, type Label, Nested, type Node, prefab, Sprite } from '#engine';
import { outlined, Title } from '#ui/kit/look';
import { type HeadParams, type PlayerHead, playerHead } from '#ui/people/PlayerHead';
import { art } from '../art';
import type { EternalPinnacleTeamType } from './EternalPinnalceConfig';

/** The champion's place. */
const SUMMIT = 4;

/** A place of the bracket: a player, the round that somebody may reach, or the mark of a match's report. */
export class EternalPinnacleKnockoutPlayer extends Component {
  emptyFlag!: Sprite;
  round!: Label;
  playerHead!: PlayerHead;
  reportFlag!: Node;

  updatePlayer(round: number, team: EternalPinnacleTeamType, player?: HeadParams): void {
    const isSummit = round === SUMMIT;
    this.round.text = Locale(`pinnacle.round.${round}`);
    this.round.node.y = isSummit ? -70 : 2;
    this.emptyFlag.picture = isSummit ? art.cup() : art.banner(team);
    this.showOnly(player ? this.playerHead.node : this.emptyFlag.node);
    if (player) this.playerHead.updateView(player);
  }

  updateReport(): void {
    this.showOnly(this.reportFlag);
  }

  private showOnly(shown: Node): void {
    for (const node of [this.emptyFlag.node, this.playerHead.node, this.reportFlag]) node.active = node === shown;
  }
}

export const knockoutPlayer = prefab(EternalPinnacleKnockoutPlayer, f => (
  <Box width={84} height={84}>
    <Sprite bind={f.emptyFlag}>
      <Title bind={f.round} size="body" tone="light" {...outlined} />
    </Sprite>
    <Nested of={playerHead} bind={f.playerHead} />
    <Sprite bindNode={f.reportFlag} picture={art.report()} width={44} height={44} />
  </Box>
));
