import { color, space, textSize } from '#art/theme';
import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import { Locale } from '#core/text/Locale';
import { PathUtils } from '#core/util/PathUtils';
import { type AnyPrefab, Component, Label, type Node, parseColor, prefab, Row, Sprite } from '#engine';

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

export interface RuleLooks {
  readonly heading: AnyPrefab;
  readonly paragraph: AnyPrefab;
  /** Between the lines of a paragraph. */
  readonly leading: number;
  /** Of a paragraph's text, without and with a picture beside it. */
  readonly widths?: readonly [number, number];
}

/** A line for each heading and paragraph of some rules. */
export const ruleLines = (rule: tpl.RuleTpl | null | undefined, looks: RuleLooks): Node[] =>
  elements(rule, 'ruleInfo').map(info => ruleLine(rule!, info, looks));

function ruleLine(rule: tpl.RuleTpl, info: tpl.RuleInfo, { heading, paragraph, leading, widths }: RuleLooks): Node {
  const isHeading = Number(info.color()) === 0;
  const { node } = (isHeading ? heading : paragraph).make();
  const label = node.getComponentInChildren(Label)!;
  label.text = Locale(info.describe() ?? '');
  label.fontSize = rule.fontSize() || label.fontSize;
  label.lineHeight = label.fontSize;
  if (isHeading) return node;
  label.lineHeight += leading;
  label.color = parseColor(info.color() ?? '');
  const icon = PathUtils.realImagePath(rule.tipIcon());
  if (widths) label.node.width = widths[icon ? 1 : 0];
  const sprite = node.getComponentInChildren(Sprite);
  if (sprite) {
    sprite.path = icon;
    sprite.node.active = icon !== '';
  }
  return node;
}
