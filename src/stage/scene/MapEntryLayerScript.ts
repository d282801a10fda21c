import { dal } from '#core/dal';
import { Component, engine } from '#engine';
import { MapView } from '../map';

/** Keeps the view on the map that the model names. */
export class MapEntryLayerScript extends Component {
  private get view(): MapView {
    return this.getComponent(MapView)!;
  }

  protected override onLoad(): void {
    dal.stageMap.changeStageMapEvent.attach(this.loadCurrentTileMapData, this);
    dal.stageMap.evtChangeMapEvent.attach(this.loadCurrentTileMapData, this);
  }

  protected override start(): void {
    this.loadCurrentTileMapData();
  }

  /** A map that cannot be loaded leaves the last one in sight. */
  async loadCurrentTileMapData(): Promise<void> {
    const { stageMap } = dal;
    if (stageMap.currentMapId === 0) return;
    stageMap.onApplyStageMapResp(stageMap.currentChapter.id());
    const data = await this.view.load(stageMap.currentMapId);
    // Who stands on the map comes in a frame of its own.
    if (engine.isLate) await engine.untilThereIsTime();
    if (!data || !this.isValid || data !== this.view.data) return;
    stageMap.mapData = data;
    stageMap.mapLoadedEvent.trigger();
  }
}
