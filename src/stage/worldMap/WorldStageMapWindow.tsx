import { mapArt } from '#art/maps';
import { WORLD_SHEET, type WorldPlace, worldPlaces } from '#art/maps/worldPlaces';
import { dal } from '#core/dal';
import { engine, Fill, Mask, Node, prefab, Sprite } from '#engine';
import { keepInSight } from '#ui/kit/adapt';
import { SafeArea } from '#ui/kit/adapt/SafeArea';
import { PanField } from '#ui/kit/field';
import { EListViewDirection, ListView } from '#ui/kit/list';
import { SignButton, TitleBoard, TouchWall } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { stageArt } from '../art';
import { type WorldAreaInfo, worldAreas } from './areas';
import { type StageWorldMapItem, stageWorldMapItem } from './StageWorldMapItem';
import { worldMapTab } from './WorldMapTab';

/** How much closer than the whole sheet one may come. */
const CLOSEST = 1.5;
const GLIDE_SECONDS = 0.6;
const ISLE_WIDTH = 240;

/** All chapters, an area on each sheet. It opens on the area of its open data, else on that of the map shown. */
export class WorldStageMapWindow extends UIBaseWindow<number | undefined> {
  field!: PanField;
  mapBg!: Sprite;
  tabList!: ListView<WorldAreaInfo, WorldAreaInfo>;
  private _areas: readonly WorldAreaInfo[] = [];
  private _chapters: readonly StageWorldMapItem[] = [];

  protected override onLoad(): void {
    super.onLoad();
    this._areas = worldAreas(dal.tploader, dal.stageMap.newestChapter.id());
    this.tabList.InitCallBackParam({ target: this, OnItemClick: (_, index) => this.openArea(this._areas[index]) });
    this.node.on('sizeChange', this.fitSheet, this);
    this.fitSheet();
    const wanted = this.initData ?? dal.stageMap.currentChapter.area();
    this.openArea(this._areas.find(({ area }) => area === wanted) ?? this._areas[0]);
    if (wanted === dal.stageMap.currentChapter.area()) this.glideToKeeper();
  }

  /** Every frame, since the sheet glides by itself. */
  protected override lateUpdate(): void {
    for (const { plate } of this._chapters) keepInSight(plate);
  }

  /** A sheet is wider than a phone: the chapter where the player stands may lie beyond its edge. */
  private glideToKeeper(): void {
    const x = dal.stageMap.currentChapter.coordinate()?.x() ?? 0;
    const reach = engine.stage.root.width / this.field.zoom / 2;
    if (Math.abs(x - this.field.center.x) > reach) this.field.panTo({ x, y: 0 }, GLIDE_SECONDS);
  }

  /** Zooms out as far as the sheet still covers the screen. */
  private fitSheet(): void {
    const { width, height } = engine.stage.root;
    const zoom = Math.max(width / WORLD_SHEET.width, height / WORLD_SHEET.height);
    Object.assign(this.field, { minZoom: zoom, maxZoom: zoom * CLOSEST, zoom });
  }

  /** The first chapter, or the middle of all where they fit, as on a tablet. */
  private firstSight(places: readonly number[]): number {
    const [left, right] = [Math.min(...places), Math.max(...places)];
    const fits = (right - left + ISLE_WIDTH) * this.field.zoom <= engine.stage.root.width;
    return fits ? (left + right) / 2 : places[0];
  }

  private openArea(info: WorldAreaInfo): void {
    const sheet = this.mapBg.node;
    this.mapBg.picture = mapArt.world(info.area);
    for (const old of [...sheet.children]) old.destroy();
    this._chapters = info.list.map(row => {
      const item = stageWorldMapItem.make();
      const place = row.coordinate();
      sheet.addChild(Object.assign(item.node, { name: `Chapter${row.id()}`, x: place?.x() ?? 0, y: place?.y() ?? 0 }));
      item.setData(dal.stageMap.newestChapter.id() < row.id(), row);
      return item;
    });
    sheet.addChildren(worldPlaces.filter(({ area }) => area === info.area).map(makeIsle));
    this.field.lookAt({ x: this.firstSight(info.list.map(row => row.coordinate()?.x() ?? 0)), y: 0 });
    this.tabList.InitWithNum(this._areas.length, this._areas, info);
  }
}

/** Draws an isle below the names of the chapters, and below the isles that are nearer. */
function makeIsle({ land, x, y }: WorldPlace): Node {
  const node = Object.assign(new Node('Isle'), {
    x,
    y,
    autoWidth: true,
    autoHeight: true,
    priority: -WORLD_SHEET.height - y,
  });
  node.addComponent(Sprite).picture = mapArt.isle(land);
  return node;
}

export default prefab(WorldStageMapWindow, f => (
  <Fill add={<TouchWall />}>
    <Fill add={[<PanField bind={f.field} />, <Mask />]}>
      <Sprite bind={f.mapBg} {...WORLD_SHEET} />
    </Fill>
    <Sprite picture={stageArt.dusk()} left={0} right={0} bottom={0} height={250} opacity={190} />
    <Fill add={<SafeArea />}>
      <TitleBoard title="#worldMap.title" width={300} centerX={0} top={12} />
      <SignButton sign="back" name="BtnClose" left={18} top={8} />
      <ListView
        name="Areas"
        bind={f.tabList}
        m_CellGameObject={worldMapTab}
        m_Direction={EListViewDirection.Horizontal}
        width={612}
        height={160}
        centerX={0}
        bottom={14}
      />
    </Fill>
  </Fill>
));
