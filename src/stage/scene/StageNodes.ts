import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { Component } from '#engine';
import { MapView } from '../map';
import { type StageTileMapLevel, stageTileMapLevel } from './StageTileMapLevel';

/** Keeps a node for each stage of the shown map, and the map's lamp, as the player's progress has them. */
export class StageNodes extends Component {
  private readonly _levels = new Map<StageTileMapLevel, tpl.StageDataTpl>();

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

  private build(): void {
    for (const level of this._levels.keys()) level.remove();
    this._levels.clear();
    for (const stage of dal.tploader.stageDataTpl.getTileMapStageList2(dal.stageMap.currentChapter.id())) {
      const object = this.view.data?.getObjectByStageId(stage.stageid());
      if (!object) continue;
      const level = stageTileMapLevel.make();
      level.node.name = `Stage${stage.stageid()}`;
      level.place(this.view, object);
      this._levels.set(level, stage);
    }
    this.refresh();
  }

  private refresh(): void {
    for (const [level, stage] of this._levels) level.setData(stage);
    if (this._levels.size > 0)
      this.view.scenery.isLit = [...this._levels.values()].every(stage => stage.id() <= dal.fight.stageId);
  }
}
