import { color, textSize } from '#art/theme';
import { Box, Component, clamp, type Label, type Node, prefab, Shapes, Sprite } from '#engine';
import { Text } from '#ui/kit/look';
import { art } from '../art';
import { layLine, type RelationLineWay } from './lines';

const LABEL = { column: 20, row: 200, narrowest: 100 };
/** Between a line and its text. */
const ASIDE = 8;
/** A slanting text would touch the corners of the heads if it were as long as its line. */
const CLEARANCE = 30;

/** Broken by hand: a label would keep a comma on the line before. */
const asColumn = (text: string) => [...text].join('\n');

/** What needs two rows breaks at its comma, or else in the middle: no glyph stands alone in a row. */
function asRows(text: string, width: number): string {
  if (text.length * textSize.small <= width) return text;
  if (text.includes('，')) return text.replace('，', '\n');
  const middle = Math.ceil(text.length / 2);
  return `${text.slice(0, middle)}\n${text.slice(middle)}`;
}

/** A line between two heads. Its text runs beside it, and takes a second row where the line is short. */
export class PersonLine extends Component {
  arrawLine!: Node;
  fakeLine!: Node;
  labelNode!: Node;
  tipsLabel!: Label;

  setLineStyle({ startPoint, endPoint, isRevealed }: Omit<RelationLineWay, 'tips'>, text: string): void {
    const { angle, pos, height, lastAngle, isColumn } = layLine(startPoint, endPoint);
    Object.assign(this.node, { angle, position: pos, height });
    this.arrawLine.active = this.labelNode.active = isRevealed;
    this.fakeLine.active = !isRevealed;
    this.labelNode.angle = lastAngle;

    const { node } = this.tipsLabel;
    node.width = isColumn ? LABEL.column : clamp(height - CLEARANCE, LABEL.narrowest, LABEL.row);
    this.tipsLabel.text = isColumn ? asColumn(text) : asRows(text, node.width);
    node.anchorY = isColumn ? 0.5 : 0;
    const outwards = pos.x < 0 ? -1 : 1;
    node.position = isColumn ? { x: outwards * (ASIDE + LABEL.column / 2), y: 0 } : { x: 0, y: ASIDE };
  }
}

const thread = (fill: number) => [{ kind: 'box', radius: 2, fill }] as const;

export const personLine = prefab(PersonLine, f => (
  <Box width={0} height={0}>
    <Shapes bindNode={f.fakeLine} shapes={thread(color.paperEdge)} width={4} top={0} bottom={0} />
    <Shapes bindNode={f.arrawLine} shapes={thread(color.cinnabar)} width={4} top={10} bottom={0}>
      <Sprite picture={art.arrowhead()} centerX={0} top={-12} />
    </Shapes>
    <Box bindNode={f.labelNode} width={0} height={0}>
      <Text bind={f.tipsLabel} size="small" bold={true} align="center" lineHeight={21} width={LABEL.row} />
    </Box>
  </Box>
));
