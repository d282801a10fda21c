import { Box, Component, Nested, prefab, Sprite } from '#engine';
import { type RolePaintingSpine, rolePaintingSpine } from '../../views/RolePaintingSpine';
import { art, SLOT_PLACES } from '../art';
import type { ShownTalents } from '../ShownTalents';
import { type RoleTalentSelectItem, roleTalentSelectItem } from './RoleTalentSelectItem';

/** How much of the thread is lit, by the index of the last filled slot. */
const LIT_SHARES = [0, 0.3, 0.6, 1];

/** The role under an arch of its four slots, which a thread of light joins as they fill. */
export class Constellation extends Component {
  portrait!: RolePaintingSpine;
  lightLine!: Sprite;
  slots: RoleTalentSelectItem[] = [];
  /** Called with the position of the slot that was tapped. */
  onSelect = (_pos: number): void => {};

  updateView(talents: ShownTalents, selectPos: number): void {
    this.portrait.updateSpine(talents.role.id);
    this.lightLine.fillRange = LIT_SHARES[talents.ids.findLastIndex(id => id > 0)] ?? 0;
    for (const [index, slot] of this.slots.entries()) {
      const pos = index + 1;
      slot.updateView(pos, talents, pos === selectPos);
      slot.button.onClick = () => this.onSelect(pos);
    }
  }
}

export const constellation = prefab(Constellation, f => (
  <Box width={640} height={420}>
    <Sprite picture={art.aura()} y={-70} />
    <Nested of={rolePaintingSpine} bind={f.portrait} y={-200} scale={1.05} />
    <Box y={88} width={0} height={0}>
      <Sprite picture={art.darkThread()} />
      <Sprite bind={f.lightLine} picture={art.litThread()} mode="filled" fillType="horizontal" fillRange={0} />
      {SLOT_PLACES.map((place, index) => (
        <Nested name={`Slot${index + 1}`} of={roleTalentSelectItem} bind={f.slots.each} {...place} />
      ))}
    </Box>
  </Box>
));
