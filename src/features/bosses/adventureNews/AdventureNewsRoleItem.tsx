import { piece } from '#art/pieces';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Box, Button, Component, type Node, prefab, Sprite, whole } from '#engine';
import { ICON_SIZE, Icon, type ItemIcon } from '#ui/items/icon';
import { art } from '../art';
import { ownRoleIcon } from '../roleIcons';

/** A place of an errand, and who takes it. */
export class AdventureNewsRoleItem extends Component {
  icon!: ItemIcon;
  empty!: Sprite;
  button!: Button;

  /** Empty for 0, and where the role has gone for good. */
  updateView(instanceId: number, scale: number, onTap?: (instanceId: number) => void): void {
    const record = ownRoleIcon(instanceId, scale);
    const size = ICON_SIZE * scale;
    for (const node of [this.node, this.empty.node]) node.setSize(size, size);
    this.empty.node.active = record === undefined;
    if (!onTap) this.empty.picture = art.nobody();
    this.icon.node.active = record !== undefined;
    if (record) this.icon.updateView(record);
    this.button.node.active = onTap !== undefined;
    this.button.onClick = () => onTap?.(instanceId);
  }
}

const roleItem = prefab(AdventureNewsRoleItem, f => (
  <Box width={ICON_SIZE} height={ICON_SIZE}>
    <Sprite name="Free" bind={f.empty} path={piece.mark.slot} width={ICON_SIZE} height={ICON_SIZE} />
    <Icon bind={f.icon} />
    <Button name="BtnSlot" bind={f.button} {...whole} />
  </Box>
));

interface Slots {
  readonly count: number;
  readonly roleIds: readonly number[];
  readonly scale: number;
  readonly onTap?: (instanceId: number) => void;
}

export function showSlots(row: Node, { count, roleIds, scale, onTap }: Slots): void {
  const slots = Array.from({ length: count }, (_, slot) => roleIds[slot] ?? 0);
  UpdateLayoutItemList(row, roleItem, slots, (node, instanceId, slot) => {
    node.name = `Slot${slot}`;
    node.getComponent(AdventureNewsRoleItem)!.updateView(instanceId, scale, onTap);
  });
}
