import { NEXT_STAGE, setBattleConfigPve } from '#battle/fightTypes/pve';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { Button, Component, drawAhead, engine, type Vec2, withPatience } from '#engine';
import { EFightType, EWindowType } from '#enums';
import { GuideReport } from '#ui/guide';
import { WindowKit } from '#ui/kit/WindowKit';
import {
  type ActionEventInfo,
  ActionEventQueue,
  drawMapAhead,
  type MapCreature,
  type MapDataManager,
  MapView,
  type StageActionBinder,
  stageActions,
} from '../map';
import { goOn } from '../tab/goOn';
import { speakerOf } from '../talk/lines';
import { StageMapChatBinder } from '../talk/StageMapChatBinder';

/** The event of a map whose stages are all passed: it opens the gate to the next one. */
const EXIT_EVENT = 100;
/** The name under which that event shows its figure. */
const PORTAL = 'qiehuan';
const FIRST_STAGE = 1;
/** Actions that run without a tap on the battle button if an event begins with them, in this order. */
const OPENING_ACTIONS = ['openSelectBox', 'switchMap'];

/** Holds the next stage's story ready on the map, and puts the player where it begins. */
export class StageMapActionEventBinder extends Component implements StageActionBinder {
  private readonly _queue = new ActionEventQueue<StageActionBinder>(this, stageActions);
  private _chat: StageMapChatBinder | undefined;
  /** The screen's bars have made room, and must be brought back whatever happens. */
  private _isTelling = false;
  /** Whether the line-up that ends the story is being opened. */
  private _isOpening = false;
  /** For what the view was set last. */
  private _placed: { readonly map: MapDataManager; readonly goal: MapCreature | undefined } | undefined;

  get view(): MapView {
    return this.getComponent(MapView)!;
  }

  protected override onLoad(): void {
    const { stageMap, fight, battle } = dal;
    stageMap.mapLoadedEvent.attach(this.afterMapLoadedCompleted, this);
    stageMap.changeStageMapEvent.attach(this.endStory, this);
    fight.evtCurrentMapDataUpdate.attach(this.onProgress, this);
    battle.evtBattleResultStarChange.attach(this.onResult, this);
    stageMap.enterFormationEvent.attach(this.onGameBattleExecuteActionEvent, this);
    stageMap.battleBeginChatEvent.attach(this.beginTelling, this);
    stageMap.finishStageChatEvent.attach(this.endTelling, this);
    this.view.player.evtMoving.attach(isMoving => (fight._isMoving = isMoving && this._isTelling), this);
  }

  protected override onDestroy(): void {
    this.hideChat();
  }

  showChat(data: ActionEventInfo, chatEndBackCall: () => void, all: readonly tpl.DialogTpl[]): void {
    const line = { data, chatEndBackCall, all };
    if (this._chat) this._chat.updatePageView(line);
    else this._chat = StageMapChatBinder.open(line);
  }

  hideChat(): void {
    if (this._chat?.isValid) this._chat.node.destroy();
    this._chat = undefined;
  }

  /**
   * Opens the line-up of the next stage. The screen's bars stay away until it is open: their battle button would be
   * gone before it reacts.
   */
  async openStageBattle(): Promise<void> {
    const { fight, battle, stageMap } = dal;
    if (fight.nextStageId === FIRST_STAGE) GuideReport.reportStage(FIRST_STAGE, 'battle', 'dialog');
    this._isOpening = true;
    try {
      battle.openBattle(EFightType.PVE, setUp => setBattleConfigPve(setUp, NEXT_STAGE));
      // `openBattle` has already asked for this window. Asking again only waits until it is open or has failed.
      await withPatience(WindowKit.instance.OpenWindow(EWindowType.FORMATION));
    } finally {
      this._isOpening = false;
      stageMap.finishStageChatEvent.trigger();
    }
  }

  isNextStageBeyondMap(): boolean {
    return dal.stageMap.isNextStageBeyondMap();
  }

  /** Nothing while the map that the model names is still on its way. */
  private get map(): MapDataManager | undefined {
    const { data } = this.view;
    return data?.mapId === dal.stageMap.currentMapId ? data : undefined;
  }

  /** A popup would lie below the talk, out of reach. Whoever will speak is drawn while the player walks there. */
  private beginTelling(): void {
    this._isTelling = true;
    dal.mq.lock();
    const heads = this._queue.lines.flatMap(line => speakerOf(line)?.headUrl ?? []);
    void drawAhead(heads.map(path => engine.assets.picture(path)));
  }

