import { space } from '#art/theme';
import { Box, Column, Component, clamp, Mask, type Node, type NodeProps, prefab, type Touch, type Vec2 } from '#engine';
import { PanField } from '#ui/kit/field';
import { LateCells } from '#ui/kit/list/LateCells';
import { SignButton } from '#ui/kit/look';
import { GestureState, SYDTMapEventCtrl } from './SYDTMapEventCtrl';
import type { MapPoint, SYDTBaseMapLine, SYDTBaseMapPoint } from './views';

export interface MapOptions {
  readonly pointPrefab: { make(): SYDTBaseMapPoint };
  readonly linePrefab: { make(): SYDTBaseMapLine };
  point(view: SYDTBaseMapPoint): void;
  /** A tap that is on no point. */
  ground?(): void;
}

export interface JumpOptions {
  /** The side of the view at which the point comes to stand. */
  readonly dir?: keyof typeof SIDES;
  readonly animation?: boolean;
}

const SIDES = { Bottom: { x: 0, y: -1 }, Top: { x: 0, y: 1 }, Left: { x: -1, y: 0 }, Right: { x: 1, y: 0 } };
/** How far from the middle such a side is, as a share of the view. */
const OFF_CENTRE = 0.32;
const JUMP_SECONDS = 0.4;
const ZOOM = { least: 0.45, most: 1.5, step: 1.25 };
/** How much further the fingers must spread to double the zoom, and how far the wheel must turn for it. */
const DOUBLING = { pinch: 260, wheel: 700 };
/** Around the outermost points, so that none has to stay below a button or a panel. */
const MARGIN = { x: 200, y: 480 };
/** The minimum number of points made in a frame. Fewer would take too long on a large map and a slow device. */
const HANDFUL = 6;

/** A graph of points and lines, which the player pans and zooms. */
export class SYDTMapLayer extends Component {
  camera!: PanField;
  /** Below the lines: for what the points lie on. */
  ground!: Node;
  lineLayer!: Node;
  pointLayer!: Node;
  private _places: readonly MapPoint[] = [];
  private _points: SYDTBaseMapPoint[] = [];
  private _lines: SYDTBaseMapLine[] = [];
  private readonly _late = new LateCells(this);
  private _options: MapOptions | undefined;
  private _gestures!: SYDTMapEventCtrl;
  private _zoomAtTouch = 1;
  /** How far the fingers had spread already when the last one came down: the first may have panned before. */
  private _spreadAtTouch: number | undefined;

  get isPinched(): boolean {
    return this._gestures.state === GestureState.SCALE;
  }

  init(points: readonly MapPoint[], centreId: number, options: MapOptions): void {
    this._options = options;
    for (const view of [...this._points, ...this._lines]) view.node.destroy();
    this._places = points;
    this._points = [];
    this._lines = [];
    this.enclose(points.map(({ pos }) => pos));
    this.jumpPointId(String(centreId), {});
    this._late.make();
  }

  /** @internal */
  get lacksCells(): boolean {
    return this.isValid && this._points.length < this._places.length;
  }

  /** @internal Some more points, with the lines that lead to them. */
  makeCell(): void {
    const made = this._points.length;
    for (const [index, place] of this._places.slice(made, made + HANDFUL).entries())
      this.connect(place, this._places.slice(0, made + index));
  }

  updateInfo(): void {
    for (const view of [...this._points, ...this._lines]) view.updateView();
  }

  jumpPointId(id: string, { dir, animation }: JumpOptions): void {
    const { camera, node } = this;
    const pos = this._places.find(place => String(place.id) === id)?.pos;
    if (!pos) return;
    const side = dir ? SIDES[dir] : { x: 0, y: 0 };
    const reach = OFF_CENTRE / camera.zoom;
    const centre = { x: pos.x - side.x * reach * node.width, y: pos.y - side.y * reach * node.height };
    if (animation) void camera.panTo(centre, JUMP_SECONDS);
    else camera.lookAt(centre);
  }

