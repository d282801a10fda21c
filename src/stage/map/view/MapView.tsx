import { mapArt } from '#art/maps';
import { isLand, type LandName, lands } from '#art/maps/lands';
import { paletteOf } from '#art/maps/palette';
import { sheetNames } from '#art/maps/sheets';
import { plainSky } from '#art/maps/sky';
import { isThing } from '#art/maps/things';
import { BundleDefine } from '#core/assets/BundleDefine';
import { PathConfig } from '#core/PathConfig';
import {
  Backdrop,
  Box,
  Component,
  drawAhead,
  engine,
  Fill,
  type MapData,
  type Node,
  Particles,
  type Picture,
  prefab,
  type Rect,
  Shapes,
  Sprite,
  TiledMap,
  type Vec2,
  whole,
} from '#engine';
import { PanField } from '#ui/kit/field';
import { Cover } from '#ui/kit/look/Cover';
import { imageOfRole, KEEPER } from '../../views/images';
import { FramerManager } from '../figures/FramerManager';
import { mapSpineNpcObject } from '../figures/MapFigureView';
import { MapNpcs } from '../figures/MapNpcs';
import { MapPlayerObject } from '../figures/MapPlayerObject';
import { GROUND_LAYER, MapDataManager, type Walk } from '../MapDataManager';
import { airOf } from './airs';
import { DepthOrder } from './DepthOrder';
import { MapCameraFollowController } from './MapCameraFollowController';
import { Scenery } from './Scenery';

/** The zoom at which a map opens. */
export const MAP_ZOOM = 0.8;
const WALKING_SPEED = 5;
/** How far the view may go beyond the ground: far enough to bring its ends out from under the screen's bars. */
const MARGIN = { side: 150, above: 560, below: 560 } as const;

const withMargin = ({ x, y, width, height }: Rect): Rect => ({
  x: x - MARGIN.side,
  y: y - MARGIN.below,
  width: width + 2 * MARGIN.side,
  height: height + MARGIN.above + MARGIN.below,
});

const landOf = ({ properties }: MapData) => (isLand(properties.land) ? properties.land : undefined);

const hazeOf = (land: LandName) => [{ kind: 'box', fill: plainSky(paletteOf(land)) }] as const;

function groundOf(map: MapData): Picture[] {
  const land = landOf(map);
  return land ? [mapArt.sky(land), ...sheetNames.map(sheet => mapArt.sheet(land, sheet))] : [];
}

type Draw = () => Picture;

/** What stands on a map. A wood of one kind of tree is one drawing. */
function thingsOn(map: MapData, land: LandName): Draw[] {
  const things = new Map<string, Draw>();
  for (const { properties } of map.layers.flatMap(({ objects }) => objects)) {
    const { thing, variant = 0 } = properties;
    if (isThing(thing)) things.set(`${thing} ${variant}`, () => mapArt.thing(land, thing, Number(variant)));
  }
  return [...things.values()];
}

/** Writes a map's drawings over some frames: together they would hold up a phone for half a second. */
async function sketchAhead(map: MapData, land: LandName): Promise<void> {
  const sheets = sheetNames.map(sheet => () => mapArt.sheet(land, sheet));
  const drawings = [...sheets, ...thingsOn(map, land)];
  await new Promise<void>(resolve => {
    engine.clock.spread(drawings.length + 1, index => (index < drawings.length ? drawings[index]() : resolve()));
  });
}

/** "TileMap/map" of that id, with its drawings written. */
async function openMap(mapId: number): Promise<MapData | undefined> {
  const map = await engine.assets.load('map', BundleDefine.RES_BUNDLE, `TileMap/map${mapId}`);
  const land = map && landOf(map);
  if (land) await sketchAhead(map, land);
  return map;
}

/** Completes when a map can be shown at once, for a window that is to open on it. */
export async function drawMapAhead(mapId: number): Promise<void> {
  const map = await openMap(mapId);
  if (!map) return;
  await drawAhead(groundOf(map));
  const land = landOf(map);
  // Not awaited: what stands on the map may still load while the window opens.
  if (land) void drawAhead(thingsOn(map, land).map(draw => draw()));
}

/** A tiled map as a place: its sky, ground and scenery, the player's figure, and a camera that follows it. */
export class MapView extends Component {
  field!: PanField;
  tileMap!: TiledMap;
  /** For what lies flat on the ground, below everything that stands. */
  groundLayer!: Node;
  /** For what stands: its children are sorted by their y. */
  moveLayer!: Node;
  /** For labels and marks that nothing may hide. */
  markLayer!: Node;
  scenery!: Scenery;
  /** Stands in until the sky has been painted, and before the first map has come. */
  haze!: Shapes;
  sky!: Sprite;
  air!: Particles;
  /** The role whose figure the player walks. */
  playerRole = KEEPER;

