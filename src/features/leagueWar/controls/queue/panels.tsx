import { dal } from '#core/dal';
import { Fill, prefab, whole } from '#engine';
import type { LeagueStageBattle, LeagueStagePlayer } from '#protocol/leagueHegemonyStage';
import { type CellPrefab, ListView } from '#ui/kit/list';
import { EmptyState } from '#ui/kit/look';
import { TabPanelComp } from '#ui/kit/tab';
import { isSelf } from '#ui/people/isSelf';
import type { Battlefield } from '../../match/Battlefield';
import { attackQueueListCell } from './AttackQueueListCell';
import { battleQueueListCell } from './BattleQueueListCell';

/** A list of the tapped building, which follows its details. */
abstract class QueuePanel<Entry> extends TabPanelComp {
  list!: ListView<Entry>;

  protected abstract rowsOf(battlefield: Battlefield): readonly Entry[];

  protected override onLoad(): void {
    super.onLoad();
    this.listen(dal.league.buildings.evtWatchBuildResult, pointId => {
      if (pointId === dal.league.move.currentClickBuild?.objId) this.updateView();
    });
  }

  override updateView(): void {
    const { battlefield } = dal.league;
    const rows = battlefield ? this.rowsOf(battlefield) : [];
    this.list.InitWithNum(rows.length, rows, undefined);
  }
}

const others = (armies: readonly LeagueStagePlayer[]) => armies.filter(({ player }) => !isSelf(player?.playerId));

class AttackPanel extends QueuePanel<LeagueStagePlayer> {
  protected rowsOf = ({ attackLink }: Battlefield) => others(attackLink);
}

class DefencePanel extends QueuePanel<LeagueStagePlayer> {
  protected rowsOf = ({ defendLink }: Battlefield) => others(defendLink);
}

class BattlePanel extends QueuePanel<LeagueStageBattle> {
  protected rowsOf = ({ battleLink }: Battlefield) => battleLink;
}

const page = <Entry,>(panel: new () => QueuePanel<Entry>, cell: CellPrefab<Entry, unknown>, whenEmpty: string) =>
  prefab(panel, f => (
    <Fill>
      <ListView
        bind={f.list}
        m_CellGameObject={cell}
        m_Spacing={6}
        m_KeepsPlace={true}
        m_Empty={<EmptyState name="Empty" text={whenEmpty} />}
        {...whole}
      />
    </Fill>
  ));

export const attackPanel = page(AttackPanel, attackQueueListCell, '#slg.queue.noAttackers');
export const defencePanel = page(DefencePanel, attackQueueListCell, '#slg.queue.noDefenders');
export const battlePanel = page(BattlePanel, battleQueueListCell, '#slg.queue.noFights');
