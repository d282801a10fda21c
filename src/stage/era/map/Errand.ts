import { dal } from '#core/dal';
import type { Vec2 } from '#engine';
import { isPassable, type MapCreature, type MapDataManager, type MapView } from '../../map';
import { isOnOrBeside } from '../rules';
import { eventOf, isGate, isTrigger } from './eraObjects';

/** The way to what the player has tapped. It is walked once: a second walk ends at once. */
export class Errand {
  /** To stand beside what bars the way counts as arrived. */
  readonly canArrive: boolean;
  private lastFind: readonly Vec2[];

  constructor(
    private readonly view: MapView,
    private readonly map: MapDataManager,
    private readonly target: Vec2,
    /** What stands on the target. */
    object: MapCreature | undefined,
  ) {
    const { points, canArrive } = view.playerFindPath(target);
    const end = map.tiledMap.map2Tile(points.at(-1) ?? view.player.position);
    const isBarred = object !== undefined && !isPassable(map.grid.getValue(target));
    this.canArrive = canArrive || (isBarred && isOnOrBeside(end, target));
    const staysBefore = canArrive && object !== undefined && !isGate(object) && !isTrigger(object);
    this.lastFind = this.upToTrigger(staysBefore ? points.slice(0, -1) : points);
  }

  /** Walks, and tells the server where. `onArrive` is left out when a trigger has stopped the walk before the target. */
  walk(onArrive?: () => void): void {
    this.walkUntold(() => {
      this.tellTile();
      if (this.isThere) onArrive?.();
    });
  }

  /** Like `walk`, but leaves it to `onArrive` to report the target's tile to the server. */
  walkToAsk(onArrive: () => void): void {
    this.walkUntold(() => (this.isThere ? onArrive() : this.tellTile()));
  }

  /** Brings the view back to the player, without a walk. */
  stay(): void {
    this.view.setCameraFollowPlayer();
  }

  tellTile(): void {
    dal.era.applyChangePlayerPos(this.tile.x, this.tile.y);
  }

  private get tile(): Vec2 {
    return this.map.tiledMap.map2Tile(this.view.player.position);
  }

  private get isThere(): boolean {
    return isOnOrBeside(this.tile, this.target);
  }

  private walkUntold(onEnd: () => void): void {
    const points = this.lastFind;
    this.lastFind = [];
    this.view.setCameraFollowPlayer();
    this.view.player.movePaths(points, () => {
      onEnd();
      const trigger = this.triggerAt(this.view.player.position);
      if (!trigger) return;
      this.tellTile();
      dal.era.applyEraMapEventUpdate(eventOf(trigger));
    });
  }

  private triggerAt(point: Vec2): MapCreature | undefined {
    const object = this.map.objectGroup.getObjectByTile(this.map.tiledMap.map2Tile(point));
    return object && isTrigger(object) ? object : undefined;
  }

  private upToTrigger(points: readonly Vec2[]): readonly Vec2[] {
    const index = points.findIndex(point => this.triggerAt(point));
    return index < 0 ? points : points.slice(0, index + 1);
  }
}
