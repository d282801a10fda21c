import { mapArt as landArt } from '#art/maps';
import { BundleDefine } from '#core/assets/BundleDefine';
import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { Box, engine, Fill, Nested, type Node, Particles, prefab, Sprite, TiledMap, type Vec2 } from '#engine';
import { EBattleModel } from '#enums';
import { airOf } from '#stage/map/view/airs';
import { Alert } from '#ui/kit/alert';
import { ESoundType } from '#ui/kit/ESoundType';
import { Drift, Scenery } from '#ui/kit/look';
import { playSound } from '#ui/kit/playSound';
import { UIBasePanel } from '#ui/kit/UIBasePanel';
import { mapArt, warSheetArt } from '../art/mapArt';
import { WAR_MAP, WarLayer } from '../map/warMapFile';
import { isMainBuilding, type SlgBuildingData } from '../match/SlgBuildingData';
import { BuildingLayer } from './buildings/BuildingLayer';
import { CameraController } from './CameraController';
import { LinkLayer } from './links/LinkLayer';
import { type MarchLayer, marchLayer } from './marches/MarchLayer';
import { openLineUp } from './openLineUp';
import { type RouteLayer, routeLayer } from './RouteLayer';
import { WarLand } from './WarLand';

/** Seconds in which the view goes to a place that was asked for. */
const PAN = 0.4;
/** The map's outermost cells are incomplete, so the view keeps this far from its edges. */
const RIM = 110;
/** Seconds in which the shadows of clouds cross the land. */
const CROSSING = 150;
/** From the north to the south: how far each has come when the match begins. */
const CLOUDS = [0.1, 0.55, 0.85, 0.3, 0.7, 0.05, 0.45, 0.9];

/** The live map of a match. */
export class SlgMapEntryScripts extends UIBasePanel {
  tileMap!: TiledMap;
  cameraController!: CameraController;
  links!: LinkLayer;
  route!: RouteLayer;
  buildings!: BuildingLayer;
  marches!: MarchLayer;
  plates!: Node;
  /** As large as the map. */
  clouds!: Node;
  private _land: WarLand | undefined;

  /** Nothing until the map has come; `evtBuildingsRebuilt` tells when. */
  get land(): WarLand | undefined {
    return this._land;
  }

  /** Brings a cell to the middle of the screen. */
  panTo(cell: Vec2 | null | undefined): void {
    if (cell && this._land) this.cameraController.field.panTo(this._land.middleOf(cell), PAN);
  }

  protected override onLoad(): void {
    super.onLoad();
    engine.pending.track('the war map', this._initMapDatas());
  }

  private async _initMapDatas(): Promise<void> {
    // The map names its sheets by their paths: they must be known before it asks for them.
    for (const sheet of Object.values(warSheetArt)) {
      if (engine.isLate) await engine.untilThereIsTime();
      sheet();
    }
    const map = await engine.assets.load('map', BundleDefine.RES_BUNDLE, WAR_MAP);
    if (!map || !this.isValid) return;
    this.tileMap.map = map;
    await this.showGround();
    if (!this.isValid) return;
    this._land = new WarLand(this.tileMap);
    dal.league.buildings.setMapBuildings(this._land.buildings);
    this.placeCamera(this._land);
    await this.beginLayers(this._land);
    if (this.isValid) this._eventAttach();
  }

  /** Shows the ground layer by layer, in free frames: it has thousands of tiles. */
  private async showGround(): Promise<void> {
    const grounds = this.tileMap.layers.map(({ node }) => node).filter(node => node.active);
    for (const node of grounds) node.active = !engine.isLate;
    for (const node of grounds.filter(({ active }) => !active)) {
      await engine.untilThereIsTime();
      if (!this.isValid) return;
      node.active = true;
    }
  }

  private placeCamera(land: WarLand): void {
    const { field } = this.cameraController;
    const { width, height } = this.tileMap.node;
    const own = dal.league.selfBattleLeagueData;
    this.placeClouds(this.tileMap.node);
    field.bounds = { x: RIM, y: RIM, width: width - 2 * RIM, height: height - 2 * RIM };
    field.lookAt(own ? land.middleOf(own.selfMapPoint) : { x: width / 2, y: height / 2 });
  }

