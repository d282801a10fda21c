import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { Component, engine } from '#engine';
import { MapView } from '../map';
import { type StageTileMapLevel, stageTileMapLevel } from './StageTileMapLevel';

/** Stages between two looks whether the frame has time for more. */
const AT_ONCE = 5;

/** Keeps a node for each stage of the shown map, and the map's lamp, as the player's progress has them. */
export class StageNodes extends Component {
  private _levels = new Map<StageTileMapLevel, tpl.StageDataTpl>();

  private get view(): MapView {
    return this.getComponent(MapView)!;
  }

  protected override onLoad(): void {
    const { stageMap, fight, targetRewards, general } = dal;
    stageMap.mapLoadedEvent.attach(this.build, this);
    const changes = [
      fight.evtCurrentMapDataUpdate,
      stageMap.evtUpdateStars,
      stageMap.eventStageEventTrigger,
      targetRewards.evtUpdateGainRewardEvent,
      general.eventUpdateMystical,
    ];
    for (const event of changes) event.attach(this.refresh, this);
    stageMap.battleBeginChatEvent.attach(() => (this.view.markLayer.active = false), this);
    stageMap.finishStageChatEvent.attach(() => (this.view.markLayer.active = true), this);
  }

  private async build(): Promise<void> {
    for (const level of this._levels.keys()) level.remove();
    const levels = new Map<StageTileMapLevel, tpl.StageDataTpl>();
    this._levels = levels;
    for (const stage of dal.tploader.stageDataTpl.getTileMapStageList2(dal.stageMap.currentChapter.id())) {
      const object = this.view.data?.getObjectByStageId(stage.stageid());
      if (!object) continue;
      const level = stageTileMapLevel.make();
      level.node.name = `Stage${stage.stageid()}`;
      level.place(this.view, object);
      level.setData(stage);
      levels.set(level, stage);
      if (levels.size % AT_ONCE > 0 || !engine.isLate) continue;
      await engine.laidOut();
      // Another map has come meanwhile.
      if (!this.isValid || levels !== this._levels) return;
    }
    this.light();
  }

  private refresh(): void {
    for (const [level, stage] of this._levels) level.setData(stage);
    this.light();
  }

  private light(): void {
    if (this._levels.size > 0)
      this.view.scenery.isLit = [...this._levels.values()].every(stage => stage.id() <= dal.fight.stageId);
  }
}
