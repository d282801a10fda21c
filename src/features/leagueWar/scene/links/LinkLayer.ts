/*
 * Marks the cells of the roads that join buildings of one league, and does so again after a
 * building message or a rebuild. Routes are searched one by one with pauses between them, then all
 * cells are laid out at once from the routes LinkRoutes remembers.
 */
import { dal } from '#core/dal';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { engine } from '#engine';
import { OWN_LINK_COLOR } from '../../match/leagueColors';
import { isOwnSide } from '../../match/ownSide';
import { MapLayer } from '../MapLayer';
import { GridAstar, gridAstar } from './GridAstar';
import { LinkRoutes } from './LinkRoutes';

/** Colours the roads between the buildings of each league. */
export class LinkLayer extends MapLayer {
  private _routes!: LinkRoutes;

  protected override onBegin(): void {
    this._routes = new LinkRoutes(this._land);
    this.listen(dal.league.evtPopMessageBuilding1, this._showAstarGridNode);
    this.listen(dal.league.buildings.evtBuildingsRebuilt, this._showAstarGridNode);
    this._showAstarGridNode();
  }

  private async _showAstarGridNode(): Promise<void> {
    const { buildings: held } = dal.league;
    const buildings = () => [...held.allBuildingDatas.values()];
    // A match that is joined late brings dozens of new routes.
    for (const link of this._routes.linksOf(buildings())) {
      if (engine.isLate) await engine.untilThereIsTime();
      // The map may have been closed during the wait.
      if (!this.isValid) return;
      this._routes.route(link);
    }
    // Reads the holders again, since they may have changed while the routes were searched. A link
    // that is new by now is searched here, without a pause.
    const cells = this._routes.cellsOf(buildings());
    UpdateLayoutItemList(this.node, gridAstar, cells, (node, { cell, leagueId }) => {
      const color = isOwnSide(leagueId) ? OWN_LINK_COLOR : held.colorOf(leagueId);
      node.getComponent(GridAstar)!.setPosition(this._land.middleOf(cell), color);
    });
  }
}
