import { dal } from '#core/dal';
import { Event1 } from '#core/Event';
import { Component, clamp, type Rect, type Vec2 } from '#engine';
import { PanField } from '#ui/kit/field';

/** The map's scale at a zoom ratio of 1: its cells are drawn large, for the closest look. */
const MAP_SCALE = 0.5;
const MIN_ZOOM = 0.5;
const MAX_ZOOM = 2;
/** Names and heads shrink with the map down to this share of their size, and no further. */
const SMALLEST_MARK = 0.72;
/** Below this ratio a quarter of the war is in view. */
const FAR = 0.75;

/** The war's view on a field: how far it zooms, what it shows, and how large names must be drawn to be read. */
export class CameraController extends Component {
  static override readonly needs = [PanField];

  /** The view has moved or zoomed; it brings `cameraBounds`. */
  readonly evtViewChange = new Event1<Rect>(this);
  /** What is in view, in the map's pixels. */
  cameraBounds: Rect = { x: 0, y: 0, width: 0, height: 0 };

  get field(): PanField {
    return this.getComponent(PanField)!;
  }

  get zoomRatio(): number {
    return this.field.zoom / MAP_SCALE;
  }

  /** The scale, on the map, of names and heads. */
  get markScale(): number {
    return clamp(this.zoomRatio, SMALLEST_MARK, 1) / this.field.zoom;
  }

  get isFar(): boolean {
    return this.zoomRatio < FAR;
  }

  protected override onLoad(): void {
    const { field } = this;
    field.minZoom = MIN_ZOOM * MAP_SCALE;
    field.maxZoom = MAX_ZOOM * MAP_SCALE;
    field.zoom = dal.league.lastZoomScale * MAP_SCALE;
  }

  protected override lateUpdate(): void {
    const { center, zoom } = this.field;
    const [width, height] = [this.node.width / zoom, this.node.height / zoom];
    const [x, y] = [center.x - width / 2, center.y - height / 2];
    const old = this.cameraBounds;
    if (x === old.x && y === old.y && width === old.width && height === old.height) return;
    this.cameraBounds = { x, y, width, height };
    dal.league.lastZoomScale = this.zoomRatio;
    this.evtViewChange.trigger(this.cameraBounds);
  }

  /** Whether something between two points, or within `reach` of them, can be seen. */
  shows(from: Vec2, to: Vec2, reach: number): boolean {
    const { x, y, width, height } = this.cameraBounds;
    return (
      Math.max(from.x, to.x) + reach > x &&
      Math.min(from.x, to.x) - reach < x + width &&
      Math.max(from.y, to.y) + reach > y &&
      Math.min(from.y, to.y) - reach < y + height
    );
  }
}
