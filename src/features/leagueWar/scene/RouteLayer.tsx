/*
 * Marks the chosen building and the cells that lead to it from the own army, and stores the same
 * path and its march time in the move model. Finding and showing are separate: `findRoute` places
 * the marks even while they are hidden, and events switch them on or off. It needs `_land`, so
 * listening starts in `onBegin`, once the land is set.
 */
import { dal } from '#core/dal';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Box, type Node, prefab, Sprite, tween } from '#engine';
import { mapArt } from '../art/mapArt';
import { tileOfKey } from '../map/cells/tiles';
import { CalculateMoveCostTime } from '../match/SlgMapUitls';
import { MapLayer } from './MapLayer';

const PULSE = { seconds: 0.7, scale: 1.08 };

const step = prefab(Sprite, () => <Sprite picture={mapArt.step()} />);

/** The way to the tapped building. It is found anew, for the model too, whenever the army or a gate changes. */
export class RouteLayer extends MapLayer {
  choice!: Node;
  steps!: Node;

  protected override onBegin(): void {
    const { league } = dal;
    const hide = () => this.show(false);
    this.listen(league.move.evtOnClickMapElements, this.show);
    this.listen(league.evtOnDieFinished, hide);
    for (const event of [
      league.evtOnRebornFinished,
      league.evtPopMessageBuilding1,
      league.buildings.evtBuildingsRebuilt,
    ]) {
      this.listen(event, this.findRoute);
    }
    // One beat lasts 1.4 seconds, 0.7 up to 1.08 and 0.7 back to 1, so the repeat joins without a
    // jump.
    tween(this.choice)
      .to(PULSE.seconds, { scale: PULSE.scale }, 'sineInOut')
      .to(PULSE.seconds, { scale: 1 }, 'sineInOut')
      .repeat()
      .start();
  }

  findRoute(): void {
    const { move, selfBattleLeagueData: own } = dal.league;
    const { currentClickBuild: target } = move;
    // Without a chosen building or an own army, the path and time stored before stay as they are.
    if (!target || !own) return;
    const path = this._land.marchPath(own.selfMapPoint, target.index);
    move.currentAstarNode = path;
    move.moveCostTime = CalculateMoveCostTime(path.length);
    this.choice.position = this._land.middleOf(tileOfKey(target.index));
    // The first and last cells get no step: a path of 5 cells shows 3, and one of 2 shows none.
    // The march time above still counts the full path.
    UpdateLayoutItemList(this.steps, step, path.slice(1, -1), (node, cell) => {
      node.position = this._land.middleOf(cell);
    });
  }

  private show(isShown: boolean): void {
    this.choice.active = this.steps.active = isShown;
  }
}

export const routeLayer = prefab(RouteLayer, f => (
  <Box width={0} height={0}>
    <Box name="Steps" bindNode={f.steps} width={0} height={0} active={false} />
    <Sprite name="Choice" bindNode={f.choice} picture={mapArt.choice()} active={false} />
  </Box>
));
