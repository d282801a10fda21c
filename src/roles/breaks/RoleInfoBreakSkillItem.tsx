import { piece } from '#art/pieces';
import { color, radius, space, textSize } from '#art/theme';
import { Box, Column, Component, type Label, Nested, type Node, prefab, RichText, Row, Shapes, Sprite } from '#engine';
import { playOnce } from '#ui/kit/effect';
import { Text } from '#ui/kit/look';
import { type RoleSkillIcon, roleSkillIcon } from '../views';
import { UNLOCK } from './effectPaths';
import { RISEN } from './RoleInfoBreakAttrItem';
import type { SkillRise } from './risenSkills';

/** Seconds until the lock has burst. */
const UNLOCKS_AFTER = 0.5;

/** A skill that has risen. One that is new lies under a lock at first. */
export class RoleInfoBreakSkillItem extends Component {
  icon!: RoleSkillIcon;
  nameLabel!: Label;
  descLabel!: RichText;
  oldLevel!: Label;
  newLevel!: Label;
  veil!: Node;
  effect!: Node;

  updateView({ oldSkill, newSkill }: SkillRise): void {
    this.icon.updateView(newSkill, 0, { hideName: true, hideLevel: true, hideMainIcon: true, notClick: true });
    this.veil.active = oldSkill.level === 0;
    this.nameLabel.text = newSkill.name;
    this.descLabel.text = newSkill.infoDes;
    this.oldLevel.text = `Lv.${oldSkill.level}`;
    this.newLevel.text = `Lv.${newSkill.level}`;
  }

  playSkillAni(): void {
    if (!this.veil.active) return;
    this.after(UNLOCKS_AFTER, () => (this.veil.active = false));
    playOnce(this.effect, UNLOCK, 'open');
  }
}

export const breakSkillItem = prefab(RoleInfoBreakSkillItem, f => (
  <Row
    width={540}
    gap={space.medium}
    padding={[10, space.medium, 10, space.small]}
    add={
      <Shapes
        shapes={[{ kind: 'box', radius: radius.medium, fill: color.night, stroke: color.goldDeep, strokeWidth: 2 }]}
      />
    }
  >
    <Box width={88} height={88}>
      <Nested of={roleSkillIcon} bind={f.icon} />
      <Shapes
        name="veil"
        bindNode={f.veil}
        width={80}
        height={80}
        shapes={[{ kind: 'box', radius: radius.small, fill: color.inkSoft, fillOpacity: 0.85 }]}
      />
      <Box bindNode={f.effect} active={false} />
    </Box>
    <Column grow={1} gap={2}>
      <Row gap={space.tight}>
        <Text bind={f.nameLabel} tone="light" bold={true} grow={1} />
        <Text bind={f.oldLevel} size="small" tone="white" wrap={false} />
        <Sprite path={piece.mark.next} height={16} />
        <Text bind={f.newLevel} size="small" color={RISEN} bold={true} wrap={false} />
      </Row>
      <RichText bind={f.descLabel} fontSize={textSize.small} color={color.paperDeep} />
    </Column>
  </Row>
));
