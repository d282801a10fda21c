import { color, space, textSize } from '#art/theme';
import { Component, Fill, type Label, Nested, type Node, prefab, RichText, Row } from '#engine';
import { Divider, Shade, TipsCard, Title } from '#ui/kit/look';
import { type RoleTalent, roleTalent } from '../views/RoleTalent';
import { skillOfTalent } from './ShownTalents';

/** A talent's whole text over its darkened window, until the next tap. */
export class TalentText extends Component {
  shade!: Node;
  icon!: RoleTalent;
  nameLabel!: Label;
  description!: RichText;

  show(talentId: number): void {
    const { name, infoDes } = skillOfTalent(talentId);
    this.icon.updateView({ talentId });
    this.nameLabel.text = name;
    this.description.text = infoDes;
    this.node.active = true;
  }

  protected override onLoad(): void {
    this.shade.on('touchEnd', () => (this.node.active = false), this);
  }
}

export const talentText = prefab(TalentText, f => (
  <Fill name="TalentText">
    <Shade bindNode={f.shade} />
    <TipsCard centerX={0} centerY={40} width={500}>
      <Row gap={space.medium}>
        <Nested of={roleTalent} bind={f.icon} />
        <Title bind={f.nameLabel} size="heading" tone="light" />
      </Row>
      <Divider />
      <RichText bind={f.description} width={440} fontSize={textSize.body} color={color.paper} />
    </TipsCard>
  </Fill>
));
