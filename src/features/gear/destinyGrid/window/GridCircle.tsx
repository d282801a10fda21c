import { color } from '#art/theme';
import { Box, Button, Component, Nested, type Node, prefab, Shapes, Sprite, tween } from '#engine';
import type { ERoleOpenType } from '#enums';
import { gridsOf } from '#roles/detail/gear/worn';
import type { RoleInfo } from '#roles/records';
import { type RoleDestinyGridItem, type RolePaintingSpine, roleDestinyGridItem, rolePaintingSpine } from '#roles/views';
import { art } from '../art';

const PLACES = 6;
const RADIUS = 196;
const SLOT_SCALE = 1.12;
/** Seconds in which the disc turns once. */
const REVOLUTION = 180;

const RING_SIZE = 128;
const RING = [{ kind: 'box', radius: RING_SIZE / 2, stroke: color.goldLight, strokeWidth: 4 }] as const;

const pointOf = (pos: number) => {
  const turn = (2 * Math.PI * (pos - 1)) / PLACES;
  return { x: RADIUS * Math.sin(turn), y: RADIUS * Math.cos(turn) };
};

/** A role amid the six places of its grids. */
export class GridCircle extends Component {
  disc!: Node;
  figure!: RolePaintingSpine;
  GridBoxArr: RoleDestinyGridItem[] = [];
  selection!: Node;
  onPlace: (pos: number) => void = () => {};

  updateView(role: RoleInfo, openType: ERoleOpenType): void {
    this.figure.updateSpine(role.id);
    const worn = gridsOf(role);
    for (const [i, slot] of this.GridBoxArr.entries()) slot.updateView(i + 1, worn.get(i + 1), role, openType);
  }

  /** 0 for none. */
  select(pos: number): void {
    this.selection.active = pos > 0;
    this.selection.position = pointOf(pos);
  }

  protected override onLoad(): void {
    for (const [i, slot] of this.GridBoxArr.entries()) slot.getComponent(Button)!.onClick = () => this.onPlace(i + 1);
    tween(this.disc).by(REVOLUTION, { angle: -360 }).repeat().start();
  }
}

export const gridCircle = prefab(GridCircle, f => (
  <Box width={510} height={510}>
    <Sprite bindNode={f.disc} picture={art.dial()} width={510} height={510} />
    <Nested of={rolePaintingSpine} bind={f.figure} y={-120} />
    {Array.from({ length: PLACES }, (_, i) => (
      <Nested
        of={roleDestinyGridItem}
        name={`Place${i + 1}`}
        bind={f.GridBoxArr.each}
        scale={SLOT_SCALE}
        add={<Button />}
        {...pointOf(i + 1)}
      />
    ))}
    <Shapes name="Selection" bindNode={f.selection} shapes={RING} width={RING_SIZE} height={RING_SIZE} active={false} />
  </Box>
));
