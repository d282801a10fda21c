import { color, textSize } from '#art/theme';
import { Box, Component, clamp, type Label, type Node, prefab, Row, Shapes, Sprite } from '#engine';
import { Text } from '#ui/kit/look';
import { art } from '../art';
import { layLine, type RelationLineWay } from './lines';

/** The slip of paper with a line's text: it ends before its thread does, and is no wider than this. */
const SLIP = { margin: 26, widest: 200 };

/** A column is as wide as its glyphs. Rows are turned, and have to be larger to be read as well. */
const GLYPH = { column: 20, smallest: 19, largest: 24 };

/** Broken by hand: a label would keep a comma on the line before. */
const asColumn = (text: string) => [...text].join('\n');

/** What needs two rows breaks at its comma, or else in the middle: no glyph stands alone in a row. */
function asRows(text: string, width: number): string {
  if (text.length * textSize.body <= width) return text;
  if (text.includes('，')) return text.replace('，', '\n');
  const middle = Math.ceil(text.length / 2);
  return `${text.slice(0, middle)}\n${text.slice(middle)}`;
}

/** A thread between two heads, with a slip of paper on it. The text takes a second row where the thread is short. */
export class PersonLine extends Component {
  arrawLine!: Node;
  fakeLine!: Node;
  labelNode!: Node;
  tipsLabel!: Label;

  setLineStyle({ startPoint, endPoint, isRevealed }: Omit<RelationLineWay, 'tips'>, text: string): void {
    const { angle, pos, height, lastAngle, isColumn } = layLine(startPoint, endPoint);
    Object.assign(this.node, { angle, position: pos, height });
    this.arrawLine.active = isRevealed;
    this.fakeLine.active = !isRevealed;
    this.labelNode.active = isRevealed && text !== '';
    this.labelNode.angle = lastAngle;
    const room = Math.min(height - SLIP.margin, SLIP.widest);
    const rows = asRows(text, room);
    const longest = Math.max(1, ...rows.split('\n').map(row => row.length));
    const size = isColumn ? GLYPH.column : clamp(Math.floor(room / longest), GLYPH.smallest, GLYPH.largest);
    Object.assign(this.tipsLabel, { text: isColumn ? asColumn(text) : rows, fontSize: size, lineHeight: size + 2 });
  }
}

const thread = (fill: number, width: number) => ({
  width,
  shapes: [{ kind: 'box', radius: 3, fill, stroke: color.ink, strokeWidth: 1, strokeOpacity: 0.45 }] as const,
});
const slip = [{ kind: 'box', radius: 3, fill: 0xfffdf4, stroke: 0xb89868, strokeWidth: 1.5 }] as const;

export const personLine = prefab(PersonLine, f => (
  <Box width={0} height={0}>
    <Shapes bindNode={f.fakeLine} {...thread(0xb89868, 4)} top={0} bottom={0} />
    <Shapes bindNode={f.arrawLine} {...thread(color.cinnabar, 6)} top={10} bottom={-10}>
      <Sprite picture={art.arrowhead()} centerX={0} top={-12} />
    </Shapes>
    <Box bindNode={f.labelNode} width={0} height={0}>
      <Row padding={[3, 8, 4, 8]} add={<Shapes shapes={slip} />}>
        <Text bind={f.tipsLabel} bold={true} align="center" wrap={false} />
      </Row>
    </Box>
  </Box>
));
