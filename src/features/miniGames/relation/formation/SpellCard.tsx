/*
 * Draws one won spell as a row with its icon, name and description. The window makes a card per
 * granted spell, adds it to its list and then fills it through updateView.
 */
import { color, space, textSize } from '#art/theme';
import type { RoleSkillInfo } from '#config/values/RoleSkillInfo';
import { Column, Component, type Label, Nested, prefab, RichText } from '#engine';
import { type RoleSkillIcon, roleSkillIcon } from '#roles/views';
import { ListRow, Title } from '#ui/kit/look';

/** A spell that a right answer has won. */
export class SpellCard extends Component {
  icon!: RoleSkillIcon;
  nameLabel!: Label;
  effect!: RichText;

  updateView(spell: RoleSkillInfo): void {
    // The icon's own name, level and click are turned off, since the card writes the name beside
    // it and is there to be read.
    this.icon.updateView(spell, 0, { hideName: true, hideLevel: true, notClick: true });
    this.nameLabel.text = spell.name;
    this.effect.text = spell.infoDes;
  }
}

/**
 * The name stays on one line, while the description has a fixed width of 430 beside the icon.
 */
export const spellCard = prefab(SpellCard, f => (
  <ListRow kind="selected" width={600} height={112} gap={space.medium}>
    <Nested of={roleSkillIcon} bind={f.icon} />
    <Column grow={1} gap={4} align="start">
      <Title bind={f.nameLabel} size="heading" tone="cinnabar" wrap={false} />
      <RichText bind={f.effect} width={430} fontSize={textSize.small} color={color.inkSoft} />
    </Column>
  </ListRow>
));
