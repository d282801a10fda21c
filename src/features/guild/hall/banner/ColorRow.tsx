import { color, radius } from '#art/theme';
import {
  Box,
  Button,
  Column,
  Component,
  Nested,
  type Node,
  type NodeProps,
  prefab,
  type Ref,
  Row,
  Shapes,
} from '#engine';
import { Text } from '#ui/kit/look';
import { colorList } from '../rules/banner';
import { Chosen } from './pages';

/** The six colours to choose from; they count from 1. */
export class ColorRow extends Component {
  buttons: Button[] = [];
  marks: Node[] = [];
  onPick: ((colorIndex: number) => void) | undefined;

  protected override onLoad(): void {
    for (const [index, button] of this.buttons.entries()) button.onClick = () => this.onPick?.(index + 1);
  }

  show(colorIndex: number): void {
    for (const [index, mark] of this.marks.entries()) mark.active = index + 1 === colorIndex;
  }
}

export const Colors = ({ text, ...props }: NodeProps & { text: string; bind: Ref<ColorRow> }) => {
  const layout = prefab(ColorRow, f => (
    <Column gap={2}>
      <Text text={text} size="small" tone="soft" />
      <Row>
        {colorList.map((fill, index) => (
          <Box name={`Color${index + 1}`} width={52} height={56} add={<Button bind={f.buttons.each} />}>
            <Shapes
              width={40}
              height={44}
              shapes={[{ kind: 'box', radius: radius.small, fill, stroke: color.inkSoft, strokeWidth: 1 }]}
            />
            <Chosen bindNode={f.marks.each} />
          </Box>
        ))}
      </Row>
    </Column>
  ));
  return <Nested of={layout} {...props} />;
};
