import { Event1 } from '#core/Event';
import type { Vec2 } from '#engine';
import type { DiamondMap } from '../grid/DiamondMap';
import type { FramerManager } from './FramerManager';
import type { MapFigureView } from './MapFigureView';
import { MoveableObject } from './MoveableObject';
import { SpineAnimPlayer } from './SpineAnimPlayer';

export const AnimNames = { stand: 'stand', walk: 'walk', attack: 'attack', hit: 'hit1' } as const;

/** An animated figure: it faces where it goes, walks while it moves and stands otherwise. */
export class BaseMapAIObject extends MoveableObject {
  /** The map that it stands on. */
  tiledMap: DiamondMap | undefined;
  /** With each tile that it walks onto. */
  readonly evtTileMove = new Event1<Vec2>(this);
  protected readonly animPlayer: SpineAnimPlayer;
  private lastTile: Vec2 | undefined;

  constructor(
    readonly view: MapFigureView,
    framers: FramerManager,
  ) {
    super(view.node, framers);
    this.animPlayer = new SpineAnimPlayer(view.skeleton);
    this.animPlayer.playAnimation(AnimNames.stand);
  }

  get tilePos(): Vec2 | undefined {
    return this.tiledMap?.map2Tile(this.position);
  }

  /** 1 while it faces right, -1 left. */
  get animScaleX(): number {
    return this.view.skeleton.node.scaleX;
  }

  async loadSpineAsset(path: string): Promise<void> {
    const { skeleton } = this.view;
    await skeleton.load(path);
    if (skeleton.isValid) this.animPlayer.setAnimations(new Set(skeleton.names));
  }

  /** Stands on a tile at once. */
  placeAt(tile: Vec2): void {
    this.stop();
    this.lastTile = tile;
    if (this.tiledMap) this.position = this.tiledMap.tile2Map(tile);
  }

  faceToPosition(point: Vec2): void {
    this.headTo(point);
    this.faceCurrentRotation();
  }

  /** With `onEnd` it plays once. */
  playAnimation(name: string, onEnd?: () => unknown): void {
    this.animPlayer.playAnimation(name, onEnd);
  }

  protected override onMoveStart(): void {
    this.faceCurrentRotation();
    this.playAnimation(AnimNames.walk);
  }

  protected override onMoveTick(): void {
    const tile = this.tilePos;
    if (!tile || (tile.x === this.lastTile?.x && tile.y === this.lastTile.y)) return;
    this.lastTile = tile;
    this.evtTileMove.trigger(tile);
  }

  protected override onMoveEnd(): void {
    this.playAnimation(AnimNames.stand);
  }

  private faceCurrentRotation(): void {
    this.view.skeleton.node.scaleX = Math.abs(this.moveRotation) > 90 ? -1 : 1;
  }
}
