import { piece } from '#art/pieces';
import { color, textSize } from '#art/theme';
import { dal } from '#core/dal';
import { LocaleFormat } from '#core/text/Locale';
import { Column, Component, type Node, prefab, RichText, Sprite } from '#engine';
import { CostRow } from '#ui/kit/look';
import { art } from '../art';

const WORDINGS = ['slg.condition4.string', 'slg.condition.members'];
const MET = '#A0DF56';
const UNMET = '#92B0E5';
const NEEDS = ['activity', 'members'] as const;

const TENT = { width: 180, height: 176 };

/** One thing that registering takes, and how far the own guild is: a tent for it is up. */
export class ConditionCell extends Component {
  tent!: Sprite;
  tick!: Node;
  label!: RichText;

  updateRegisterListCell(threshold: number, index: number): void {
    const reached = dal.leagueHegemony.conditionProgress[index];
    const isMet = reached >= threshold;
    this.tent.picture = art.ownTent(NEEDS[index], isMet);
    this.tick.active = isMet;
    this.label.text = LocaleFormat(WORDINGS[index], isMet ? MET : UNMET, reached, threshold);
  }
}

export const conditionCell = prefab(ConditionCell, f => (
  <Column width={258} align="center">
    <Sprite bind={f.tent} picture={art.ownTent('activity', false)} {...TENT}>
      <Sprite path={piece.control.check} left={8} bottom={2}>
        <Sprite name="Met" bindNode={f.tick} path={piece.control.check_on} />
      </Sprite>
    </Sprite>
    <CostRow height={44} padding={[0, 18, 2, 18]} justify="center">
      <RichText bind={f.label} fontSize={textSize.small} color={color.paper} wrap={false} />
    </CostRow>
  </Column>
));
