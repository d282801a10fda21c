import { space } from '#art/theme';
import { dal } from '#core/dal';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Column, Component, type Element, Fill, Nested, type Node, prefab, Row, whole } from '#engine';
import type { HegemonyContest, HegemonyLeagueRank } from '#protocol/leagueHegemony';
import { ListView } from '#ui/kit/list';
import { Divider, EmptyState, Text } from '#ui/kit/look';
import { isOwnSide } from '../../match/ownSide';
import { SHOW_STATUS } from '../info/looks';
import { ConditionCell, conditionCell } from './ConditionCell';
import { type EntrantRow, entrantRow } from './EntrantRow';

/** What a list without rows says. */
const nobody = {
  drawn: <EmptyState text="#slg.no.monthduishou" />,
  ranked: <EmptyState text="#slg.season.unranked" />,
  against: <EmptyState text="#slg.current.nomatch1" />,
};

/** One match of the season: what registering takes, who takes part, or the ranking. */
export class WeeklyRegistraConditionView extends Component {
  conditionPart!: Node;
  conditions!: Node;
  list!: ListView<HegemonyLeagueRank>;
  ownBar!: Node;
  ownRow!: EntrantRow;

  updateWeeklyPageView({ rankInfo }: HegemonyContest, mode: SHOW_STATUS): void {
    const isMonthly = dal.leagueHegemony.checkCurrentIsMonth();
    this.conditionPart.active = false;
    if (mode === SHOW_STATUS.SHOW_RANK) {
      this.showRanking(rankInfo);
      return;
    }
    this.ownBar.active = false;
    if (isMonthly && rankInfo.length === 0) this.showRows([], nobody.drawn);
    else if (isMonthly || mode === SHOW_STATUS.SHOW_LIST) this.showRivals(rankInfo);
    else this.showConditions();
  }

  /** A guild without a place sees none of the others. */
  private showRanking(entrants: readonly HegemonyLeagueRank[]): void {
    const own = entrants.find(({ leagueId, rank }) => isOwnSide(leagueId) && rank > 0);
    this.ownBar.active = own !== undefined;
    if (own) this.ownRow.showOwn(own);
    this.showRows(own ? entrants : [], nobody.ranked);
  }

  private showRivals(entrants: readonly HegemonyLeagueRank[]): void {
    const rivals = entrants.filter(({ leagueId }) => !isOwnSide(leagueId));
    this.showRows(rivals, nobody.against);
  }

  private showRows(entrants: readonly HegemonyLeagueRank[], whenEmpty: Element): void {
    this.list.node.active = true;
    this.list.m_Empty = whenEmpty;
    this.list.InitWithNum(entrants.length, entrants);
  }

  private showConditions(): void {
    this.conditionPart.active = true;
    this.list.node.active = false;
    const thresholds = dal.leagueHegemony.getLeagueRegisterConditions();
    UpdateLayoutItemList(this.conditions, conditionCell, thresholds, (node, threshold, index) =>
      node.getComponent(ConditionCell)!.updateRegisterListCell(threshold, index),
    );
  }
}

export const weeklyPage = prefab(WeeklyRegistraConditionView, f => (
  <Fill>
    <Column {...whole} gap={2}>
      <ListView name="Guilds" bind={f.list} m_CellGameObject={entrantRow} m_Spacing={4} m_WholeLines={true} grow={1} />
      <Column name="Own" bindNode={f.ownBar} gap={2}>
        <Divider />
        <Nested of={entrantRow} bind={f.ownRow} />
      </Column>
    </Column>
    <Column bindNode={f.conditionPart} {...whole} gap={space.medium} align="center" justify="center">
      <Row name="Conditions" bindNode={f.conditions} gap={space.small} />
      <Text text="#slg.condition.who" size="small" tone="soft" align="center" />
    </Column>
  </Fill>
));
