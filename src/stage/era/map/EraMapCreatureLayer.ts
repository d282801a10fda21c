import type { Vec2 } from '#engine';
import type { MapCreature, MapDataManager, MapView } from '../../map';
import { EraObjectType } from '../rules';
import { type EraMapImageCreature, imageCell } from './EraMapImageCreature';
import { isFinished, isGone, isMarker, isStillHidden } from './eraObjects';

const isShown = (object: MapCreature) => object.resConfig !== undefined && !isMarker(object) && !isGone(object);

const isFlat = ({ objectType }: MapCreature) => objectType === EraObjectType.TRIGGER;

/** Shows the objects of an era map. Cells are made once: what is gone by then never has one. */
export class EraMapCreatureLayer {
  private readonly cells: readonly EraMapImageCreature[];

  constructor(
    private readonly view: MapView,
    private readonly map: MapDataManager,
  ) {
    this.cells = map.objectGroup.objects.filter(isShown).map(object => this.makeCell(object));
  }

  /** What can be seen on a tile. */
  objectOn(tile: Vec2): MapCreature | undefined {
    const object = this.map.objectGroup.getObjectByTile(tile);
    return object && isShown(object) && !isStillHidden(object) ? object : undefined;
  }

  /** The tile that a tap means. On the body of something that waits it is that thing's, and not the one behind it. */
  tileAt(touch: Vec2): Vec2 {
    const waiting = this.cells.filter(({ object }) => !isFinished(object) && !isStillHidden(object) && !isFlat(object));
    const [nearest] = waiting.filter(cell => cell.covers(touch)).sort((one, other) => one.node.y - other.node.y);
    return nearest?.object.tilePos ?? this.map.tiledMap.screenTouch2Tile(touch);
  }

  /** Brings the cells up to date, but for those of these objects. */
  updateImageCreature(except: ReadonlySet<MapCreature>): void {
    for (const cell of this.cells) if (!except.has(cell.object)) cell.refresh();
  }

  private makeCell(object: MapCreature): EraMapImageCreature {
    const look = object.resConfig!;
    const { x, y } = this.map.tiledMap.tile2Map(object.tilePos);
    const cell = imageCell.make();
    cell.node.name = object.creaturName;
    cell.node.scale = look.scaling() / 100;
    // A hair behind the middle of its tile, so that a figure on the same tile is drawn in front of it.
    cell.node.position = { x: x + (look.offset()?.x() ?? 0), y: y + (look.offset()?.y() ?? 0) + 1 };
    cell.setData(object);
    (isFlat(object) ? this.view.groundLayer : this.view.moveLayer).addChild(cell.node);
    return cell;
  }
}
