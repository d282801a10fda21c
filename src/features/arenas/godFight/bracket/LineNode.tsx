import { Locale } from '#core/text/Locale';
import { Button, Component, type Node, prefab, Sprite } from '#engine';
import type { GodFightMatchInfo } from '#protocol/godFightV1';
import { Alert } from '#ui/kit/alert';
import { art } from '../art';
import { type MatchPlace, openMatchRecord } from '../opening';

/** Where two lines of a bracket meet: a tap shows the match. Before the draw there is nothing to play. */
export class LineNode extends Component {
  button!: Button;
  sign!: Node;

  setLineData(match: GodFightMatchInfo | undefined, place: MatchPlace | undefined): void {
    this.node.grayscale = !match?.winId;
    this.sign.active = match !== undefined;
    this.button.onClick = () =>
      place && match?.winId ? openMatchRecord(place, match.index) : Alert.show(Locale('godFight_no_record'));
  }
}

export const lineNode = prefab(LineNode, f => (
  <Button bind={f.button} width={48} height={56}>
    <Sprite bindNode={f.sign} picture={art.replay()} width={40} height={40} />
  </Button>
));