  private endTelling(): void {
    if (this._isTelling) dal.mq.unLock();
    this._isTelling = false;
  }

  private onGameBattleExecuteActionEvent(): void {
    if (this._isTelling) return;
    if (this.isNextStageBeyondMap()) this.leaveMap();
    else this._queue.executeQueue();
  }

  /** Walks through the gate to the next chapter, whose map is drawn meanwhile. */
  private leaveMap(): void {
    const { stageMap } = dal;
    void drawMapAhead(stageMap.newestMapId);
    const gate = this.map?.objectGroup.getMapQieHuan();
    const way = gate ? this.view.playerFindPath(gate.tilePos).points : [];
    stageMap.battleBeginChatEvent.trigger();
    this.view.setCameraFollowPlayer();
    this.view.player.movePaths(way, () => stageMap.travelTo(stageMap.newestMapId));
  }

  /** Whoever watches the automatic fighting sees the figure walk on. */
  private onProgress(): void {
    const from = this.view.player.tilePos;
    const isWatched = dal.autoFightService.autoFightState && this.node.activeInHierarchy;
    this.afterMapLoadedCompleted();
    const to = this.view.player.tilePos;
    if (!isWatched || !from || !to) return;
    this.view.setPlayerPos(from);
    this.view.player.movePaths(this.view.playerFindPath(to).points);
  }

  /**
   * Begins the story anew, unless only its fight is left: after a defeat the player stays at the stage. A win is also
   * reported as progress.
   */
  private onResult(): void {
    if (this._queue.first()?.actionName !== 'fight') this.afterMapLoadedCompleted();
  }

  /** Begins the story anew. */
  private afterMapLoadedCompleted(): void {
    this.endStory();
    const { map, _queue: queue } = this;
    if (!map) return;
    queue.initStageQueue(this.eventOn(map));
    this.setInitPlayerPosition(map);
    for (const name of OPENING_ACTIONS) if (queue.first()?.actionName === name) queue.executeQueue();
    const portal = this.view.npcs?.getNpcObjectMap(PORTAL)?.target;
    if (portal) portal.addComponent(Button).onClick = goOn;
  }

  private endStory(): void {
    this._queue.clear();
    this.view.player.stop();
    if (this._isTelling && !this._isOpening) dal.stageMap.finishStageChatEvent.trigger();
  }

  private eventOn(map: MapDataManager): tpl.MapEventTpl | undefined {
    const id = this.isNextStageBeyondMap() ? EXIT_EVENT : this.goalOn(map)?.eventID;
    return id ? dal.tploader.mapEventTpl.getMapEventByMapIdEventID(map.mapId, id) : undefined;
  }

  /** Where the player goes next: the next stage, or the gate. */
  private goalOn(map: MapDataManager): MapCreature | undefined {
    if (this.isNextStageBeyondMap()) return map.objectGroup.getMapQieHuan();
    const next = dal.fight.nextStageTpl;
    return next ? map.getObjectByStageId(next.stageid()) : undefined;
  }

  /**
   * The view rests half way to the goal, which would else often lie behind the buttons at the screen's sides. It stays
   * where the player has moved it until he gets on: who collects stars fights at one old stage after the other.
   */
  private setInitPlayerPosition(map: MapDataManager): void {
    const tile = this.getEventPlayerPos(map);
    const goal = this.goalOn(map);
    const isPlaced = this._placed?.map === map && this._placed.goal === goal;
    if (isPlaced && this.view.camera.isFree && tile && this.isPlayerOn(tile)) return;
    this._placed = { map, goal };
    if (tile) this.view.setPlayerPos(tile);
    else console.warn('找不到角色位置');
    const { x, y } = this.view.player.position;
    if (goal) this.view.camera.jumpTo({ x: (x + goal.gridX) / 2, y: (y + goal.gridY) / 2 });
  }

  private isPlayerOn({ x, y }: Vec2): boolean {
    const { tilePos } = this.view.player;
    return tilePos?.x === x && tilePos.y === y;
  }

  /** At the last stage passed on this map, or where one enters it. */
  private getEventPlayerPos(map: MapDataManager): Vec2 | undefined {
    const stages = dal.tploader.stageDataTpl.getTileMapStageList2(dal.stageMap.currentChapter.id());
    const passed = stages.findLast(stage => stage.id() <= dal.fight.stageId);
    return (passed ? map.getObjectByStageId(passed.stageid()) : map.objectGroup.getMapCreature())?.tilePos;
  }
}
