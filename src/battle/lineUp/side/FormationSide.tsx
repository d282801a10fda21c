import { readableScale } from '#art/theme';
import { Box, Component, Nested, prefab } from '#engine';
import type { Team } from '../../setup/BattleCreateInfo';
import { type FormationPlayerItem, formationPlayerItem, LEVEL_FONT } from './FormationPlayerItem';

/** By slot, the front column first. `baseIdx` is the number on its pedestal. */
const PLACES = [
  { baseIdx: 2, own: -77, enemy: 114, y: 330 },
  { baseIdx: 1, own: -95, enemy: 96, y: 180 },
  { baseIdx: 3, own: -113, enemy: 78, y: 31 },
  { baseIdx: 5, own: -208, enemy: 245, y: 330 },
  { baseIdx: 4, own: -226, enemy: 228, y: 180 },
  { baseIdx: 6, own: -244, enemy: 209, y: 31 },
] as const;

const ROWS = 3;

/**
 * Six slots. Put the nodes of both sides on the same point: between the sides, below the lowest row. The slots reach
 * 500 above it.
 */
export class FormationSide extends Component {
  isEnemy = false;
  slots: FormationPlayerItem[] = [];

  show(team: Team): void {
    const isLed = [...team.values()].some(({ isBoss }) => isBoss);
    for (const [index, slot] of this.slots.entries()) {
      const role = team.get(index);
      // Draw the others in front of a boss.
      slot.node.priority = role?.isBoss ? -1 : index % ROWS;
      slot.updateView(role);
    }
    // A boss covers the first slot: hide that one while it is empty.
    if (this.isEnemy) this.slots[0].node.active = !isLed || team.has(0);
  }

  /** Shows a changed team. Roles that are new in their slot come down in light. */
  change(team: Team): void {
    for (const [index, slot] of this.slots.entries()) {
      const role = team.get(index);
      if (role && role.instanceId !== slot.role?.instanceId) slot.playEntry();
    }
    this.show(team);
  }

  closeSlots(indexes: readonly number[]): void {
    for (const [index, slot] of this.slots.entries()) slot.setClosed(indexes.includes(index));
  }

  updateShowOutline(isShowOutline: boolean): void {
    for (const slot of this.slots) slot.updateShowOutline(isShowOutline);
  }

  protected override onLoad(): void {
    for (const [index, slot] of this.slots.entries()) {
      slot.setBase(PLACES[index].baseIdx);
      slot.roleSpine.mirrored = !this.isEnemy;
      if (this.isEnemy) slot.baseLabel.node.active = false;
      slot.levelLabel.fontSize = LEVEL_FONT * readableScale(LEVEL_FONT, this.node.scale);
    }
  }
}

const sideOf = (whose: 'own' | 'enemy') =>
  prefab(
    FormationSide,
    f => (
      <Box width={0} height={0}>
        {PLACES.map((place, slot) => (
          <Nested of={formationPlayerItem} name={`Slot${slot}`} bind={f.slots.each} x={place[whose]} y={place.y} />
        ))}
      </Box>
    ),
    { isEnemy: whose === 'enemy' },
  );

export const ownSide = sideOf('own');
export const enemySide = sideOf('enemy');
