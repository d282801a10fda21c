import { color, space, textSize } from '#art/theme';
import { Component, Label, prefab, Row, Sprite } from '#engine';

class RuleLine extends Component {}

/** A heading among the rules. */
export const ruleTitle = prefab(RuleLine, () => (
  <Row padding={[space.small, 0, 0, 0]}>
    <Label face="title" bold={true} color={color.goldDeep} fontSize={textSize.body} />
  </Row>
));

/** A paragraph, with a small picture before it where the rules have one. */
export const ruleText = prefab(RuleLine, () => (
  <Row gap={space.tight} align="start">
    <Sprite width={20} height={20} />
    <Label fontSize={textSize.small} grow={1} />
  </Row>
));
