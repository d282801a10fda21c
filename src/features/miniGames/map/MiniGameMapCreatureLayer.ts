import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { Component, type Node } from '#engine';
import { MapView, ObjectType } from '#stage/map';
import { guideSpot } from '#ui/guide/GuideSpot';
import { passedIn } from '../rules';
import { levelCell, type MiniGameMapImageCreature } from './MiniGameMapImageCreature';

/** Keeps the view on the chosen chapter's map, with an icon for each stage and the camera on the next one. */
export class MiniGameMapCreatureLayer extends Component {
  private readonly _icons = new Map<tpl.MiniGameStageTpl, MiniGameMapImageCreature>();
  private _chapterId = 0;

  private get view(): MapView {
    return this.getComponent(MapView)!;
  }

  protected override onLoad(): void {
    this.view.field.zoom = dal.tploader.constantTpl.getConstantValue('mapScale') / 100;
    dal.miniGameDogHead.evtSelectChapterUpdate.attach(this.loadCurrentTileMapData, this);
    dal.miniGame.evtRewardResult.attach(this.refresh, this);
    dal.fight.evtCurrentMapDataUpdate.attach(this.refresh, this);
    guideSpot(this, 'miniGameStage', () => this.guidedIcon());
  }

  protected override onDestroy(): void {
    dal.miniGameDogHead.evtSelectChapterUpdate.detachForObject(this);
    dal.miniGame.evtRewardResult.detachForObject(this);
    dal.fight.evtCurrentMapDataUpdate.detachForObject(this);
  }

  /** A map that cannot be loaded leaves the last one in sight. */
  private async loadCurrentTileMapData(mapId: number): Promise<void> {
    const map = await this.view.load(mapId);
    if (!map) return;
    const { miniGameChapterTpl, miniGameStageTpl } = dal.tploader;
    this._chapterId = miniGameChapterTpl.getTplByMapId(mapId)?.id() ?? 0;
    // Nobody walks here.
    this.view.player.target.active = false;
    this.view.camera.freeVisit();
    for (const { node } of this._icons.values()) node.destroy();
    this._icons.clear();
    for (const { objectType, stageID, gridX, gridY } of map.objectGroup.objects) {
      const stage =
        objectType === ObjectType.FLOOR && stageID && miniGameStageTpl.getOrderTpl(this._chapterId, stageID);
      if (!stage) continue;
      const icon = levelCell.make();
      icon.node.position = { x: gridX, y: gridY };
      this.view.markLayer.addChild(icon.node);
      this._icons.set(stage, icon);
    }
    this.refresh();
  }

  private refresh(): void {
    const passed = passedIn(dal.tploader.miniGameStageTpl, this._chapterId, dal.miniGame.stageIds);
    const next = Math.max(0, ...passed.map(stage => stage.stageOrder())) + 1;
    for (const [stage, icon] of this._icons) icon.setData(stage, stage.stageOrder() === next);
    this.view.scenery.isLit = passed.length === this._icons.size;
    const target = this.view.data?.getObjectByStageId(next) ?? this.view.data?.getObjectByStageId(1);
    if (target) this.view.field.lookAt({ x: target.gridX, y: target.gridY });
  }

  /** While the guide asks for it, no drag takes it out of sight. */
  private guidedIcon(): Node | undefined {
    const id = dal.miniGame.getFirstStageId();
    const node = [...this._icons].find(([stage]) => stage.id() === id)?.[1].node;
    if (node) this.view.field.lookAt(node.position);
    return node;
  }
}
