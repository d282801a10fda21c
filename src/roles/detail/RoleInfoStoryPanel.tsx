import { space } from '#art/theme';
import { type Label, type Node, prefab, Row } from '#engine';
import { Text } from '#ui/kit/look';
import type { RoleInfo } from '../records';
import { PortraitCard, PortraitPanel } from './PortraitPanel';
import { showSkills } from './skillRow';

/** Who the role is. */
export class RoleInfoStoryPanel extends PortraitPanel {
  descLabel!: Label;
  skillLayout!: Node;

  protected showRole(role: RoleInfo): void {
    this.descLabel.text = role.description;
    showSkills(this.skillLayout, role, { hideName: true });
  }
}

export const roleInfoStoryPanel = prefab(RoleInfoStoryPanel, f => (
  <PortraitCard f={f}>
    <Text bind={f.descLabel} tone="soft" height={132} overflow="shrink" />
    <Row bindNode={f.skillLayout} height={104} gap={space.large} justify="center" />
  </PortraitCard>
));
