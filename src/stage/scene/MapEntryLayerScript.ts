import { Curtain } from '#app/Curtain';
import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { Component, drawAhead, engine, PICTURE_SECONDS, picturesOf, withPatience } from '#engine';
import { Alert } from '#ui/kit/alert';
import { MapView, noteMap } from '../map';
import { StageNodes } from './StageNodes';

/** Keeps the view on the map that the model names. */
export class MapEntryLayerScript extends Component {
  private readonly _curtain = new Curtain();
  private _lastLoad = 0;
  /** Which map the last load was to bring. */
  private _lastMapId = 0;

  private get view(): MapView {
    return this.getComponent(MapView)!;
  }

  protected override onLoad(): void {
    dal.stageMap.changeStageMapEvent.attach(this.travel, this);
    dal.stageMap.evtChangeMapEvent.attach(this.followPlayer, this);
  }

  protected override start(): void {
    this.loadCurrentTileMapData();
  }

  protected override onDestroy(): void {
    this._curtain.lift();
  }

  /** A map that cannot be loaded leaves the last one in sight. */
  async loadCurrentTileMapData(): Promise<void> {
    const { stageMap } = dal;
    if (stageMap.currentMapId === 0) return;
    const load = ++this._lastLoad;
    this._lastMapId = stageMap.currentMapId;
    const end = engine.clock.now + PICTURE_SECONDS;
    const isOver = () => !this.isValid || load !== this._lastLoad;
    // The next login ends a visit.
    if (!stageMap.checkIsCurretnMapId()) noteMap(stageMap.currentMapId);
    stageMap.onApplyStageMapResp(stageMap.currentChapter.id());
    const data = await this.view.load(stageMap.currentMapId);
    // Who stands on the map comes in a frame of its own.
    if (engine.isLate) await engine.untilThereIsTime();
    if (isOver()) return;
    if (data) {
      stageMap.mapData = data;
      stageMap.mapLoadedEvent.trigger();
      await this.untilWhole(end - engine.clock.now);
      if (isOver()) return;
      stageMap.evtMapWhole.trigger();
    }
    if (!this._curtain.isDown) return;
    // Below the curtain, or the player would tap on before the title comes.
    if (data) await withPatience(stageMap.arrive());
    if (!isOver()) this.raise(data !== undefined);
  }

  /**
   * Goes to the player's map, which each reconnect reports again. A map that is there already is not loaded anew: that
   * would end a story which has begun since.
   */
  private followPlayer(): void {
    const { stageMap } = dal;
    const isThere = [this._lastMapId, this.view.data?.mapId].every(id => id === stageMap.currentMapId);
    if (isThere) stageMap.onApplyStageMapResp(stageMap.currentChapter.id());
    else this.loadCurrentTileMapData();
  }

  /** On the old map there is nothing left to do, and half a new one is no sight. */
  private travel(): void {
    this._curtain.lower();
    this.loadCurrentTileMapData();
  }

  private async untilWhole(patience: number): Promise<void> {
    await this.getComponent(StageNodes)!.built;
    const move = (share: number) => this._curtain.move(share);
    await drawAhead(() => picturesOf(this.node), patience, move);
  }

  private raise(hasArrived: boolean): void {
    this._curtain.lift();
    if (hasArrived) return;
    dal.stageMap.turnBack();
    Alert.show(Locale('common.loadFail'));
  }
}
