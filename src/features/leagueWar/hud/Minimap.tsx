import { line, xy } from '#art/maps/pen';
import { document } from '#art/svg';
import { color } from '#art/theme';
import { dal } from '#core/dal';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import {
  Box,
  type Drawing,
  engine,
  Mask,
  type Node,
  prefab,
  type Rect,
  type Shape,
  Shapes,
  Sprite,
  type Touch,
  type Vec2,
} from '#engine';
import { UIBasePanel } from '#ui/kit/UIBasePanel';
import { valley } from '../art/land';
import { mapArt } from '../art/mapArt';
import { tileOfKey } from '../map/cells/tiles';
import { BuildType, WarLayer } from '../map/warMapFile';
import type { SlgMapEntryScripts } from '../scene/SlgMapEntryScripts';
import { hudArt } from './art';
import { Glass } from './look';

const SIZE = { width: 178, height: 170 };
const RIM = 5;
/** Seconds in which the view goes to where the minimap was tapped. */
const PAN = 0.3;
/** The size of a plain building's dot, beside that of a main building or the hall. */
const PLAIN_DOT = 0.62;

const dot = prefab(Sprite, () => <Sprite picture={hudArt.dot()} width={15} height={15} />);

/** The whole field at a glance: who holds what, where the own army stands, and what is in view. */
export class Minimap extends UIBasePanel {
  smallMap!: Sprite;
  holdings!: Node;
  viewFrame!: Node;
  smallPoint!: Node;
  private _scene!: SlgMapEntryScripts;

  follow(scene: SlgMapEntryScripts): void {
    const { league } = dal;
    this._scene = scene;
    this.listen(league.buildings.evtBuildingsRebuilt, this.redraw);
    this.listen(league.evtPopMessageBuilding1, this.showHoldings);
    this.listen(league.evtSlgSelfDataChange, this.showArmy);
    this.listen(scene.cameraController.evtViewChange, this.showView);
    this.smallMap.node.on('touchEnd', this.goThere, this);
  }

  /** Pixels of the minimap for each pixel of the map. */
  private get scale(): number {
    return SIZE.width / this._scene.tileMap.node.width;
  }

  private placeOf(cell: Vec2): Vec2 {
    const { x, y } = this._scene.land!.middleOf(cell);
    return { x: x * this.scale, y: y * this.scale };
  }

  private redraw(): void {
    if (!this._scene.land) return;
    this.smallMap.picture = engine.assets.picture('ui/slg/hud/minimap', () => this.drawLand());
    this.showHoldings();
    this.showArmy();
    this.showView(this._scene.cameraController.cameraBounds);
  }

  /** The open cells, as dots that run together into roads. */
  private drawLand(): Drawing {
    const { land, tileMap } = this._scene;
    let dots = '';
    land!.tiledMapDatasManager.forEachTiles(tileMap.layer(WarLayer.WALLS)!, (tile, column, row) => {
      if (tile !== 0) return;
      const { x, y } = this.placeOf({ x: column, y: row });
      dots += `M${xy([x, SIZE.height - y])}h.1`;
    });
    return document(SIZE.width, SIZE.height, line(dots, valley.ground, 6, 0.55));
  }

  private showHoldings(): void {
    if (!this._scene.land) return;
    const buildings = [...dal.league.buildings.allBuildingDatas.values()];
    UpdateLayoutItemList(this.holdings, dot, buildings, (node, { index, buildType, leagueId }) => {
      node.position = this.placeOf(tileOfKey(index));
      node.scale = buildType === BuildType.PLAIN ? PLAIN_DOT : 1;
      node.getComponent(Sprite)!.tint = dal.league.buildings.colorOf(leagueId);
    });
  }

  private showArmy(): void {
    const own = dal.league.selfBattleLeagueData;
    if (!own || !this._scene.land) return;
    this.smallPoint.active = true;
    this.smallPoint.position = this.placeOf(own.selfMapPoint);
  }

  private showView({ x, y, width, height }: Rect): void {
    if (!this._scene.land) return;
    const { scale } = this;
    this.viewFrame.setSize(width * scale, height * scale);
    this.viewFrame.position = { x: x * scale, y: y * scale };
  }

  private goThere(touch: Touch): void {
    if (!this._scene.land) return;
    const { x, y } = this.holdings.toLocal(touch);
    this._scene.cameraController.field.panTo({ x: x / this.scale, y: y / this.scale }, PAN);
  }
}

const FRAME: Shape = { kind: 'box', fill: color.white, fillOpacity: 0.14, stroke: color.white, strokeWidth: 1.5 };

export const minimap = prefab(Minimap, f => (
  <Box width={SIZE.width + 2 * RIM} height={SIZE.height + 2 * RIM} add={<Glass />}>
    <Sprite name="SmallMap" bind={f.smallMap} {...SIZE} />
    <Box {...SIZE} add={<Mask />}>
      <Box left={0} bottom={0} width={0} height={0}>
        <Box bindNode={f.holdings} width={0} height={0} />
        <Shapes name="View" bindNode={f.viewFrame} shapes={[FRAME]} anchorX={0} anchorY={0} width={0} height={0} />
        <Sprite
          name="OwnArmy"
          bindNode={f.smallPoint}
          picture={mapArt.pointer()}
          scale={0.42}
          anchorY={0}
          active={false}
        />
      </Box>
    </Box>
  </Box>
));