  private placeClouds({ width, height }: Node): void {
    const { clouds } = this;
    clouds.setSize(width, height);
    clouds.position = { x: width / 2, y: height / 2 };
    for (const [index, cloud] of clouds.children.entries()) cloud.y = (0.5 - (index + 0.5) / CLOUDS.length) * height;
  }

  private async beginLayers(land: WarLand): Promise<void> {
    const { links, route, buildings, marches } = this;
    // Links lie on the ground, behind trees and mountains.
    links.node.siblingIndex = this.tileMap.layer(WarLayer.WALLS)!.node.siblingIndex;
    buildings.plates = this.plates;
    for (const layer of [links, route, buildings, marches]) {
      if (engine.isLate) await engine.untilThereIsTime();
      if (!this.isValid) return;
      layer.begin(land, this.cameraController);
    }
  }

  private _eventAttach(): void {
    const { league } = dal;
    this.cameraController.field.touch.onTouchClick.addListener(this.onClickTile, this);
    this.listen(league.evtOnClickMapPosEvent, () => this.panTo(league.selfBattleLeagueData?.selfMapPoint));
    this.listen(league.evtOnClickMapPosForceEvent, march => this.panTo(march?.targetPoint));
  }

  private onClickTile(world: Vec2): void {
    playSound(ESoundType.DIANJI);
    const building = this.buildingAt(world);
    const { battlefield, isKnockedOut } = dal.league;
    if (!building || !battlefield || battlefield.startGameTime > 0) return;
    const isWarded = isMainBuilding(building) && battlefield.currentModel === EBattleModel.SAFE;
    if (!battlefield.hasFormation && !isKnockedOut) openLineUp();
    else if (isWarded && !building.isMyCamp) Alert.show(Locale('slg.safe.notclick'));
    else this.choose(building);
  }

  /** A tap on its roof counts, and one on the plate below its cell. */
  private buildingAt(world: Vec2): SlgBuildingData | undefined {
    const drawn = this.buildings.buildingUnder(this.tileMap.node.toLocal(world));
    return drawn ?? dal.league.buildings.buildingAt(this._land!.tiledMapDatasManager.worldToTileCoords(world));
  }

  /** Makes it the building of the move controls. */
  choose(building: SlgBuildingData): void {
    const { league } = dal;
    league.move.currentClickBuild = building;
    this.route.findRoute();
    league.buildings.onApplyLeagueHegemonyStagePointDetailRequest(building.objId);
    league.move.evtOnClickMapElements.trigger(true);
  }
}

export const slgMap = prefab(SlgMapEntryScripts, f => (
  <Fill name="WarMap">
    <Scenery picture={mapArt.mist()} />
    <Fill name="Field" add={<CameraController bind={f.cameraController} />}>
      <TiledMap name="Map" bind={f.tileMap} anchorX={0} anchorY={0} width={0} height={0}>
        <Box name="Links" width={0} height={0} add={<LinkLayer bind={f.links} />} />
        <Nested of={routeLayer} bind={f.route} />
        <Box name="Clouds" bindNode={f.clouds}>
          {CLOUDS.map((share, index) => (
            <Sprite
              picture={mapArt.cloudShade()}
              scale={3 + (index % 3)}
              add={<Drift seconds={CROSSING} share={share} />}
            />
          ))}
        </Box>
        <Box name="Buildings" width={0} height={0} add={<BuildingLayer bind={f.buildings} />} />
        <Nested of={marchLayer} bind={f.marches} />
        <Box name="Plates" bindNode={f.plates} width={0} height={0} />
      </TiledMap>
    </Fill>
    <Particles
      {...airOf('foothill')}
      picture={landArt.flake('petals')}
      spreadX={900}
      spreadY={1500}
      life={[5, 8]}
      follow={true}
    />
  </Fill>
));