  /** From higher up, more is seen. */
  addCameraHeight(): void {
    this.zoomTo(this.camera.zoom / ZOOM.step);
  }

  subCameraHeight(): void {
    this.zoomTo(this.camera.zoom * ZOOM.step);
  }

  protected override start(): void {
    const { camera, node } = this;
    camera.touch.disable();
    this._gestures = new SYDTMapEventCtrl(node, {
      move: by => this.pan(by),
      scale: spread => this.pinch(spread),
      touch: ({ target }) => target === node && this._options?.ground?.(),
    });
    this._gestures.touchToggle = true;
    node.on('touchStart', this.noteZoom, this);
    node.on('wheel', this.wheel, this);
  }

  private noteZoom(): void {
    this._zoomAtTouch = this.camera.zoom;
    this._spreadAtTouch = undefined;
  }

  private pinch(spread: number): void {
    this._spreadAtTouch ??= spread;
    this.zoomTo(this._zoomAtTouch * 2 ** ((spread - this._spreadAtTouch) / DOUBLING.pinch));
  }

  private wheel({ wheel }: Touch): void {
    this.zoomTo(this.camera.zoom * 2 ** (wheel / DOUBLING.wheel));
  }

  private zoomTo(zoom: number): void {
    this.camera.zoom = clamp(zoom, ZOOM.least, ZOOM.most);
    this.showZoom();
  }

  private showZoom(): void {
    for (const view of this._points) view.showZoom(this.camera.zoom);
  }

  private pan(by: Vec2): void {
    const { center, content } = this.camera;
    const scale = content.worldMatrix.a;
    this.camera.lookAt({ x: center.x + by.x / scale, y: center.y + by.y / scale });
  }

  private enclose(places: readonly Vec2[]): void {
    const xs = places.map(({ x }) => x);
    const ys = places.map(({ y }) => y);
    const x = Math.min(...xs) - MARGIN.x;
    const y = Math.min(...ys) - MARGIN.y;
    this.camera.bounds = { x, y, width: Math.max(...xs) + MARGIN.x - x, height: Math.max(...ys) + MARGIN.y - y };
  }

  private connect(to: MapPoint, others: readonly MapPoint[]): void {
    const options = this._options!;
    this._points.push(this.addPoint(to, options));
    for (const from of others)
      if (from.connectPoint.includes(to.id) || to.connectPoint.includes(from.id))
        this._lines.push(this.addLine(from, to, options));
  }

  private addPoint(point: MapPoint, options: MapOptions): SYDTBaseMapPoint {
    const view = options.pointPrefab.make();
    view.node.name = `Point${point.id}`;
    view.node.x = point.pos.x;
    view.node.y = point.pos.y;
    this.pointLayer.addChild(view.node);
    view.init(point, this, options.point);
    view.showZoom(this.camera.zoom);
    return view;
  }

  private addLine(from: MapPoint, to: MapPoint, { linePrefab }: MapOptions): SYDTBaseMapLine {
    const view = linePrefab.make();
    const { node } = view;
    const across = to.pos.x - from.pos.x;
    const up = to.pos.y - from.pos.y;
    node.name = `${from.id}_${to.id}`;
    node.x = from.pos.x + across / 2;
    node.y = from.pos.y + up / 2;
    node.width = Math.hypot(across, up);
    node.angle = (Math.atan2(up, across) * 180) / Math.PI;
    this.lineLayer.addChild(node);
    view.init(node.name);
    return view;
  }
}

export const mapLayer = prefab(SYDTMapLayer, f => (
  <Box add={[<Mask />, <PanField bind={f.camera} />]}>
    <Box>
      <Box bindNode={f.ground} />
      <Box bindNode={f.lineLayer} />
      <Box bindNode={f.pointLayer} />
    </Box>
  </Box>
));

/** The window wires them to its map layer. */
export const ZoomButtons = (props: NodeProps) => (
  <Column gap={space.small} {...props}>
    <SignButton sign="plus" name="BtnSubCamera" />
    <SignButton sign="minus" name="BtnAddCamera" />
  </Column>
);