  readonly framers = new FramerManager();
  readonly player = new MapPlayerObject(mapSpineNpcObject.make(), this.framers);
  private _camera: MapCameraFollowController | undefined;
  private _shown: { readonly data: MapDataManager; readonly npcs: MapNpcs } | undefined;
  private _lastRequest = 0;

  /** Of the map that is shown; nothing before the first has come. */
  get data(): MapDataManager | undefined {
    return this._shown?.data;
  }

  get npcs(): MapNpcs | undefined {
    return this._shown?.npcs;
  }

  get camera(): MapCameraFollowController {
    this._camera ??= new MapCameraFollowController(this.field, this.framers);
    return this._camera;
  }

  /**
   * Shows the map of that id, with the player at its start. Of several calls the last one counts: the others, and
   * one whose map is missing, give nothing and change nothing.
   */
  async load(mapId: number, walkable?: readonly number[]): Promise<MapDataManager | undefined> {
    const request = ++this._lastRequest;
    const map = await openMap(mapId);
    // The last map stays in sight until the new one has its ground.
    if (map && this._shown) await drawAhead(groundOf(map));
    if (engine.isLate) await engine.untilThereIsTime();
    if (!map || !this.isValid || request !== this._lastRequest) return undefined;
    return this.show(map, mapId, walkable);
  }

  /** Puts the player on a tile at once, and the view with it. */
  setPlayerPos(tile: Vec2): void {
    this.player.placeAt(tile);
    this.camera.jumpTo(this.player.position);
  }

  setCameraFollowPlayer(): void {
    this.camera.follow(this.player.position);
  }

  /** For `player.movePaths`. */
  playerFindPath(target: Vec2): Walk {
    const from = this.player.tilePos;
    return from && this.data ? this.data.findPath(from, target) : { points: [], canArrive: false };
  }

  protected override onLoad(): void {
    this.camera.enable();
  }

  protected override update(seconds: number): void {
    this.framers.update(seconds);
  }

  protected override lateUpdate(): void {
    this.framers.lateUpdate();
  }

  protected override onDestroy(): void {
    this.player.stop();
  }

  private show(map: MapData, mapId: number, walkable?: readonly number[]): MapDataManager {
    const land = landOf(map);
    this.npcs?.clear();
    this.scenery.clear();
    if (land) this.enterLand(land);
    this.tileMap.map = map;
    const data = new MapDataManager(this.tileMap, mapId, walkable);
    this._shown = { data, npcs: new MapNpcs(this.moveLayer, this.framers, data.tiledMap) };
    if (land) this.scenery.show(this.tileMap, data.tiledMap, land);
    this.field.bounds = withMargin(data.tiledMap.boxOf(GROUND_LAYER));
    this.bringPlayer(data);
    return data;
  }

  private enterLand(land: LandName): void {
    // The map names its sheets by their paths: they must be known before it asks for them.
    for (const sheet of sheetNames) mapArt.sheet(land, sheet);
    this.haze.shapes = hazeOf(land);
    this.sky.picture = mapArt.sky(land);
    this.sky.node.active = true;
    Object.assign(this.air, airOf(land), { picture: mapArt.flake(lands[land].weather) });
    this.air.node.active = true;
  }

  private bringPlayer({ tiledMap, objectGroup }: MapDataManager): void {
    const { player } = this;
    if (!player.target.parent) {
      player.speed = WALKING_SPEED;
      player.target.name = 'Player';
      player.loadSpineAsset(PathConfig.getSpineRole(imageOfRole(this.playerRole)));
      this.moveLayer.addChild(player.target);
    }
    player.tiledMap = tiledMap;
    const start = objectGroup.getPlayerObject() ?? objectGroup.getMapCreature();
    this.setPlayerPos(start?.tilePos ?? { x: 0, y: 0 });
  }
}

export const mapView = prefab(MapView, f => (
  <Fill name="MapView">
    <Shapes bind={f.haze} shapes={hazeOf('foothill')} {...whole} />
    <Sprite bind={f.sky} active={false} centerX={0} centerY={0} add={[<Cover />, <Backdrop />]} />
    <Fill name="Field" add={<PanField bind={f.field} zoom={MAP_ZOOM} minZoom={0.55} maxZoom={1.1} />}>
      <TiledMap name="Map" bind={f.tileMap} width={0} height={0}>
        <Box name="Ground" bindNode={f.groundLayer} width={0} height={0} />
        <Box
          name="Standing"
          bindNode={f.moveLayer}
          width={0}
          height={0}
          add={[<DepthOrder />, <Scenery bind={f.scenery} />]}
        />
        <Box name="Marks" bindNode={f.markLayer} width={0} height={0} />
      </TiledMap>
    </Fill>
    <Particles bind={f.air} active={false} spreadX={900} spreadY={1500} life={[5, 8]} follow={true} />
  </Fill>
));
