import { dal } from '#core/dal';
import type { Node, Vec2 } from '#engine';
import { EBattleModel } from '#enums';
import { tileOfKey } from '../../map/cells/tiles';
import { isMainBuilding, type SlgBuildingData } from '../../match/SlgBuildingData';
import { MapLayer } from '../MapLayer';
import { type BuildingPlate, buildingPlate } from './BuildingPlate';
import { type SlgMapElements, slgMapElements } from './SlgMapElements';

/** How far from the middle of its cell a building or its plate may reach. */
const REACH = 400;
/** How far the plate hangs below its building. */
const PLATE_DROP = 56;

interface Site {
  readonly element: SlgMapElements;
  readonly plate: BuildingPlate;
}

/** The buildings and their plates. Each is made when it first comes into view, and kept up to date while it is there. */
export class BuildingLayer extends MapLayer {
  /** Takes the plates, so that the marches can pass between them and the buildings. */
  plates: Node | undefined;
  private readonly _sites = new Map<number, Site>();

  /** The foremost building that is drawn at a point of the map. */
  buildingUnder(point: Vec2): SlgBuildingData | undefined {
    const hits = [...this._sites].filter(([, { element }]) => element.covers(point));
    const [id] = hits.sort(([, a], [, b]) => a.element.node.y - b.element.node.y)[0] ?? [];
    return id === undefined ? undefined : dal.league.buildings.allBuildingDatas.get(id);
  }

  protected override onBegin(): void {
    const { league } = dal;
    this.listen(this._camera.evtViewChange, this.cull);
    this.listen(league.buildings.evtBuildingChange, this.refresh);
    this.listen(league.buildings.evtBuildingsRebuilt, this.refreshAll);
    this.listen(league.evtModelTimeUpdate, this.refreshAll);
    this.cull();
  }

  private cull(): void {
    const camera = this._camera;
    for (const { id, index } of this._land.buildings) {
      const middle = this._land.middleOf(tileOfKey(index));
      const isShown = camera.shows(middle, middle, REACH);
      const wasShown = this._sites.get(id)?.element.node.active ?? false;
      const site = this._sites.get(id) ?? (isShown ? this.place(id, middle) : undefined);
      if (!site) continue;
      // Before it is shown: what has happened out of sight is not played.
      if (isShown && !wasShown) this.show(id, site);
      site.element.node.active = site.plate.node.active = isShown;
      if (!isShown) continue;
      site.plate.node.scale = camera.markScale;
      site.plate.isBrief = camera.isFar;
    }
  }

  private place(id: number, { x, y }: Vec2): Site {
    const site = { element: slgMapElements.make(), plate: buildingPlate.make() };
    Object.assign(site.element.node, { name: `Building_${id}`, x, y, priority: -y });
    Object.assign(site.plate.node, { name: `Plate_${id}`, x, y: y - PLATE_DROP });
    this.node.addChild(site.element.node);
    this.plates?.addChild(site.plate.node);
    this._sites.set(id, site);
    return site;
  }

  private refreshAll(): void {
    for (const id of this._sites.keys()) this.refresh(id);
  }

  private refresh(id: number): void {
    const site = this._sites.get(id);
    if (site?.element.node.active) this.show(id, site);
  }

  private show(id: number, { element, plate }: Site): void {
    const { league } = dal;
    const data = league.buildings.allBuildingDatas.get(id)!;
    const color = league.buildings.colorOf(data.leagueId);
    const isSafeTime = league.battlefield?.currentModel === EBattleModel.SAFE;
    element.setMapElementsData(data, color, isSafeTime && isMainBuilding(data));
    plate.show(data, color);
  }
}
