import { piece } from '#art/pieces';
import { color, space, textSize } from '#art/theme';
import { dal } from '#core/dal';
import { LocaleFormat } from '#core/text/Locale';
import { Component, type Node, prefab, RichText, Sprite } from '#engine';
import { CostRow } from '#ui/kit/look';

const WORDINGS = ['slg.condition4.string', 'slg.condition.members'];
const MET = '#A0DF56';
const UNMET = '#92B0E5';

/** One thing that registering takes, and how far the own guild is. */
export class ConditionCell extends Component {
  tick!: Node;
  label!: RichText;

  updateRegisterListCell(threshold: number, index: number): void {
    const reached = dal.leagueHegemony.conditionProgress[index];
    this.tick.active = reached >= threshold;
    this.label.text = LocaleFormat(WORDINGS[index], this.tick.active ? MET : UNMET, reached, threshold);
  }
}

export const conditionCell = prefab(ConditionCell, f => (
  <CostRow width={440} height={64} gap={space.medium} padding={[0, 28, 0, 28]}>
    <Sprite path={piece.control.check}>
      <Sprite name="Met" bindNode={f.tick} path={piece.control.check_on} />
    </Sprite>
    <RichText bind={f.label} fontSize={textSize.body} color={color.paper} grow={1} />
  </CostRow>
));
