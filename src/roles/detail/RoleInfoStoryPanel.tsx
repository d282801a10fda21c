import { space } from '#art/theme';
import { type Label, type Node, prefab, Row } from '#engine';
import { Text } from '#ui/kit/look';
import type { RoleInfo } from '../records';
import { showSkillIcons } from '../views';
import { PortraitCard, PortraitPanel } from './PortraitPanel';

/** Who the role is. */
export class RoleInfoStoryPanel extends PortraitPanel {
  descLabel!: Label;
  skillLayout!: Node;

  protected showRole(role: RoleInfo): void {
    this.descLabel.text = role.description;
    showSkillIcons(this.skillLayout, role.skillList, role.id, { hideName: true });
  }
}

export const roleInfoStoryPanel = prefab(RoleInfoStoryPanel, f => (
  <PortraitCard f={f}>
    <Text bind={f.descLabel} tone="soft" height={132} overflow="shrink" />
    <Row bindNode={f.skillLayout} height={104} gap={space.large} justify="center" />
  </PortraitCard>
));
