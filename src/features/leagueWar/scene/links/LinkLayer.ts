import { dal } from '#core/dal';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { MapLayer } from '../MapLayer';
import { GridAstar, gridAstar } from './GridAstar';
import { LinkRoutes } from './LinkRoutes';

/** Colours the roads between the buildings of each league. */
export class LinkLayer extends MapLayer {
  private _routes!: LinkRoutes;

  protected override onBegin(): void {
    this._routes = new LinkRoutes(this._land);
    this.listen(dal.league.evtPopMessageBuilding1, this._showAstarGridNode);
    this.listen(dal.league.evtBuildingsRebuilt, this._showAstarGridNode);
    this._showAstarGridNode();
  }

  private _showAstarGridNode(): void {
    const { league } = dal;
    const cells = this._routes.cellsOf([...league.allBuildingDatas.values()]);
    UpdateLayoutItemList(this.node, gridAstar, cells, (node, { cell, leagueId }) =>
      node.getComponent(GridAstar)!.setPosition(this._land.middleOf(cell), league.colorOf(leagueId)),
    );
  }
}
